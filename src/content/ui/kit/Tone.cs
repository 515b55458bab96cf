namespace Driftward.Content;

/// <summary>A button's colour: yellow acts, green confirms or is free, blue is neutral, red destroys and grey is off.</summary>
public enum Tone { Yellow, Green, Blue, Red, Grey, Purple, Dark }
