namespace Driftward.Content;

/// <summary>The clips that every figure has. A hero's skill clips are named by its view.</summary>
public static class ClipNames
{
    public const string Idle = "01_Idle", Move = "02_Move", Attack = "03_Attack", Damaged = "04_Damaged", Death = "05_Death";

    /// <summary>Heroes only.</summary>
    public const string Collect = "06_Collect";
}
