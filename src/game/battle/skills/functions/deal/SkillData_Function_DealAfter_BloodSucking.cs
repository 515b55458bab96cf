/*
 * Collects the hits of a deal and turns them into healing for the caster. Activate_Func records
 * each hit and, with Immediately, pays it out on the spot; with AfterActivate the hits wait for
 * ActivateDone_Func. Both routes end in Drink, which empties the list so that no hit is paid
 * twice.
 */
namespace Driftward.Game;

/// <summary>Heals the caster by a share of the damage, hit by hit or once for all of a group's targets.</summary>
public sealed class SkillData_Function_DealAfter_BloodSucking : SkillData_Function_DealAfter
{
    public ActivateTiming activateTiming = ActivateTiming.Immediately;
    public float suckingValuePer = 1;

    private readonly List<BloodSuckingData> bloodSuckingDataList = [];

    public enum ActivateTiming
    {
        None = 0,
        Immediately = 1,
        AfterActivate = 2,
    }

    public override DealAfterType GetDealAfterType => DealAfterType.BloodSucking;
    public float GetSuckingValuePer => suckingValuePer;
    public ActivateTiming GetActivateTiming => activateTiming;

    public override void Activate_Func(int dmg, Character_Script caster, IFieldSearchable iTarget)
    {
        if (activateTiming == ActivateTiming.None) return;
        bloodSuckingDataList.Add(new BloodSuckingData(dmg, iTarget));
        if (activateTiming == ActivateTiming.Immediately) Drink(caster);
    }

    /// <summary>
    /// No caster is passed in, so it is taken from the deal. With Immediately the list is already
    /// empty and this does nothing.
    /// </summary>
    public override void ActivateDone_Func() => Drink(SubscribeCharClass);

    public override void CallUnitTest_Function_Func()
    {
        if (activateTiming == ActivateTiming.None) Log.Error($"activateTiming : {activateTiming}");
        if (suckingValuePer <= 0) Log.Error($"suckingValuePer : {suckingValuePer}");
    }

    private void Drink(Character_Script caster)
    {
        var total = 0;
        foreach (var (dmg, iTarget) in bloodSuckingDataList)
        {
            // Each hit is truncated by itself: at a share of 0.1, hits of 19 and 9 give 1 and 0,
            // so 1 is healed and only the first target shows the effect.
            var share = (int)(suckingValuePer * dmg);
            if (share <= 0) continue;
            total += share;
            CombatCue.Play(EffectType.Blood_Sucked, iTarget);
        }

        bloodSuckingDataList.Clear();
        if (total <= 0) return;
        caster.OnHeal_Func(total, false);
        CombatCue.Play(EffectType.Blood_Sucking, caster);
    }

    private readonly record struct BloodSuckingData(int dmg, IFieldSearchable iTarget);
}
