/*
 * Mixes a score into one stereo tape and turns it into 16-bit samples. Perform adds the dry notes
 * to that tape and, in mono, to a send whose reverb follows once all notes are in. A loop's tail
 * is folded over its start before loudness and peak are measured, since the fold changes both.
 */
namespace Driftward.Desktop;

/// <summary>Plays a score into a recording: notes, reverb, the join of a loop and the final level.</summary>
public static class Synthesiser
{
    private const float HighestPeak = 0.89f, Silence = 0.001f;
    private const float EffectStretch = 0.2f, MusicStretch = 8;
    private const int RightEarOffset = 38;

    public static Recording Render(Score score)
    {
        var end = score.Notes.Max(note => note.Start + note.Tone.Seconds + note.Tone.Patch.Release);
        var frames = Frames(Math.Max(end, score.Seconds) + Reverb.TailSeconds);
        using var tape = new Tape(2 * frames);
        var stereo = tape.Samples;
        Perform(score.Notes, stereo);
        if (score.Loops) stereo = WrapTail(stereo, 2 * Frames(score.Seconds));

        var loudness = Loudness.Of(stereo, score.Seconds > MusicStretch ? MusicStretch : EffectStretch);
        // The score's decibels set the loudness unless a peak would then pass 0.89. At -20 dB the
        // target is 0.1, so a loudness of 0.2 gives a gain of 0.5, but a peak of 2 holds it to
        // 0.445.
        var gain = MathF.Min(MathF.Pow(10, score.Decibels / 20) / loudness, HighestPeak / PeakOf(stereo));
        // Quiet frames are cut from the end, both ears together; a loop keeps its length to stay
        // in time.
        var length = stereo.Length;
        while (!score.Loops && length > 2 && PeakOf(stereo[(length - 2)..length]) * gain <= Silence) length -= 2;
        var samples = new short[length];
        for (var i = 0; i < length; i++) samples[i] = (short)(stereo[i] * gain * short.MaxValue);
        return new Recording(samples);
    }

    private static int Frames(double seconds) => (int)Math.Round(seconds * Recording.SampleRate);

    private static float PeakOf(ReadOnlySpan<float> samples)
    {
        var peak = 0f;
        foreach (var sample in samples) peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }

    private static void Perform(IEnumerable<Score.Note> notes, Span<float> stereo)
    {
        using var tape = new Tape(stereo.Length / 2);
        var send = tape.Samples;
        // Start, level and pan are no part of a Tone, so equal tones share one rendering.
        foreach (var alike in notes.GroupBy(note => note.Tone))
        {
            using var tone = alike.Key.Render();
            foreach (var note in alike) Place(note, tone.Samples, stereo, send);
        }
        for (var ear = 0; ear < 2; ear++)
        {
            var hall = new Reverb(ear * RightEarOffset);
            for (var i = 0; i < send.Length; i++) stereo[2 * i + ear] += hall.Answer(send[i]);
        }
    }

    private static void Place(Score.Note note, ReadOnlySpan<float> samples, Span<float> stereo, Span<float> send)
    {
        // Pan from -1 to 1 spans a quarter turn, so the squares of both sides add up to 1; the
        // centre gives each ear 0.707.
        var (right, left) = MathF.SinCos((note.Pan + 1) * MathF.PI / 4);
        var wet = note.Tone.Patch.Wet;
        for (int i = 0, at = Frames(note.Start); i < samples.Length; i++, at++)
        {
            var sample = samples[i] * note.Level;
            stereo[2 * at] += sample * left;
            stereo[2 * at + 1] += sample * right;
            send[at] += sample * wet;
        }
    }

    /// <summary>What still rings after the last bar is heard over the first, so the loop has no seam.</summary>
    private static Span<float> WrapTail(Span<float> stereo, int length)
    {
        // The length is even, so the remainder keeps each sample in its ear, and a tail longer
        // than the loop goes round again.
        var loop = stereo[..length];
        for (var i = length; i < stereo.Length; i++) loop[i % length] += stereo[i];
        return loop;
    }
}
