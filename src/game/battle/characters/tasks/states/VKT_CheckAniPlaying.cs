namespace Driftward.Game;

/// <summary>Succeeds while a clip of the given type plays.</summary>
public sealed class VKT_CheckAniPlaying(Shared<Character_View_Script> view, AnimationType checkAniType) : TreeTask
{
    public override bool Tick() => view.Value.GetCurrentAniType_Func() == checkAniType;
}
