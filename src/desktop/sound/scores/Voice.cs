namespace Driftward.Desktop;

/// <summary>A patch's place in one score. Notes taken from chords start at or above <paramref name="Lowest"/>.</summary>
internal sealed record Voice(Patch Patch, float Level = 1, float Pan = 0, int Lowest = 55, int Transpose = 0);
