namespace Driftward.Game;

/// <summary>Hits what a projectile meets on its way, and ends the flight when its penetration is used up.</summary>
public sealed class Projectile_TriggerControl_Script : Component
{
    public required Trigger_FieldSearchable_Script triggerClass;

    private Projectile_Script projectileClass = null!;
    private int penetrationNum, remainPenetrationNum;

    public void Init_Func(Projectile_Script projectile)
    {
        projectileClass = projectile;
        triggerClass.Init_Func();
        triggerClass.Subscribe_Func(CallDel_OnTrigger_Func);
    }

    public void Activate_Func(int penetrationNum)
    {
        this.penetrationNum = remainPenetrationNum = penetrationNum;
        triggerClass.SetActive_Func(true);
    }

    public void Deactivate_Func() => triggerClass.SetActive_Func(false);

    /// <summary>Those whom the projectile is touching now count as met once more.</summary>
    public void MeetAnew_Func()
    {
        triggerClass.SetActive_Func(false);
        triggerClass.SetActive_Func(true);
    }

    public void CallDel_OnTrigger_Func(IFieldSearchable iTarget)
    {
        if (penetrationNum == 0)
        {
            projectileClass.TryOnDamage_Func(iTarget, isFindNearTarget: false);
        }
        else if (remainPenetrationNum > 0 && projectileClass.TryOnDamage_Func(iTarget, isFindNearTarget: remainPenetrationNum == 1))
        {
            if (--remainPenetrationNum == 0)
                projectileClass.OnMoveStop_Func();
        }
    }
}
