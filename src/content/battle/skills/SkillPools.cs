/*
 * Supplies the pool entries that PoolCatalogue joins into its start-up list, each pairing a
 * PoolingType with a delegate that builds one copy of the template. Reading the list creates only
 * the entries; nodes come into being when a delegate is called. Boss patterns and the circle
 * warning take their templates from BossSkills and Warnings, while the equipment parts are put
 * together here, mostly as one component on a node. No key here ends in _View, so
 * PoolCatalogue.Build files them all with the ordinary pools.
 */
using ValueConditionData = Driftward.Game.SkillData_ActivateCondition_HpCondition.ValueConditionData;

namespace Driftward.Content;

/// <summary>The pools of boss patterns, warnings and the parts of equipment options. Hero skills get theirs with their hero.</summary>
public static class SkillPools
{
    /// <summary>The share of hit points below which equipment options count their wearer's HP as low.</summary>
    public const float LowHp = .4f;

    /// <summary>
    /// Components are created inside the lambdas, so each copy gets its own instance; one created
    /// outside would be shared by the whole pool. Only the circle warning is preloaded, with 4
    /// copies, and the rest keep the default of 0.
    /// </summary>
    public static IEnumerable<PoolingData> Entries =>
    [
        PoolCatalogue.Entry(PoolingType.Warning_CircleArea, Warnings.Circle, preload: 4),

        Single(PoolingType.Skill_ChapBoss_Jump, BossSkills.Jump),
        Single(PoolingType.Skill_ChapBoss_Summon, BossSkills.Summon),
        Single(PoolingType.Skill_ChapBoss_EatMonster, BossSkills.Eat),
        Single(PoolingType.Skill_ChapBoss_HideAndSummons, BossSkills.Hide),
        Single(PoolingType.Skill_ChapBoss_SpawnAttack, BossSkills.SpawnAttack),
        Single(PoolingType.Skill_SummonWay_StandTheGround, BossSkills.Rise),
        Single(PoolingType.Skill_SummonWay_Throw, BossSkills.Throw),

        Single(PoolingType.Equipment, () => new Equipment_Script()),
        PoolCatalogue.Entry(PoolingType.Equipment_Option, Option),
        Single(PoolingType.SkillData_Begin_OnSkill, () => new SkillData_BeginCondition_OnSkill()),
        Single(PoolingType.SkillData_Begin_OnFieldEvent, () => new SkillData_BeginCondition_OnFieldEvent()),
        Single(PoolingType.SkillData_Begin_OnAttack, () => new SkillData_BeginCondition_OnAttack()),
        Single(PoolingType.SkillData_Begin_EnterStage, () => new SkillData_BeginCondition_EnterStage()),
        Single(PoolingType.SkillData_Begin_ChangeHp, () => new SkillData_BeginCondition_ChangeHP()),
        Single(PoolingType.SkillData_Activate_Probability, () => new SkillData_ActivateCondition_Probability()),
        Single(PoolingType.SkillData_Activate_HpCondition, () => new SkillData_ActivateCondition_HpCondition
        {
            valueConditionData = HpIs(CompareType.Under),
        }),
        Single(PoolingType.SkillData_Function_Heal, () => new SkillData_Function_Heal
        {
            effectClass = EffectType.Common_Heal, isDontLookAt = true,
        }),
        Single(PoolingType.SkillData_Function_ManaHeal, () => new SkillData_Function_ManaHeal { isDontLookAt = true }),
        Single(PoolingType.SkillData_Function_Abnormal_StatChange, () => new SkillData_Function_Abnormal_StatChange
        {
            isActivateTxt = false,
        }),
        Single(PoolingType.SD_F_A_FinishCondition_Infinite, () => new SkillData_Funcition_Abnormal_FinishCondition_Infinite()),
        Single(PoolingType.SD_F_A_FinishCondition_Timer, () => new SkillData_Funcition_Abnormal_FinishCondition_Timer()),
        Single(PoolingType.SD_F_A_FinishCondition_HpCondition, () => new SkillData_Funcition_Abnormal_FinishCondition_HpCondition
        {
            valueConditionData = HpIs(CompareType.EqualOrOver),
        }),
    ];

    /// <summary>
    /// The activating condition compares with Under and the finishing one with EqualOrOver, both
    /// against .4, so they never hold together: 39% of HP meets the first, exactly 40% the second.
    /// </summary>
    private static ValueConditionData HpIs(CompareType compare) => new() { compareType = compare, percentValue = LowHp };

    private static Node Option()
    {
        var node = new Node("Option");
        var onWearer = new SkillData_FunctionGroup { focusTarget = node.Add(new SkillData_FocusTarget_Self()) };
        // Goes on after the focus target, because the pooled component is the last IPooler added
        // to the root.
        node.Add(new Equipment_Option_Script { aniCallOrder = onWearer });
        return node;
    }

    /// <summary>A pool whose template is one component on a bare node.</summary>
    private static PoolingData Single(PoolingType key, Func<Component> component) =>
        PoolCatalogue.Entry(key, () => new Node(key.ToString()).Add(component()).Node);
}
