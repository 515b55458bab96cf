/*
 * Deals a preset amount of damage in the caster's name. The amount comes from SetData_Deal_Func,
 * while the element and the printed style follow the type of the zone handed over in Init_Func.
 */
namespace Driftward.Game;

/// <summary>Damages; in a fire wall it burns.</summary>
public sealed class ZoneData_Function_Deal : ZoneData_Function
{
    private int tickDmg;

    public override FunctionType GetFunctionType => FunctionType.Deal;

    public void SetData_Deal_Func(int tickDmg) => this.tickDmg = tickDmg;

    public override void Activate_Func(IFieldSearchable iTarget)
    {
        var (element, printType) = zoneClass.GetZoneType == Zone_Script.ZoneType.FireWall
            ? (ElementalType.Fire, DamagePrintType.Burn)
            : (ElementalType.None, DamagePrintType.NormalHit);
        iTarget.OnDamaged_Func(tickDmg, subscribeIfs, element, printType, 0);
    }
}
