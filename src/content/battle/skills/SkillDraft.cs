using AttackType = Driftward.Game.SkillData_BeginCondition_OnAttack.AttackType;
using Ranking = Driftward.Game.SkillData_FocusTarget_Character.TargetConditionType;
using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Content;

/// <summary>One level of a hero skill being put together. It holds the words that the skills are described in.</summary>
public sealed class SkillDraft(SkillType type, int level, string subTitle = "")
{
    private readonly Node node = new(PoolingSystem_Manager.GetPoolingKey_Func(type, level, subTitle)!);
    private readonly List<SkillData_BeginCondition> begins = [];
    private readonly List<SkillData_ActivateCondition> needs = [], autoNeeds = [];
    private readonly List<SkillData_FunctionGroup> groups = [];
    private AnimationType clip;
    private EffectType castingEffect;

    public int Level => level;

    /// <summary>The value for this level, out of one for each of the four.</summary>
    public T ByLevel<T>(T first, T second, T third, T fourth) => new[] { first, second, third, fourth }[level - 1];

    /// <summary>The part, once the skill has reached a level.</summary>
    public T[] From<T>(int firstLevel, Func<T> part) => level >= firstLevel ? [part()] : [];

    public T Part<T>(T part) where T : Component => node.AddChild(typeof(T).Name).Add(part);

    /// <summary>The hero leaps and swings the weapon.</summary>
    public SkillDraft Strikes(EffectType effect = EffectType.None) => Plays(AnimationType.Hero_ActiveSkill_1, effect);

    /// <summary>The hero crouches and throws up both arms.</summary>
    public SkillDraft Invokes(EffectType effect = EffectType.None) => Plays(AnimationType.Hero_ActiveSkill_2, effect);

    public SkillDraft Plays(AnimationType withClip, EffectType effect)
    {
        (castingEffect, clip) = (effect, withClip);
        return this;
    }

    public SkillDraft When(params SkillData_BeginCondition[] conditions) => Adding(begins, conditions);

    public SkillDraft If(params SkillData_ActivateCondition[] conditions) => Adding(needs, conditions);

    /// <summary>What automatic use waits for, so that the skill is not wasted.</summary>
    public SkillDraft AutoIf(params SkillData_ActivateCondition[] conditions) => Adding(autoNeeds, conditions);

    /// <param name="hit">Which hit event of the clip runs the functions.</param>
    public SkillDraft On(SkillData_FocusTarget target, SkillData_Function[] functions, int hit = 0)
    {
        // Turning round is for enemies: not for the caster itself, nor for an ally.
        var isFriendly = target is SkillData_FocusTarget_Self or SkillData_FocusTarget_Character { targetAlly: TargetAlly.Ally };
        foreach (var function in functions) function.isDontLookAt |= isFriendly;
        return Adding(groups, [new SkillData_FunctionGroup { focusTarget = target, functionClassArr = functions, aniEventID = hit }]);
    }

    /// <summary>A group for each of the clip's hit events.</summary>
    public SkillDraft Volley(int hits, Func<SkillData_FocusTarget> target, Func<SkillData_Function> function)
    {
        for (var hit = 0; hit < hits; hit++) On(target(), [function()], hit);
        return this;
    }

    public SkillData_FocusTarget Self() => Part(new SkillData_FocusTarget_Self());

    public SkillData_FocusTarget Target() => Part(new SkillData_FocusTarget_TargetedChar());

    /// <summary>Unlike the caster's target, this is somebody even when the target fell during the wind-up.</summary>
    public SkillData_FocusTarget NearestEnemy() => Part(new SkillData_FocusTarget_Character_Nearest());

    /// <summary>The nearest enemy, unless even that one is farther off.</summary>
    public SkillData_FocusTarget_Character NearestEnemy(float within) => Part(new SkillData_FocusTarget_Character
    {
        targetAlly = TargetAlly.Enemy, targetCondition = Ranking.Nearest, maxDistance = within,
    });

    public SkillData_FocusTarget Pick(TargetAlly side, Ranking ranking, int count = 1, bool notSelf = false) =>
        Part(new SkillData_FocusTarget_Character
        {
            targetAlly = side, targetCondition = ranking, targetNum = count, isExcludeSelf = notSelf,
        });

