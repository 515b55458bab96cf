/*
 * Assembles skills from single parts, binds them to the sparring hero and activates them by hand.
 * A draft creates the parts, Bind turns it into a usable skill, and the assertions read the effect
 * from health, damage and statuses. The last test skips the skill and asks a location part for its
 * points directly. Order matters throughout, since dummies added or health changed midway are what
 * separates one expectation from the next.
 */
using static Driftward.Tests.Drafts;
using static Driftward.Tests.Sparring;
using Place = Driftward.Game.SkillData_FocusTarget_Location.TargetConditionType;
using Ranking = Driftward.Game.SkillData_FocusTarget_Character.TargetConditionType;
using Timing = Driftward.Game.SkillData_Function_DealAfter_BloodSucking.ActivateTiming;

namespace Driftward.Tests;

/// <summary>The kinds of skill part that no hero uses at present.</summary>
public sealed class SparePartTests
{
    [Fact]
    public void ASkillWaitsForItsCrowdAndDrinksOnceForAllWhomItStrikes() => Spar(game =>
    {
        var s = Draft();
        // The same part serves as the condition's count and as the target of the blow, so those
        // counted are those struck.
        var crowd = (SkillData_FocusTarget_Character)s.Pick(TargetAlly.Enemy, Ranking.All);
        var drink = s.Part(new SkillData_Function_DealAfter_BloodSucking { activateTiming = Timing.AfterActivate });
        var skill = Bind(s
            .If(s.Part(new SkillData_ActivateCondition_FocusTargetHave { skillData_FocusTarget_Character = crowd, targetNum = 2 }))
            .On(s.Part(new SkillData_FocusTarget_Zone()), [s.Stun(9)])
            .On(crowd, [s.Part(new SkillData_Function_Deal { wayClass = s.AtOnce(), dealAfterFunctionClassArr = [drink] })]));
        // Starting from 1 leaves room for the whole drink below maximum health.
        Hero.SetHealthPoint_Func(1);
        var healths = new List<int>();
        Hero.Subscribe_HpChanged_Func((health, _) => healths.Add(health));

        Dummy(1).Padded();
        // One enemy is short of the required two, so activation must fail; the second dummy makes
        // it succeed.
        Assert.False(skill.TryActivate_Func(isCallManual: true));
        Dummy(3).Padded();
        Assert.True(skill.TryActivate_Func(isCallManual: true));

        // A single entry proves a single drink for both victims. With a damage of 10 the list must
        // be 21 alone, whereas a drink per victim would give 11 and then 21.
        Assert.Equal([1 + 2 * Hero.Damage], healths);
        // The zone part must pick no character, so its stun reaches nobody.
        Assert.DoesNotContain(Character_Script.CharClassList, character => character.IsAbnormalState_Func(AbnormalType.Stun));
    });

    [Fact]
    public void AFuryThatGrowsWithLostHealthEndsAtTheNextChangeAndHandsOverToAnotherStatus() => Spar(game =>
    {
        var s = Draft();
        // The change of 1 means the full damage again, scaled by the share of health lost. At full
        // health it adds nothing; at a quarter it adds .75, so 100 becomes 175.
        var fury = s.Change(CharStatType.Damage, 1, s.Part(new SkillData_Funcition_Abnormal_FinishCondition_HpChanged()));
        fury.bonusClass = s.Part(new SkillData_F_A_SC_Bonus_RemainHp());
        fury.afterAbnormalClass = s.Part(new SkillData_Function_Abnormal_CallAfter
        {
            afterCallAbnormalClass = AbnormalType.Common_NonAttackable,
            finishConditionClass = s.Part(new SkillData_Funcition_Abnormal_FinishCondition_OnSkill()),
        });
        var (skill, plain) = (Bind(s.On(s.Self(), [fury])), Hero.Damage);

        skill.TryActivate_Func(isCallManual: true);
        Assert.Equal(plain, Hero.Damage);

        Arena.SetHealth(Hero, .25f);
        skill.TryActivate_Func(isCallManual: true);
        Assert.Equal(plain * 1.75, Hero.Damage, 1.0);

        // One point of healing is enough of a health change to end the fury. Damage returns to its
        // plain value and the follow-up status begins in the same call.
        Hero.OnHeal_Func(1, isCritical: false);
        Assert.Equal((plain, true), (Hero.Damage, Hero.IsAbnormalState_Func(AbnormalType.Common_NonAttackable)));

        // The follow-up status carries a finish condition tied to skill use, so a second skill is
        // activated to end it.
        var gesture = Draft();
        Bind(gesture.Invokes().On(gesture.Self(), [gesture.Part(new SkillData_Function_Cure())])).TryActivate_Func(isCallManual: true);
        game.Until(() => !Hero.IsAbnormalState_Func(AbnormalType.Common_NonAttackable), 1);
    });

    [Fact]
    public void LocationsAreTheCasterItsEnemiesOrElseSomewhereOnTheField() => Spar(game =>
    {
        static Vector2[] Points(Place place) =>
            new SkillData_FocusTarget_Location_Character { targetCondition = place, randomChar_targetNum = 3 }.GetTargetPosArr_Func(Hero);
        static Vector2 Chest(Character_Script character) => character.GetBonePos_Func(BoneType.Hitted);

        Assert.Equal([Chest(Hero)], Points(Place.Self));
        // Runs before any dummy exists: without enemies, RandomChar must fall back to one valid
        // point on the field, just as RandomPos gives.
        Assert.All([Place.RandomPos, Place.RandomChar], place =>
            Assert.True(Voyage.Router.GetNavMapClass_Func().CheckPointIsValid_Func(Assert.Single(Points(place)))));
        // The expected list is evaluated first, which creates the dummies before Points looks for
        // them. Three targets are requested but only two exist, so each must appear once. Sorting
        // by X removes the random order.
        Assert.Equal([Chest(Dummy(1)), Chest(Dummy(3))], Points(Place.RandomChar).OrderBy(point => point.X));
    });
}
