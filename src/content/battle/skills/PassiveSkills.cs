/*
 * Describes the heroes' passive skills as a trigger, an optional condition and the functions that
 * follow. Each method fills the draft it is given and returns it, and HeroSkills turns it into an
 * object of its own. First and Second carry the level rule for values, while a part that starts at
 * level 2 comes through From, a level check or a separate method. Lasting statuses, health
 * thresholds and special attack clips go through the private helpers at the end, which set the
 * triggers and most of the finish conditions.
 */
using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Content;

/// <summary>
/// The heroes' passive skills, a method for each of their objects. Level 3 strengthens what level 1 gave and level 4 what level 2 gave.
/// The skill descriptions read their numbers by class and position, so keep the order of parts.
/// </summary>
internal static class PassiveSkills
{
    /// <summary>
    /// MaidenBlow checks for this clip and SpecialAttackByChance starts it and waits for its end,
    /// so they must name the same one.
    /// </summary>
    private const AnimationType SpecialAttack = AnimationType.Hero_PassiveSkill_1;

    /// <summary>
    /// A change in the number of heroes both ends the status and triggers it anew, so the bonus is
    /// worked out again for the new number. The start of the stage covers the first time. Damage
    /// goes from .04 to .07 at level 3, DefencePoint from .08 at level 2 to .15 at level 4.
    /// </summary>
    public static SkillDraft Friendship(SkillDraft s) => s.When(s.StageStarts(), s.Part(new SkillData_BeginCondition_ChangeHeroNum()))
        .On(s.Self(), [s.Part(new SkillData_Function_Abnormal_StatChange
        {
            baseStatDataArr =
            [
                new StatData(CharStatType.Damage, First(s, .04f, .07f)),
                .. s.From(2, () => new StatData(CharStatType.DefencePoint, Second(s, .08f, .15f))),
            ],
            bonusClass = s.Part(new SkillData_F_A_SC_Bonus_HeroNum()), isActivateIcon = false, isActivateTxt = false,
            finishConditionClass = s.Part(new SkillData_Funcition_Abnormal_FinishCondition_ChangeHeroNum()),
        })]);

    /// <summary>
    /// Holds at .6 health or more. AngelHealing takes over below the same .6, so change both
    /// numbers together or the two will overlap or leave a gap.
    /// </summary>
    public static SkillDraft AngelMana(SkillDraft s) =>
        WhileHp(s, CompareType.EqualOrOver, .6f, new SkillData_Function_Abnormal_WhiteAngel_Mana { manaBonus = First(s, .2f, .35f) });

    /// <summary>
    /// At exactly .6 this one is off and AngelMana is on. It exists from level 2, with .3, and .6
    /// at level 4.
    /// </summary>
    public static SkillDraft AngelHealing(SkillDraft s) =>
        WhileHp(s, CompareType.Under, .6f, new SkillData_Function_Abnormal_WhiteAngel_Heal { healBonus = Second(s, .3f, .6f) });

    /// <summary>
    /// Gives its own status type in place of the helper's default, with a chance of .15, or .28
    /// from level 3.
    /// </summary>
    public static SkillDraft ExtraArrow(SkillDraft s) => SpecialAttackByChance(s, First(s, .15f, .28f), AbnormalType.Hunter_MultiShot);

    /// <summary>
    /// Level 4 improves both the speed, from .3 to .5, and the time, from 3 to 4 seconds.
    /// </summary>
    public static SkillDraft RapidShot(SkillDraft s) => s.When(s.SkillHits())
        .On(s.Self(), [s.Part(new SkillData_Function_Abnormal_Hunter_RapidShot
        {
            atkSpeed = Second(s, .3f, .5f), finishConditionClass = s.Seconds(Second(s, 3, 4)),
        })]);

    /// <summary>
    /// A kill gives 15 mana, or 25 from level 3. From level 2 the same trigger also heals the hero,
    /// so no second passive object is needed.
    /// </summary>
    public static SkillDraft ManaDrain(SkillDraft s) => s.When(s.Part(new SkillData_BeginCondition_OnKill())).On(s.Self(),
    [
        s.Part(new SkillData_Function_ManaHeal { manaHealValue = First(s, 15, 25), isDontLookAt = true }),
        .. s.From(2, () => s.Part(new SkillData_Function_Heal
        {
            healValuePer = Second(s, .4f, .8f), effectClass = EffectType.Common_Heal, isDontLookAt = true,
        })),
    ]);

