namespace Driftward.Game;

/// <summary>The skill behind a hero's button. It takes a full mana gauge, and fires by hand or by itself under automatic use.</summary>
public sealed class Skill_Hero_Active_Script : Skill_Hero_Script
{
    private const float RetrySeconds = .1f;

    /// <summary>Each list comes on top of the activate conditions, which hold for both kinds of use.</summary>
    public SkillData_ActivateCondition[] activateConditionList_Auto = [], activateConditionList_Manual = [];

    private Routine? repeatCheckCor;

    public override HeroSkillType GetHeroSkillType => HeroSkillType.Active;
    public SkillData_ActivateCondition[] ActivateConditionList_Auto => activateConditionList_Auto;
    public SkillData_ActivateCondition[] ActivateConditionList_Manual => activateConditionList_Manual;

    private static bool IsAutoOn => UI_HeroSkillController_Manager.Instance.GetAutoSkillState_Func();

    /// <summary>A clip that is still playing is not restarted, so a cast begun in its tail would get no hit events.</summary>
    private bool IsBusy => isWaitToActivateByAniEvent || subscribeCharClass!.GetCurrentAniState_Func() == skillAniType;

    private IEnumerable<SkillData_ActivateCondition> UseConditions => activateConditionList_Auto.Concat(activateConditionList_Manual);

    public static Skill_Hero_Active_Script Spawn_Func(string actSkillID, Character_Script charClass)
    {
        var skill = FieldPool.Take<Skill_Hero_Active_Script>(actSkillID);
        skill.Subscribe_Active_Func(charClass);
        return skill;
    }

    public override void Init_Func()
    {
        base.Init_Func();
        foreach (var condition in UseConditions) condition.Init_Func();
    }

    public void Subscribe_Active_Func(Character_Script subscribeCharClass)
    {
        foreach (var condition in UseConditions) condition.Subscribe_Func(subscribeCharClass);
        Subscribed_Func(subscribeCharClass);
    }

    public void ManaCharged_Func() => BeginConditionDone_Func(isUserAutoCheck: true);

    /// <summary>Whether the conditions for use by hand hold now.</summary>
    public bool CheckActivateManual_Func() => AllowsManualUse() && CanActivate();

    /// <summary>Store the player's choice before calling this: retries only run while the stored setting is on.</summary>
    public void SetAutoSkillUseState_Func(bool isOn)
    {
        if (isOn) BeginConditionDone_Func(isUserAutoCheck: false);
        else StopRetrying();
    }

    public bool TryActivateManual_Func() => AllowsManualUse() && TryActivate_Func(isCallManual: true);

    public override void BeginConditionDone_Func(bool isUserAutoCheck)
    {
        if (isUserAutoCheck && !IsAutoOn) return;
        if (!IsBusy && SkillData_ActivateCondition.AllHold(activateConditionList_Auto)) base.BeginConditionDone_Func(isUserAutoCheck);
        else KeepRetrying();
    }

    public override bool TryActivate_Func(bool isCallManual)
    {
        if (!subscribeCharClass!.IsManaCharged_Func()) return false;
        if (base.TryActivate_Func(isCallManual)) return true;
        if (!isCallManual) KeepRetrying();
        return false;
    }

    public override void OnActivate_Func(bool isCallManual)
    {
        var hero = subscribeCharClass!;
        if (FieldSystem_Manager.Instance.IsStage)
        {
            CombatCue.Play(EffectType.ActiveSkillOn, hero);
            CameraSystem_Manager.Instance.OnBlackScreen_Func(0);
            CombatCue.Shake(DataBase_Manager.Instance.battle.activeSkillShakeType);
        }

        hero.TryExhaust_Func(isJustCheck: false);
        StopRetrying();
        base.OnActivate_Func(isCallManual);
    }

    public override void Deactivate_Func(bool isDeactivateImmediately = false)
    {
        StopRetrying();
        foreach (var condition in UseConditions) condition.Deactivate_Func();
        base.Deactivate_Func(isDeactivateImmediately);
    }

    private bool AllowsManualUse() => !IsBusy && SkillData_ActivateCondition.AllHold(activateConditionList_Manual);

    private void KeepRetrying() => repeatCheckCor ??= StartRoutine(CheckActivateConditionRefeat_Cor());

    private void StopRetrying()
    {
        repeatCheckCor?.Stop();
        repeatCheckCor = null;
    }

    private IEnumerator CheckActivateConditionRefeat_Cor()
    {
        while (IsAutoOn)
        {
            yield return Coroutine_C.GetWaitForSeconds_Cor(RetrySeconds);
            BeginConditionDone_Func(isUserAutoCheck: false);
        }

        repeatCheckCor = null;
    }
}
