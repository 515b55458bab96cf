namespace Driftward.Platform;

/// <summary>The field's layers, from back to front.</summary>
public enum DrawLayer { Background, Ground, Decal, Main, Front }