    /// <summary>
    /// Keeps the helper's default status type. The chance is .1, and .18 from level 3.
    /// </summary>
    public static SkillDraft TripleThrow(SkillDraft s) => SpecialAttackByChance(s, First(s, .1f, .18f));

    /// <summary>
    /// The status goes on the target of the blow and not on the hero. The chance is .08 for 1
    /// second, and .14 for 1.5 seconds at level 4.
    /// </summary>
    public static SkillDraft Frostbite(SkillDraft s) => s.When(s.AttackLands()).If(s.Chance(Second(s, .08f, .14f)))
        .On(s.Target(), [s.Part(new SkillData_Function_Abnormal_Frozen { finishConditionClass = s.Seconds(Second(s, 1, 1.5f)) })]);

    /// <summary>
    /// DefencePoint rises by .3 for the whole stage, or by .6 from level 3.
    /// </summary>
    public static SkillDraft StandFirm(SkillDraft s) => Always(s, s.Change(CharStatType.DefencePoint, First(s, .3f, .6f), s.Forever()));

    /// <summary>Every hit ends the recovery and starts the wait for it over.</summary>
    public static SkillDraft CatchBreath(SkillDraft s) => s.When(s.Part(new SkillData_BeginCondition_OnDamaged()))
        .On(s.Self(), [s.Part(new SkillData_Function_Abnormal_BeHard_Prepare
        {
            finishConditionClass = s.Seconds(3),
            afterAbnormalClass = s.Part(new SkillData_Function_Abnormal_BeHard_Active
            {
                healInterval = Second(s, 2, 1.5f), healPer = Second(s, .03f, .04f),
                finishConditionClass = s.Part(new SkillData_Funcition_Abnormal_FinishCondition_OnDamaged()),
            }),
        })]);

    /// <summary>
    /// Level 3 changes the projectile itself from the small explosion to the large one, so the
    /// numbers are not in this method.
    /// </summary>
    public static SkillDraft BurstingEmbers(SkillDraft s) =>
        AlwaysThrows(s, First(s, ProjectileType.Horus_SmallExplosion, ProjectileType.Horus_LargeExplosion));

    /// <summary>
    /// The timer triggers it and the condition lets it through at intervals of 10. The boost lasts
    /// 5 seconds, so it has run out before the next one is due.
    /// </summary>
    public static SkillDraft Flare(SkillDraft s) => s.When(s.Part(new SkillData_BeginCondition_OnTimer()))
        .If(s.Part(new SkillData_ActivateCondition_OnTimeInterval { interval = 10 }))
        .On(s.Self(), [s.Change(CharStatType.Damage, Second(s, .3f, .55f), s.Seconds(5))]);

    /// <summary>
    /// Every fifth landed attack, or every third from level 3, gives a CritPer of 1 that is used up
    /// by a single hit.
    /// </summary>
    public static SkillDraft WeakSpot(SkillDraft s) =>
        s.When(s.AttackLands(every: First(s, 5, 3))).On(s.Self(), [Quiet(s.Change(CharStatType.CritPer, 1, s.ForHits(1)))]);

    public static SkillDraft DeepCuts(SkillDraft s) => Always(s, s.Change(CharStatType.CritDmg, Second(s, .2f, .4f), s.Forever()));

    /// <summary>
    /// Health limit and defence both rise at level 3, from .5 to .6 and from .6 to 1.
    /// </summary>
    public static SkillDraft BronzeArmor(SkillDraft s) =>
        WhileHp(s, CompareType.Under, First(s, .5f, .6f), new SkillData_Function_Abnormal_Hathor_Psv_Def
        {
            defenceValue = First(s, .6f, 1),
        });

    /// <summary>
    /// The limit here rises at level 4, one level after that of BronzeArmor. At .55 health, level 3
    /// therefore has the armour but not this bonus, and level 4 has both.
    /// </summary>
    public static SkillDraft BronzeMending(SkillDraft s) =>
        WhileHp(s, CompareType.Under, Second(s, .5f, .6f), new SkillData_Function_Abnormal_Hathor_Psv_HealBonus
        {
            healBonus = Second(s, .3f, .5f),
        });

    /// <summary>
    /// The status is counted in hits, not seconds: 2, or 3 from level 3. The Damage part joins the
    /// same status at level 2, so both run out together.
    /// </summary>
    public static SkillDraft DragonBlood(SkillDraft s) => s.When(s.SkillHits())
        .On(s.Self(), [s.Part(new SkillData_Function_Abnormal_StatChange
        {
            baseStatDataArr =
                [new StatData(CharStatType.CritPer, 1), .. s.From(2, () => new StatData(CharStatType.Damage, Second(s, .2f, .4f)))],
            finishConditionClass = s.ForHits(First(s, 2, 3)),
        })]);

