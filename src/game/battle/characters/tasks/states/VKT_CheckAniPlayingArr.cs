namespace Driftward.Game;

/// <summary>Succeeds while a clip of any of the given types plays.</summary>
public sealed class VKT_CheckAniPlayingArr(Shared<Character_View_Script> view, params AnimationType[] checkAniTypeArr) : TreeTask
{
    public override bool Tick() => Array.IndexOf(checkAniTypeArr, view.Value.GetCurrentAniType_Func()) >= 0;
}
