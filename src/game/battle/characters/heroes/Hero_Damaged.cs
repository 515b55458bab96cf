namespace Driftward.Game;

/// <summary>A hero under orders does not turn on its attackers.</summary>
public sealed class Hero_Damaged : Character_Damaged
{
    protected override void AddTarget_Func(IFieldSearchable attacker)
    {
        if (!((Hero_Script)charClass).CheckOrderState_Func())
            base.AddTarget_Func(attacker);
    }
}