    /// <summary>
    /// The poison follows the level 1 and 3 rule, from .25 to .4 and from 1 to 1.6 damage. The
    /// Damage change follows the level 2 and 4 rule and is negative, going from -.1 to -.2.
    /// </summary>
    public static SkillDraft ThornArmor(SkillDraft s) => Always(s, s.Part(new SkillData_Function_Abnormal_PoisonArmor
    {
        poisonData = new() { poisoningPer = First(s, .25f, .4f), durationTime = 4, damagePer = First(s, 1, 1.6f) },
        statDataArr = s.From(2, () => new StatData(CharStatType.Damage, Second(s, -.1f, -.2f))), finishConditionClass = s.Forever(),
    }));

    /// <summary>
    /// Every fifth landed attack shields the most wounded hero, and from level 2 also raises
    /// Damage.
    /// </summary>
    public static SkillDraft HarvestBlessing(SkillDraft s)
    {
        // Shared by the shield and the Damage boost so that they last equally long, though the
        // boost's strength grows at another level.
        var seconds = First(s, 5, 6);
        // The draft keeps the trigger and the shield, so the returned value can be dropped and the
        // next step added to s.
        s.When(s.AttackLands(every: 5)).On(s.MostWounded(), [s.Part(new SkillData_Function_Abnormal_ProtectShield
        {
            shieldValuePerByDamage = First(s, 1.5f, 2.5f), finishConditionClass = s.Seconds(seconds),
            targetOnEff = s.Level < 2 ? EffectType.Frigg_Psv_1 : EffectType.Frigg_Psv_2,
        })]);
        // At level 2 the boost is .15 for 5 seconds, at level 3 .15 for 6, and at level 4 .3 for
        // 6.
        return s.Level < 2 ? s : s.On(s.MostWounded(), [s.Change(CharStatType.Damage, Second(s, .15f, .3f), s.Seconds(seconds))]);
    }

    /// <summary>
    /// Gives 50 mana with a chance of .3. From level 3 isChargeMax is set as well and the chance is
    /// .35.
    /// </summary>
    public static SkillDraft Stargazer(SkillDraft s) => s.When(s.SkillHits()).If(s.Chance(First(s, .3f, .35f)))
        .On(s.Self(), [s.Part(new SkillData_Function_ManaHeal { manaHealValue = 50, isChargeMax = s.Level >= 3, isDontLookAt = true })]);

    /// <summary>
    /// Each gain is small and has a limit: .05 reaches .25 after five steps, and at level 4 .08
    /// reaches .48 after six. Keep the limit a multiple of the step when changing either.
    /// </summary>
    public static SkillDraft RisingStar(SkillDraft s) => s.When(s.SkillHits())
        .On(s.Self(), [s.Part(new SkillData_Function_Abnormal_Meteus_Psv
        {
            increaseDmgPer = Second(s, .05f, .08f), totalIncreaseDmgPer = Second(s, .25f, .48f), finishConditionClass = s.Forever(),
        })]);

    /// <summary>The curse's numbers are on the four snowballs.</summary>
    public static SkillDraft SnowManCurse(SkillDraft s) => AlwaysThrows(s, s.ByLevel(
        ProjectileType.SnowBall_Abnormal_1, ProjectileType.SnowBall_Abnormal_2,
        ProjectileType.SnowBall_Abnormal_3, ProjectileType.SnowBall_Abnormal_4));

    /// <summary>What the blow that <see cref="MaidenWindUp"/> prepares does when it lands.</summary>
    public static SkillDraft MaidenBlow(SkillDraft s) => s.When(s.AttackLands())
        .If(s.Part(new SkillData_ActivateCondition_CheckCurrentAni { aniType = SpecialAttack }))
        .On(s.Target(),
        [
            s.Part(new SkillData_Function_Deal { wayClass = s.AtOnce(), dealValueByAttackDamage = .5f }), s.Stun(First(s, 1, 1.5f)),
        ]);

    /// <summary>
    /// Starts the clip that MaidenBlow looks for, so the two belong together in the hero's row. The
    /// chance is .15, and .25 from level 3.
    /// </summary>
    public static SkillDraft MaidenWindUp(SkillDraft s) => SpecialAttackByChance(s, First(s, .15f, .25f));

