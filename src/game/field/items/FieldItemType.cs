namespace Driftward.Game;

/// <summary>The kinds of thing dropped on the field.</summary>
public enum FieldItemType
{
    None = 0,
    Gold = 10,
    Wood = 20,
    Cactus = 30,
    Mithril = 40,
    Unnamed_4 = 50,
}
