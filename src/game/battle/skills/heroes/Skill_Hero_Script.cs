/*
 * Runs a hero skill from its trigger to its end. Init_Func hands two callbacks to the conditions:
 * a begin condition's report leads through BeginConditionDone_Func and TryActivate_Func to
 * OnActivate_Func, and the end condition's report closes the skill. ActivateEachFunction_Func runs
 * the groups that share an event id, and the last group in the array leads to Finish_Func. The
 * flag isWaitToActivateByAniEvent blocks a second activation until then. Init_Func has to run
 * before Subscribed_Func, since the conditions need their callbacks before they can report.
 */
namespace Driftward.Game;

/// <summary>A hero's skill: when a begin condition reports and all activate conditions hold, its function groups run.</summary>
public abstract class Skill_Hero_Script : Skill_Script
{
    public required SkillType skillType;
    public required int skillLv;

    /// <summary>Tells apart the objects of a passive skill that has several at one level.</summary>
    public string subTitle = "";

    public SkillData_BeginCondition[] beginCondtionArr = [];
    public SkillData_ActivateCondition[] activateConditionArr = [];

    /// <summary>With a clip, its hit events run the groups by id. With None, the groups of id 0 run at once.</summary>
    public AnimationType skillAniType;

    /// <summary>
    /// Array order matters besides the ids: the last entry is the one that finishes the skill,
    /// whatever its aniEventID.
    /// </summary>
    public required SkillData_FunctionGroup[] aniCallOrderArr;
    public SkillData_EndCondition? endConditionClass;
    public EffectType castingEffClass;

    protected bool isWaitToActivateByAniEvent;

    /// <summary>
    /// Held from an animated activation until the end condition is done, which can be later than
    /// the last group. Deactivation ends it too.
    /// </summary>
    private readonly StatusHold dmgEvtCtrlAbnormalClass = new();

    public enum HeroSkillType
    {
        None = 0,
        Active = 1,
        Passive = 2,
    }

    public abstract HeroSkillType GetHeroSkillType { get; }
    public override SkillType GetSkillType => skillType;
    public override SkillCategory GetSkillCategory => SkillCategory.Hero;

    public int SkillLv => skillLv;
    public string SubTitle => subTitle;
    public SkillData_BeginCondition[] BeginCondtionArr => beginCondtionArr;
    public SkillData_ActivateCondition[] ActivateConditionArr => activateConditionArr;
    public SkillData_FunctionGroup[] AniCallOrderArr => aniCallOrderArr;
    public AnimationType SkillAniType => skillAniType;

    /// <summary>From the activation until the last group has run.</summary>
    public bool IsRunning => isWaitToActivateByAniEvent;

    private bool IsAnimated => skillAniType != AnimationType.None;

    /// <summary>
    /// Gives null both for an id outside the array and for a condition of another type.
    /// </summary>
    public T? GetActivateConditionClass_Func<T>(int id) where T : SkillData_ActivateCondition =>
        activateConditionArr.ElementAtOrDefault(id) as T;

    /// <summary>
    /// The first id is a position in aniCallOrderArr, not an aniEventID. A wrong position or type
    /// gives null.
    /// </summary>
    public T? GetFunctionClass_Func<T>(int aniCallOrderID, int functionClassID) where T : SkillData_Function =>
        aniCallOrderArr.ElementAtOrDefault(aniCallOrderID)?.functionClassArr.ElementAtOrDefault(functionClassID) as T;

    public override void Init_Func()
    {
        foreach (var condition in beginCondtionArr) condition.Init_Func(CallDel_BeginConditionDone_Func);
        foreach (var condition in activateConditionArr) condition.Init_Func();
        for (var i = 0; i < aniCallOrderArr.Length; i++) aniCallOrderArr[i].Init_Func(isLastData: i == aniCallOrderArr.Length - 1);
        endConditionClass?.Init_Func(CallDel_EndConditionDone_Func);
    }

    public override void Subscribed_Func(Character_Script charClass)
    {
        base.Subscribed_Func(charClass);
        Node.Shown = true;
        // The object may come back from a pool, so a wait left by its last use must not block the
        // new one.
        isWaitToActivateByAniEvent = false;
        // A begin condition may report while it subscribes, so the tests that it leads to need their character first.
        foreach (var condition in activateConditionArr) condition.Subscribe_Func(charClass);
        foreach (var condition in beginCondtionArr) condition.Subscribe_Func(charClass);
    }

