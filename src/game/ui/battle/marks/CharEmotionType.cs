namespace Driftward.Game;

/// <summary>The bubbles that can be shown over something on the field.</summary>
public enum CharEmotionType { None = 0, Exclamation = 1 }
