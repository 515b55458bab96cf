using ConditionType = Driftward.Game.Skill_ChapBoss_Script.SkillAniData.ConditionType;
using FocusTargetType = Driftward.Game.SkillData_FocusTarget.FocusTargetType;

namespace Driftward.Game;

/// <summary>
/// One attack pattern of a chapter boss, run through four phases. All its routines and delayed calls live on the skill's own node,
/// so none outlasts the boss.
/// </summary>
public abstract partial class Skill_ChapBoss_Script : Skill_Script
{
    public SkillAniData prepareAniData = new(), startAniData = new(), progressAniData = new(), finishAniData = new();

    protected WorldBoss_Script subscribedCharClass = null!;
    protected WorldBossSkillData chapBossSkillData = null!;

    private readonly StatusHold dmgEvtCtrlAbnormalClass = new();
    private Routine? skillProgressCor;
    private PatternState patternState;
    private float afterWaitTime;

    public enum PatternState
    {
        None = 0,
        Prepare = 1,
        Start = 2,
        Progress = 3,
        Finish = 4,
    }

    /// <summary>None for the kinds that no row can name; they have no pool.</summary>
    public override SkillType GetSkillType => SkillType.None;

    public override SkillCategory GetSkillCategory => SkillCategory.ChapBoss;
    public PatternState Phase => patternState;

    protected Vector2 CharPos => subscribedCharClass.GetPos_Func();

    private TargetTypeData Aim => DataBase_Manager.Instance.skill.GetTargetTypeData_Func(chapBossSkillData.targetTypeID);

    public override void Init_Func() => Node.Shown = false;

    public virtual void Subscribed_ChapBoss_Func(WorldBoss_Script chapBossClass, WorldBossSkillData chapBossSkillData, float afterWaitTime)
    {
        (subscribedCharClass, this.chapBossSkillData, this.afterWaitTime) = (chapBossClass, chapBossSkillData, afterWaitTime);
        Subscribed_Func(chapBossClass);
        chapBossClass.Subscribe_DoneAni_Func(CallAni_Func);
    }

    public void Activate_Func()
    {
        Node.Shown = true;
        SetDamageEvent_Unflinch_Func(true);
        SetAniState_Func(PatternState.Prepare);
    }

    /// <summary>The boss is dying, so there is no Finish phase to play either way.</summary>
    public override void Deactivate_Func(bool isDeactivateImmediately = false)
    {
        SkillProgressDone_Func(isImmediately: true);
        SetDamageEvent_Unflinch_Func(false);
        subscribedCharClass.Unsubscribe_DoneAni_Func(CallAni_Func);
        base.Deactivate_Func(isDeactivateImmediately);
    }

    public override void ReturnPool_Func()
    {
        Node.Shown = false;
        if (GetSkillType != SkillType.None)
            FieldPool.Return(PoolingSystem_Manager.GetPoolingType_Func(GetSkillType), this);
    }

    /// <summary>What the kind does between the Start and Finish phases.</summary>
    protected abstract IEnumerator OnProgressSkill_Cor();

    protected void PlayAni_Func(AnimationType aniType, bool isLooping = false) => subscribedCharClass.PlayAni_Func(aniType, isLooping, 1);

    protected int OfBossDamage(float factor) => (int)(factor * subscribedCharClass.Damage);

    protected Character_Script[]? GetTargetCharClassArr_Func(int targetNum) => Aim.targetType switch
    {
        FocusTargetType.Self => [subscribedCharClass],
        FocusTargetType.Character => SkillData_FocusTarget_Character.GetCharClassArr_Func(
            CharPos, CharacterType.Monster, Aim.targetAlly, Aim.targetConditionType_Character, targetNum),
        _ => null,
    };

    protected Vector2[]? GetTargetPosArr_Func(int targetNum) => Aim.targetType == FocusTargetType.Location
        ? SkillData_FocusTarget_Location.GetTargetPosArr_Func(
            subscribedCharClass, Aim.targetConditionType_Location, Aim.fVal1, Aim.fVal2, targetNum)
        : GetTargetCharClassArr_Func(targetNum)?.Select(target => target.GetPos_Func()).ToArray();

