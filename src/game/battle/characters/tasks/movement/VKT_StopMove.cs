namespace Driftward.Game;

/// <summary>Halts the character, whose agent would otherwise glide on under another clip.</summary>
public sealed class VKT_StopMove(Shared<Character_Script> character) : ActionTask
{
    protected override void Act() => character.Value.StopMove_Func(isTargetOrderChange: false);
}
