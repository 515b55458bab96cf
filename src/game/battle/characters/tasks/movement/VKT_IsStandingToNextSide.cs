namespace Driftward.Game;

/// <summary>Succeeds when the character has to stand beside this target.</summary>
public sealed class VKT_IsStandingToNextSide(Shared<Character_Move> move, Shared<IFieldSearchable> target) : TreeTask
{
    public override bool Tick() => move.Value.CheckStandingToNextSide_Func(target.Value);
}
