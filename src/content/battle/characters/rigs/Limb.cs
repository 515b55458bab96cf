namespace Driftward.Content;

/// <summary>The names of rig parts. Figures face left, so front limbs are on the left and a positive turn leans forward.</summary>
internal static class Limb
{
    public const string Root = PoseClip.Root, Body = "body", Head = "head", Face = "face";
    public const string ArmFront = "arm-front", ArmBack = "arm-back", Weapon = "weapon", Offhand = "offhand";
    public const string LegFront = "leg-front", LegBack = "leg-back", Legs = "legs", LegsNear = "legs-near", LegsFar = "legs-far";
    public const string Fore = "leg-fore", ForeFar = "leg-fore-far", Hind = "leg-hind", HindFar = "leg-hind-far";
    public const string ClawFront = "claw-front", ClawBack = "claw-back", WingFront = "wing-front", WingBack = "wing-back";
    public const string HeadNear = "head-near", HeadFar = "head-far";
    public const string Cape = "cape", Tail = "tail", Hair = "hair", Top = "top", Antennae = "antennae", Ruff = "ruff";
}
