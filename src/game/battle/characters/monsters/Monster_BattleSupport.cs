/*
 * Spreads a hero's hit to the monsters nearby. CallNearMonster_Func, reached from
 * BeforeDamaged_Func, scans a circle and calls each living neighbour found;
 * CalledBattleSupport_Func then halts that neighbour and gives it the hero as target.
 */
namespace Driftward.Game;

/// <summary>An idle monster that a hero hits sets its idle neighbours on that hero. They do not pass the call on.</summary>
public sealed class Monster_BattleSupport(Monster_Script monsterClass)
{
    /// <summary>
    /// Reused by each scan, with room for 10 colliders at most.
    /// </summary>
    private readonly Collider[] battleSupportColArr = new Collider[10];

    public void CallNearMonster_Func(IFieldSearchable? attacker)
    {
        // A monster that already has a target does not call, so further hits during its fight stay
        // quiet.
        if (attacker is not Hero_Script || monsterClass.CheckTargetHave_Func())
            return;

        var layers = DataBase_Manager.Field.LayerMask_FieldSearchable;
        var count = Triggers.OverlapCircle(monsterClass.GetPos_Func(), monsterClass.BattleSupportRange, layers, battleSupportColArr);
        for (var i = 0; i < count; i++)
        {
            if (battleSupportColArr[i].Node.Get<Monster_Script>() is { IsAlive: true } neighbour && neighbour != monsterClass)
                neighbour.CallBattleSupport_Func(attacker);
        }
    }

    public void CalledBattleSupport_Func(IFieldSearchable attacker)
    {
        if (monsterClass.CheckTargetHave_Func())
            return;

        monsterClass.StopMove_Func(isTargetOrderChange: true);
        monsterClass.AddTarget_Func(attacker);
    }
}