    public SkillData_FocusTarget MostWounded(int count = 1) => Pick(TargetAlly.Ally, Ranking.MinHp, count);

    /// <summary>The point where a shot through the target leaves the field.</summary>
    public SkillData_FocusTarget ThroughTarget() => Part(new SkillData_FocusTarget_Location_Targeted
    {
        reachType = SkillData_FocusTarget_Location.ReachType.FieldEdge, startPosOffsetCharBone = BoneType.FirePos,
    });

    public SkillData_BeginCondition StageStarts() => Part(new SkillData_BeginCondition_EnterStage());

    public SkillData_BeginCondition HpChanges() => Part(new SkillData_BeginCondition_ChangeHP());

    public SkillData_BeginCondition SkillHits() => Part(new SkillData_BeginCondition_OnSkill());

    public SkillData_BeginCondition AttackLands(int every = 1) =>
        Part(new SkillData_BeginCondition_OnAttack { attackType = AttackType.AttackSuccess, baseCount = every });

    public SkillData_ActivateCondition HasTarget() => Part(new SkillData_ActivateCondition_Targeted());

    /// <summary>Needs no target, so it can hold under a move order too.</summary>
    public SkillData_ActivateCondition EnemyWithin(float range) =>
        Part(new SkillData_ActivateCondition_FocusTargetHave { skillData_FocusTarget_Character = NearestEnemy(range) });

    public SkillData_ActivateCondition InRange() => Part(new SkillData_ActivateCondition_CheckRange());

    public SkillData_ActivateCondition Within(float range) =>
        Part(new SkillData_ActivateCondition_CheckRange { isSyncAttackRange = false, checkRange = range });

    public SkillData_ActivateCondition SomebodyHurt() => Part(new SkillData_ActivateCondition_HurtAnyOne());

    public SkillData_ActivateCondition Chance(float chance) =>
        Part(new SkillData_ActivateCondition_Probability { probabilityValue = chance });

    public SkillData_Funcition_Abnormal_FinishCondition Seconds(float seconds) =>
        Part(new SkillData_Funcition_Abnormal_FinishCondition_Timer { durationTime = seconds });

    public SkillData_Funcition_Abnormal_FinishCondition Forever() => Part(new SkillData_Funcition_Abnormal_FinishCondition_Infinite());

    public SkillData_Funcition_Abnormal_FinishCondition ForHits(int hits) =>
        Part(new SkillData_Funcition_Abnormal_FinishCondition_OnAttack { attackType = AttackType.AttackSuccess, baseCount = hits });

    public SkillData_Function_Deal_Way AtOnce() => Part(new SkillData_Function_Deal_Way_Immediately());

    public SkillData_Function Stun(float seconds) => Part(new SkillData_Function_Abnormal_Stun { finishConditionClass = Seconds(seconds) });

    public SkillData_Function_Abnormal_StatChange Change(CharStatType stat, float by, SkillData_Funcition_Abnormal_FinishCondition until) =>
        Part(new SkillData_Function_Abnormal_StatChange { baseStatDataArr = [new StatData(stat, by)], finishConditionClass = until });

    public Node BuildActive()
    {
        // An order to walk somewhere comes before any automatic cast.
        autoNeeds.Insert(0, Part(new SkillData_ActivateCondition_NoMoveOrderState()));
        return Finish(new Skill_Hero_Active_Script
        {
            skillType = type, skillLv = level, aniCallOrderArr = [.. groups], activateConditionList_Auto = [.. autoNeeds],
        });
    }

    public Node BuildPassive() =>
        Finish(new Skill_Hero_Passive_Script { skillType = type, skillLv = level, aniCallOrderArr = [.. groups] });

    private Node Finish(Skill_Hero_Script skill)
    {
        (skill.subTitle, skill.skillAniType, skill.castingEffClass) = (subTitle, clip, castingEffect);
        (skill.beginCondtionArr, skill.activateConditionArr) = ([.. begins], [.. needs]);
        node.Add(skill);
        return node;
    }

    private SkillDraft Adding<T>(List<T> list, T[] items)
    {
        list.AddRange(items);
        return this;
    }
}
