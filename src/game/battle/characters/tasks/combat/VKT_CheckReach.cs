namespace Driftward.Game;

/// <summary>Fails at the edge of the range, where a target that is nudged during the swing would be missed.</summary>
public sealed class VKT_CheckReach(Shared<Character_Script> character, Shared<IFieldSearchable> target) : TreeTask
{
    public override bool Tick() => character.Value.FootworkClass.CheckReach_Func(target.Value);
}
