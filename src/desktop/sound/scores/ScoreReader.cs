/*
 * Works in two passes: ReadLine gathers voices, sections and settings, then PlayForm walks the
 * form and turns phrases into notes, so a form may name sections that come later in the file.
 * Positions are counted in steps until Seconds converts them. Each score gets its own reader,
 * because the fields gather what its file says.
 */
namespace Driftward.Desktop;

/// <summary>Reads a score file and lays its sections out as timed notes.</summary>
internal sealed class ScoreReader
{
    private const float Tolerance = 0.001f;

    /// <summary>
    /// Starts with a voice for each patch, under the patch's name; voice lines add to these or
    /// replace them.
    /// </summary>
    private readonly Dictionary<string, Voice> voices;
    private readonly Dictionary<string, ScoreSection> sections = [];
    private readonly List<Score.Note> notes = [];
    /// <summary>
    /// Takes the lines that come before any section line, so a short score needs no sections.
    /// </summary>
    private ScoreSection section = new();
    private string[] form = [];
    private bool loops;

    // The defaults suit an effect: steps of 50 ms and no bars.
    private float tempo = 300, beatSteps = 4, barSteps, swing, decibels = -17;

    private ScoreReader(IReadOnlyDictionary<string, Patch> patches) =>
        voices = patches.ToDictionary(patch => patch.Key, patch => new Voice(patch.Value));

    public static Score Read(string file, IReadOnlyDictionary<string, Patch> patches)
    {
        var reader = new ScoreReader(patches);
        Notation.ReadLines(file, reader.ReadLine);
        var steps = 0f;
        Notation.Blame(file, () => steps = reader.PlayForm());
        return new Score(reader.notes, reader.Seconds(steps), reader.loops, reader.decibels);
    }

    private void ReadLine(string[] words)
    {
        switch (words)
        {
            case ["time", .. var settings]: ReadTime(new NamedValues(settings)); break;
            case ["loudness", var level]: decibels = Notation.Number(level); break;
            case ["loop"]: loops = true; break;
            case ["form", .. var order]: form = order; break;
            case ["voice", var name, .. var settings]: ReadVoice(name, new NamedValues(settings)); break;
            case ["section", var name]: sections[name] = section = new ScoreSection(); break;
            // Has to stand above the next case, which would take chords: for a voice's name.
            case ["chords:", .. var chords]: ReadChords(chords); break;
            case [[.. var name, ':'], .. var phrases]: ReadPhrases(name, phrases); break;
            default: throw new FormatException($"cannot read a line that begins '{words[0]}'");
        }
    }

    /// <summary>
    /// Settings left out keep their value, except swing, which returns to 0. Bars are checked as
    /// they are read, so bar= has to stand above them, while tempo and swing are applied in the
    /// second pass, where the last ones hold for the whole score.
    /// </summary>
    private void ReadTime(NamedValues values)
    {
        tempo = values.Positive("tempo", tempo);
        beatSteps = values.Positive("beat", beatSteps);
        barSteps = values.Positive("bar", barSteps);
        swing = values.Number("swing");
        values.RejectLeftovers();
    }

    private void ReadVoice(string name, NamedValues values)
    {
        // Without patch= the voice or patch of the same name lends its patch; its other settings
        // are not carried over.
        voices[name] = new Voice(
            FindVoice(values.Text("patch", name)).Patch,
            values.Positive("level", 1),
            values.Number("pan"),
            Notation.Pitch(values.Text("from", "G3")),
            (int)values.Number("transpose"));
        values.RejectLeftovers();
    }

    private void ReadChords(string[] words)
    {
        if (barSteps == 0) throw new FormatException("chords need a time line with bar=");
        section.Bars.AddRange(Bars(words).Select(bar => bar.Select(Chord.Parse).ToArray()));
    }

    private void ReadPhrases(string name, string[] words)
    {
        // Called only for its exception, so that an unknown name is reported with its line.
        FindVoice(name);
        foreach (var bar in Bars(words))
        {
            var phrases = bar.Select(Phrase.Parse).ToList();
            var steps = phrases.Sum(phrase => phrase.Steps);
            // Lengths of 1.3333 three times make 3.9999, which passes as 4.
            if (barSteps > 0 && MathF.Abs(steps - barSteps) > Tolerance)
                throw new FormatException($"the bar '{string.Join(' ', bar)}' has {steps} steps, not {barSteps}");
            if (!section.Lines.TryAdd(name, phrases)) section.Lines[name].AddRange(phrases);
        }
    }

    /// <summary>
    /// Empty bars are dropped, so | C | G | is two bars and a silent bar needs a rest.
    /// </summary>
    private static IEnumerable<string[]> Bars(string[] words) =>
        string.Join(' ', words).Split('|').Select(Notation.Words).Where(bar => bar.Length > 0);

    private Voice FindVoice(string name) =>
        voices.GetValueOrDefault(name) ?? throw new FormatException($"there is no voice or patch '{name}'");

    private float PlayForm()
    {
        // Without a form, only the section begun last is played.
        var steps = form.Length == 0 ? Play(section, [], 0) : 0;
        foreach (var entry in form)
        {
            // The entry A,lead=flute+bell plays section A with its lead line given to both flute
            // and bell.
            var parts = entry.Split(',');
            var next = sections.GetValueOrDefault(parts[0]) ?? throw new FormatException($"there is no section '{parts[0]}'");
            steps += Play(next, parts[1..], steps);
        }
        return notes.Count > 0 ? steps : throw new FormatException("the score has no notes");
    }

    private float Play(ScoreSection played, string[] handovers, float start)
    {
        var length = played.Steps(barSteps);
        var players = new NamedValues(handovers);
        foreach (var (name, line) in played.Lines)
        {
            foreach (var player in players.Text(name, name).Split('+')) PlayLine(played, line, FindVoice(player), start, length);
        }
        // A name left over has no line in this section.
        players.RejectLeftovers();
        return length;
    }

    /// <summary>Where there are bars, a short line is a pattern and repeats to the end of its section.</summary>
    private void PlayLine(ScoreSection played, List<Phrase> line, Voice voice, float start, float length)
    {
        var step = 0f;
        // A pattern of 4 steps plays four times in a section of 16; the tolerance keeps a rounding
        // error from starting a fifth.
        for (var i = 0; barSteps > 0 ? step < length - Tolerance : i < line.Count; i++)
        {
            var phrase = line[i % line.Count];
            // With tempo 120, beat 4 and swing 0.2, steps 0, 1 and 2 fall at 0, 0.15 and 0.25 s.
            var from = Seconds(start + step);
            // Rounded so that equal notes compare equal and are rendered only once.
            var seconds = (float)Math.Round(Seconds(start + step + phrase.Steps) - from, 4);
            // Nudged forward so that a step rounded to just short of a bar line counts as in the
            // new bar.
            foreach (var (pitch, endPitch) in phrase.Play(voice, played.ChordAt((step + Tolerance) / barSteps)))
                notes.Add(new(new Tone(voice.Patch, pitch, endPitch, seconds), from, voice.Level * phrase.Level, voice.Pan));
            step += phrase.Steps;
        }
    }

    /// <summary>Swing lengthens each even step at the cost of the odd one after it.</summary>
    private double Seconds(float step) => (step + swing * (1 - Math.Abs(step % 2 - 1.0))) * 60 / tempo / beatSteps;
}
