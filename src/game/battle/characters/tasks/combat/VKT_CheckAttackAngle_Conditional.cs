namespace Driftward.Game;

/// <summary>Fails when a character that fights side by side stands above or below its target.</summary>
public sealed class VKT_CheckAttackAngle_Conditional(Shared<Character_Move> move, Shared<IFieldSearchable> target) : TreeTask
{
    public override bool Tick() =>
        !move.Value.IsStandingToNextSide || Character_Move.CheckBeside_Func(move.Value.CharPos, target.Value.GetPos_Func());
}
