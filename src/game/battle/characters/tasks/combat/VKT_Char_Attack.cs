namespace Driftward.Game;

/// <summary>Faces the target, and attacks it when the interval allows.</summary>
public sealed class VKT_Char_Attack(Shared<Character_Attack> attack, Shared<IFieldSearchable> target) : ActionTask
{
    protected override void Act() => attack.Value.TryAttack_Func(target.Value);
}