    /// <summary>
    /// The base ignores isUserAutoCheck; the active skill overrides this to test the automatic
    /// setting with it.
    /// </summary>
    public virtual void BeginConditionDone_Func(bool isUserAutoCheck)
    {
        if (!isWaitToActivateByAniEvent) TryActivate_Func(isCallManual: false);
    }

    public virtual bool TryActivate_Func(bool isCallManual)
    {
        if (!CanActivate()) return false;
        OnActivate_Func(isCallManual);
        return true;
    }

    public virtual void OnActivate_Func(bool isCallManual)
    {
        // Kept in a local because a group run below can clear subscribeCharClass, while the
        // casting effect still needs the character.
        var owner = subscribeCharClass!;
        // Set before any group runs, so that a begin condition reporting in the middle of the
        // activation can't start the skill again.
        isWaitToActivateByAniEvent = true;
        if (IsAnimated)
        {
            dmgEvtCtrlAbnormalClass.HoldUnflinch(owner);
            owner.SubscribeSkill_Attack_Func(this, callbackSubscribe: false, insertFirst: true);
            owner.PlayAni_Func(skillAniType, false, 1);
            owner.StopMove_Func(false);
        }
        else
        {
            // Without a clip no other id is ever run from here, so the last group needs id 0 for
            // the skill to finish.
            ActivateEachFunction_Func(0);
        }

        CombatCue.Play(castingEffClass, owner);
    }

    public virtual void ActivateEachFunction_Func(int id)
    {
        // An id must be below the number of groups: with 2 groups, event 2 does nothing, even if a
        // group carries that id.
        if (id >= aniCallOrderArr.Length) return;
        foreach (var group in aniCallOrderArr)
        {
            // A group can get its own caster killed, which takes the skill away.
            if (group.aniEventID != id || subscribeCharClass is null) continue;
            group.Activate_Func(subscribeCharClass);
            // Tested again because the group has just run, and Finish_Func needs the character to
            // unsubscribe an animated skill.
            if (group.IsLastData && subscribeCharClass is not null) Finish_Func();
        }
    }

    public virtual void Finish_Func()
    {
        StopWaiting();
        // Without an end condition the skill ends at once. Otherwise the end condition decides
        // when, and calls back.
        if (endConditionClass is null) CallDel_EndConditionDone_Func();
        else endConditionClass.OnSkillActivateDone_Func();
    }

    public override void Deactivate_Func(bool isDeactivateImmediately = false)
    {
        // Comes before the base call because StopWaiting needs subscribeCharClass when the skill
        // is animated.
        if (isWaitToActivateByAniEvent) StopWaiting();
        foreach (var condition in beginCondtionArr) condition.Deactivate_Func();
        foreach (var condition in activateConditionArr) condition.Deactivate_Func();
        foreach (var group in aniCallOrderArr) group.Deactivate_Func();
        endConditionClass?.Deactivate_Func();
        dmgEvtCtrlAbnormalClass.End();
        base.Deactivate_Func(isDeactivateImmediately);
    }

    /// <summary>
    /// The key is built from type, level and subtitle, so these must not change while the object is
    /// in use.
    /// </summary>
    public override void ReturnPool_Func() =>
        PoolingSystem_Manager.Instance.Despawn_Func(PoolingSystem_Manager.GetPoolingKey_Func(skillType, skillLv, subTitle)!, this);

    /// <summary>For a copy that was only taken to read its numbers.</summary>
    public void ReturnPool_CallBySkillInfoUI_Func() => ReturnPool_Func();

    /// <summary>
    /// Only asks and starts nothing, so it also serves the active skill's check for use by hand.
    /// </summary>
    protected bool CanActivate() =>
        FieldSystem_Manager.Instance.IsPlaying && SkillData_ActivateCondition.AllHold(activateConditionArr) && !isWaitToActivateByAniEvent;

    private void CallDel_BeginConditionDone_Func() => BeginConditionDone_Func(isUserAutoCheck: true);

    private void CallDel_EndConditionDone_Func()
    {
        foreach (var group in aniCallOrderArr) group.Finished_Func();
        endConditionClass?.Finished_Func();
        dmgEvtCtrlAbnormalClass.End();
    }

    private void StopWaiting()
    {
        isWaitToActivateByAniEvent = false;
        // Only an animated skill has subscribed to the attack events in OnActivate_Func.
        if (IsAnimated) subscribeCharClass!.UnsubscribeSkill_Attack_Func(this);
    }
}
