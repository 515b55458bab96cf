namespace Driftward.Game;

/// <summary>A scarecrow that bursts when it goes, stunning the monsters around it and pushing them away.</summary>
public sealed class Abnormal_Summon_EliteScareCrow : Abnormal_Summon_ScareCrow
{
    private float stunTime, stunRange, pushValue;

    protected override void SetData_Summon_Func(SkillData_Abnormal_Summon_Type settings)
    {
        var elite = (SkillData_Abnormal_Summon_EliteScareCrow)settings;
        (stunTime, stunRange, pushValue) = (elite.StunTime, elite.StunRange, elite.PushValue);
        base.SetData_Summon_Func(settings);
    }

    protected override void Vanish()
    {
        foreach (var monster in FindAround(stunRange, CharacterType.Monster))
        {
            Activate_Stun_Func(monster, stunTime);
            if (pushValue != 0)
                monster.TryPush_Func(SummonPos, pushValue);
        }
    }
}
