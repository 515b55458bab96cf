/*
 * Builds the template node of a status effect from a table row that says which functions it has,
 * whether it stacks and which visual effects go with it. Build looks up the row, lets it create
 * its functions, and hands them with the row's settings to one Abnormal_Script. Rows hold
 * factories and not finished components, so each template gets instances of its own. Helper data
 * such as conditions, targets and timers goes on the template node itself, while the functions go
 * together on a child named Function_Group.
 */
using StatChanger = Driftward.Game.Abnormal_Function_StatChanger_Script;

namespace Driftward.Content;

/// <summary>What each status effect is made of. Whoever applies one fills in its numbers.</summary>
public static class Statuses
{
    /// <summary>
    /// Stats and Of give the plain rows, and "with" adds stacking or effects to them.
    /// Common_StatChanger and its ConsiderIdenticalState twin have the same function and differ
    /// only in Stacks. BeHard_Prepare has an empty list: it does nothing by itself, but it can
    /// still be applied and has a template.
    /// </summary>
    private static readonly Dictionary<AbnormalType, Status> Table = new()
    {
        [AbnormalType.Common_StatChanger] = Stats() with { Stacks = true },
        [AbnormalType.Common_StatChanger_ConsiderIdenticalState] = Stats(),
        [AbnormalType.Common_DamagedEventControl] = Of<Abnormal_Function_DamageEventControl_Script>() with { Stacks = true },
        [AbnormalType.Common_NonAttackable] = Of<Abnormal_Function_Unattackable_Script>() with { Stacks = true },
        [AbnormalType.Common_NonTargetableState] =
            new(_ => [new Abnormal_Function_Untargetable_Script(), new Abnormal_Function_Unhittable_Script()]) { Stacks = true },
        [AbnormalType.Common_Provoke] = Of<Abnormal_Function_Provoke_Script>() with { Loop = EffectType.Provoke },
        [AbnormalType.Common_ChangeAtkAni] = new(SpecialAttack),
        [AbnormalType.Common_ChangeProjectile] = Of<Abnormal_Function_ChangeProjectile>(),
        [AbnormalType.Common_PoisonArmor] = new(node => [Thorns(node)]),
        [AbnormalType.Common_ProtectShield] =
            Of<Abnormal_Function_ProtectShield>() with { Stacks = true, Loop = EffectType.Abnormal_ProtectShield },
        [AbnormalType.Common_ContinueHeal] =
            Of<Abnormal_Function_ContinuousHeal_FixedValue>() with { Stacks = true, Begin = EffectType.Common_Heal },

        [AbnormalType.Poison] =
            new(_ => [Poison()]) { Stacks = true, Start = EffectType.Abnormal_Poison_On, Loop = EffectType.Abnormal_Poison_Ing },
        [AbnormalType.Stun] = new(_ => Helpless()) { Loop = EffectType.Abnormal_Stun },
        [AbnormalType.Frozen] = new(_ => [.. Helpless(), new Abnormal_Function_PauseAnimation_Script()])
        {
            Start = EffectType.Abnormal_Frozen_On, Loop = EffectType.Abnormal_Frozen_Ing, Finish = EffectType.Abnormal_Frozen_Off,
        },

        [AbnormalType.Friendship] = Stats(),
        [AbnormalType.WhiteAngel_Mana] = Stats() with { Begin = EffectType.Nana_WhiteAngel_Mana },
        [AbnormalType.WhiteAngel_Heal] = Stats() with { Begin = EffectType.Nana_WhiteAngel_Heal },
        [AbnormalType.Hunter_MultiShot] = new(SpecialAttack),
        [AbnormalType.Hunter_RapidShot] = Stats(),
        [AbnormalType.BeHard_Basic] = Stats(),
        [AbnormalType.BeHard_Prepare] = new(_ => []),
        [AbnormalType.BeHard_Active] = Of<Abnormal_Function_ContinuousHeal_RelativeStat>() with { Begin = EffectType.Common_Heal },
        [AbnormalType.Horus_PowerUp] = Stats(),
        [AbnormalType.Anubis_CritPerUp] = Stats(),
        [AbnormalType.Anubis_Buff] = Stats() with { Loop = EffectType.Anubis_Buff },
        [AbnormalType.Sacrifice_Caller] = new(Sacrifice) { Loop = EffectType.Sacrifice_Ing },
        [AbnormalType.Sacrifice_Ally] = Of<Abnormal_Function_DamageShare_Script>() with { Stacks = true, Loop = EffectType.Sacrifice_Ing },
        [AbnormalType.Hathor_Psv_Def] = Stats(),
        [AbnormalType.Hathor_Psv_HealBonus] = Stats(),
        [AbnormalType.Meteus_Psv] = Stats(),
        [AbnormalType.Brunhild_Psv] = Of<Abnormal_Function_BloodSucking>(),
        [AbnormalType.SnowMan_Curse] = Of<Abnormal_Function_SnowMan>(),
    };

    /// <summary>
    /// The pools are listed from these keys, so a type without a row gets no pool.
    /// </summary>
    public static IEnumerable<AbnormalType> Types => Table.Keys;