    /// <summary>
    /// Lasts through the stage, with a probability of .3 and a share of .5, raised at level 4 to .4
    /// and .8.
    /// </summary>
    public static SkillDraft MaidenThirst(SkillDraft s) => Always(s, s.Part(new SkillData_Function_Abnormal_Brunhild_Psv
    {
        probability = Second(s, .3f, .4f), absorbPerValue = Second(s, .5f, .8f), finishConditionClass = s.Forever(),
    }));

    /// <summary>
    /// Heal and defence stand in one list and so go to the same chosen hero. The heal grows from
    /// 1.2 to 2 at level 3, the defence from .3 to .6 at level 4.
    /// </summary>
    public static SkillDraft WatchfulEye(SkillDraft s) => s.When(s.AttackLands(every: 4)).On(s.MostWounded(),
    [
        s.Part(new SkillData_Function_Heal
        {
            healValuePer = First(s, 1.2f, 2), effectClass = EffectType.Heimdall_Psv, isDontLookAt = true,
        }),
        .. s.From(2, () => s.Change(CharStatType.DefencePoint, Second(s, .3f, .6f), s.Seconds(4))),
    ]);

    /// <summary>A value that level 1 brings and level 3 raises.</summary>
    private static T First<T>(SkillDraft s, T value, T raised) => s.Level < 3 ? value : raised;

    /// <summary>A value that level 2 brings and level 4 raises.</summary>
    private static T Second<T>(SkillDraft s, T value, T raised) => s.Level < 4 ? value : raised;

    /// <summary>
    /// Changes the given status and returns the same object, so that it can be used in the middle
    /// of an expression.
    /// </summary>
    private static SkillData_Function_Abnormal Quiet(SkillData_Function_Abnormal status)
    {
        status.isActivateTxt = false;
        return status;
    }

    /// <summary>
    /// Puts a status on the hero when the stage starts. The caller sets the finish condition, which
    /// is Forever in each use here.
    /// </summary>
    private static SkillDraft Always(SkillDraft s, SkillData_Function_Abnormal status) =>
        s.When(s.StageStarts()).On(s.Self(), [Quiet(status)]);

    /// <summary>
    /// For passives that swap the hero's projectile for the whole stage; the level's choice is made
    /// by the caller.
    /// </summary>
    private static SkillDraft AlwaysThrows(SkillDraft s, ProjectileType projectile) =>
        Always(s, s.Part(new SkillData_Function_Abnormal_ChangeProjectile
        {
            projectileType = projectile, finishConditionClass = s.Forever(),
        }));

    /// <summary>
    /// Keeps a status on while the hero's health is on the given side of a limit. Callers leave
    /// finishConditionClass unset, as it is filled in here.
    /// </summary>
    private static SkillDraft WhileHp(SkillDraft s, CompareType compare, float share, SkillData_Function_Abnormal status)
    {
        // Made first because it serves twice, as the condition to begin and as the base of the
        // condition to end.
        var holds = s.Part(new SkillData_ActivateCondition_HpCondition
        {
            valueConditionData = new() { compareType = compare, percentValue = share },
        });
        // The end is defined as the opposite of holds, so the two cannot drift apart. For
        // AngelMana, which begins at .6 or more, it ends below .6.
        status.finishConditionClass = s.Part(new SkillData_Funcition_Abnormal_FinishCondition_HpCondition
        {
            valueConditionData = new() { oppositeIValueConditionData = holds },
        });
        // The start of the stage covers a hero whose health already fits, and later changes in
        // health bring the status back after it has ended.
        return s.When(s.StageStarts(), s.HpChanges()).If(holds).On(s.Self(), [s.Part(status)]);
    }

    /// <summary>A landed attack may turn the next into the hero's special clip, whose hit events each make a normal hit.</summary>
    private static SkillDraft SpecialAttackByChance(SkillDraft s, float chance, AbnormalType status = AbnormalType.Common_ChangeAtkAni) => s
        .When(s.AttackLands()).If(s.Chance(chance))
        .On(s.Self(), [s.Part(new SkillData_Function_Abnormal_ChangeAtkAni
        {
            aniType = SpecialAttack, abnormalType = status, isActivateIcon = false,
            finishConditionClass = s.Part(new SkillData_Funcition_Abnormal_FinishCondition_AniDone { checkDoneAniType = SpecialAttack }),
        })]);
}