    /// <summary>The first point that the row aims at; null when there is nobody to aim at.</summary>
    protected Vector2? GetTargetPos_Func() => GetTargetPosArr_Func(1) is [var point, ..] ? point : null;

    /// <summary>The spots of the row's summons, each with the hero whose turn it is to be its target. None after a party wipe.</summary>
    protected IEnumerable<(Vector2 Spot, Character_Script Hero)> PlanSummons()
    {
        var heroes = FieldSystem_Manager.Instance.GetCharClassArr_Func(CharacterType.Hero);
        for (var i = 0; i < chapBossSkillData.count && heroes.Length > 0 && GetTargetPos_Func() is { } spot; i++)
            yield return (spot, heroes[i % heroes.Length]);
    }

    /// <summary>Slides the boss to a goal that may move; <paramref name="speed"/> is the share of the way covered in a second.</summary>
    protected IEnumerator Dash_Cor(Func<Vector2> goal, float speed)
    {
        var from = CharPos;
        for (var share = 0f; share < 1;)
        {
            share = Math.Min(share + speed * Time.Delta, 1);
            if (share < 1) subscribedCharClass.SetDirection_Func(goal());
            subscribedCharClass.GetTrf_Func().Position = Vector2.Lerp(from, goal(), share);
            yield return null;
        }
    }

    protected void CallLater(float seconds, Action call) => StartRoutine(Coroutine_C.Invoke_Cor(call, seconds));

    private IEnumerator Progress_Cor()
    {
        yield return OnProgressSkill_Cor();
        SkillProgressDone_Func(isImmediately: false);
    }

    private void SkillProgressDone_Func(bool isImmediately)
    {
        skillProgressCor?.Stop();
        skillProgressCor = null;
        if (isImmediately)
        {
            SkillDone_Func(isImmediately: true);
            return;
        }

        SetDamageEvent_Unflinch_Func(true);
        SetAniState_Func(PatternState.Finish);
    }

    private void SkillDone_Func(bool isImmediately)
    {
        patternState = PatternState.None;
        if (isImmediately) return;
        SetDamageEvent_Unflinch_Func(false);
        CallLater(afterWaitTime, subscribedCharClass.SkillPatternDone_Func);
    }

    private void SetAniState_Func(PatternState phase)
    {
        patternState = phase;
        var data = GetAniData_Func();
        if (data.conditionType == ConditionType.None)
        {
            AniComlete_Func();
            return;
        }

        PlayAni_Func(data.aniType, isLooping: data.conditionType != ConditionType.Complete);
        // Only the kind's routine ends Progress, and a timer left over from it would cut Finish short.
        if (data.conditionType == ConditionType.Looping && phase != PatternState.Progress) CallLater(data.duration, AniComlete_Func);
    }

    private void AniComlete_Func()
    {
        switch (patternState)
        {
            case PatternState.Prepare:
                SetAniState_Func(PatternState.Start);
                break;
            case PatternState.Start:
                SetDamageEvent_Unflinch_Func(false);
                SetAniState_Func(PatternState.Progress);
                skillProgressCor = StartRoutine(Progress_Cor());
                break;
            case PatternState.Finish:
                SkillDone_Func(isImmediately: false);
                break;
        }
    }

    private void CallAni_Func(PoseClip completed)
    {
        if (patternState == PatternState.None || GetAniData_Func() is not { conditionType: ConditionType.Complete } data) return;
        if (subscribedCharClass.CheckCallAni_Func(completed, data.aniType)) AniComlete_Func();
        else PlayAni_Func(data.aniType);
    }

    private SkillAniData GetAniData_Func() => patternState switch
    {
        PatternState.Prepare => prepareAniData,
        PatternState.Start => startAniData,
        PatternState.Progress => progressAniData,
        _ => finishAniData,
    };

    private void SetDamageEvent_Unflinch_Func(bool isOn)
    {
        if (isOn) dmgEvtCtrlAbnormalClass.HoldUnflinch(subscribedCharClass);
        else dmgEvtCtrlAbnormalClass.End();
    }
}
