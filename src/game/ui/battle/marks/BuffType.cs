namespace Driftward.Game;

/// <summary>Which arrow a status icon wears.</summary>
public enum BuffType { None = 0, Buff = 1, Debuff = 2 }