    /// <summary>
    /// A type without a row throws a KeyNotFoundException, so callers should keep to Types.
    /// </summary>
    public static Node Build(AbnormalType type)
    {
        // The node must exist before the row's factory runs, because Thorns and Sacrifice add
        // their helper data to it while they create their functions.
        var (node, status) = (new Node(type.ToString()), Table[type]);
        node.Add(new Abnormal_Script
        {
            abnormalType = type,
            functionClassArr = Functions(node, status.Functions(node)),
            isConsiderIdenticalState = !status.Stacks,
            // A status has nothing to draw, and its timer must run on while a boss hides.
            isSetParentTargetChar = false,
            beginEffectClass = status.Begin,
            baseStartEffectClass = status.Start,
            baseActivatingEffectClass = status.Loop,
            baseFinishEffectClass = status.Finish,
        });
        return node;
    }

    /// <summary>Puts a status effect's functions on its template.</summary>
    internal static Abnormal_Function_Script[] Functions(Node node, params Abnormal_Function_Script[] functions) =>
        Array.ConvertAll(functions, node.AddChild("Function_Group").Add);

    /// <summary>
    /// The instance is created inside the lambda, at each Build. Created outside, one component
    /// would be shared by each template built from the row.
    /// </summary>
    private static Status Of<T>() where T : Abnormal_Function_Script, new() => new(_ => [new T()]);

    /// <summary>
    /// Carries no stat or amount, as these come from whoever applies the status; rows made from it
    /// differ only in stacking and effects.
    /// </summary>
    private static Status Stats() => Of<StatChanger>();

    private static Abnormal_Function_ContinuousDeal_Script Poison() =>
        new() { baseDealType = Abnormal_Function_ContinuousDeal_Script.ContinuousDealType.Poison };

    /// <summary>
    /// Shared by Stun and Frozen, so a function added here changes both. Frozen spreads this list
    /// into its own and adds the paused animation.
    /// </summary>
    private static Abnormal_Function_Script[] Helpless() =>
    [
        new Abnormal_Function_Unmovable_Script(), new Abnormal_Function_Unattackable_Script(),
        new Abnormal_Function_WorldBossPatternPause(),
    ];

    /// <summary>The shots of one special attack start from different points, so that each can be seen.</summary>
    private static Abnormal_Function_Script[] SpecialAttack(Node node) =>
    [
        new Abnormal_Function_ChangeAtkAni_Script(),
        new Abnormal_Function_DisperseProjectile_Script { disperseValue = .35f, startAngle = 10, nextAngle = 120 },
    ];

    /// <summary>
    /// When its bearer is hit, a probability check decides whether the poison and the stat change
    /// are set off, each with its own timer of 4 seconds. The chance is 0 in the template, so
    /// nothing is set off until a caller sets it.
    /// </summary>
    private static Abnormal_Function_WhenAttackedCall Thorns(Node node) => new()
    {
        activateConditionClassArr = [node.Add(new SkillData_ActivateCondition_Probability { probabilityValue = 0 })],
        functionClassArr =
        [
            node.Add(new SkillData_Function_Abnormal_Poison { finishConditionClass = Seconds(node, 4) }),
            node.Add(new SkillData_Function_Abnormal_StatChange_ConsiderIdenticalState { finishConditionClass = Seconds(node, 4) }),
        ],
    };

    /// <summary>
    /// The bearer passes a status on to its allies, and has functions of its own to resist and
    /// restore damage. The allies' part is the Sacrifice_Ally row, which shares damage.
    /// </summary>
    private static Abnormal_Function_Script[] Sacrifice(Node node) =>
    [
        new Abnormal_Function_CallAbnormal
        {
            // The bearer is left out, since it must not take the allies' share as well as its own.
            // The status that is passed on has no timer: its finish condition follows another
            // status.
            focusTargetClass = node.Add(new SkillData_FocusTarget_Character
            {
                targetAlly = TargetAlly.Ally, targetCondition = SkillData_FocusTarget_Character.TargetConditionType.All,
                isExcludeSelf = true,
            }),
            callAbnormalData = node.Add(new SkillData_Function_Abnormal_Sacrifice_Ally
            {
                finishConditionClass = node.Add(new SkillData_Funcition_Abnormal_FinishCondition_FollowOtherAbnormal()),
            }),
        },
        new Abnormal_Function_DamageResist(),
        new Abnormal_Function_DamageRestore { restoreEffectClass = EffectType.SpiritHeal },
    ];

    /// <summary>
    /// Adds a new timer at each call, so two effects with the same duration still do not share one.
    /// </summary>
    private static SkillData_Funcition_Abnormal_FinishCondition_Timer Seconds(Node node, float seconds) =>
        node.Add(new SkillData_Funcition_Abnormal_FinishCondition_Timer { durationTime = seconds });

    /// <summary>
    /// One row of the table. Functions gets the template node, so that it can hang helper data
    /// there, and returns the components that Build will place.
    /// </summary>
    private sealed record Status(Func<Node, Abnormal_Function_Script[]> Functions)
    {
        /// <summary>Whether a second application stands beside the first, instead of refreshing it.</summary>
        public bool Stacks { get; init; }

        /// <summary>
        /// The four moments go to separate fields of Abnormal_Script: Begin to beginEffectClass,
        /// Start to baseStartEffectClass, Loop to baseActivatingEffectClass and Finish to
        /// baseFinishEffectClass. One that is not set keeps the enum's zero value.
        /// </summary>
        public EffectType Begin { get; init; }
        public EffectType Start { get; init; }
        public EffectType Loop { get; init; }
        public EffectType Finish { get; init; }
    }
}
