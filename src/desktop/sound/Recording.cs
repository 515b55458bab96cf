/*
 * Holds interleaved samples and can write them as a WAV file: a 44-byte header, then the sample
 * bytes.
 */
using System.Runtime.InteropServices;

namespace Driftward.Desktop;

/// <summary>A rendered sound: 16-bit stereo samples, left and right in turn.</summary>
public sealed class Recording(short[] samples)
{
    public const int SampleRate = 44100, Channels = 2;

    public short[] Samples { get; } = samples;
    public float Seconds => (float)Samples.Length / Channels / SampleRate;

    public void SaveWav(string path)
    {
        // Typed as short because the overload of Write sets a field's width: two bytes for these,
        // four for an int.
        const short pcm = 1, frameBytes = Channels * sizeof(short);
        var data = MemoryMarshal.AsBytes(Samples.AsSpan());
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        // Counts what follows this field: one second has 176,400 bytes of data, which gives
        // 176,436.
        file.Write(36 + data.Length);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write(pcm);
        file.Write((short)Channels);
        file.Write(SampleRate);
        file.Write(SampleRate * frameBytes);
        file.Write(frameBytes);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(data.Length);
        file.Write(data);
    }
}
