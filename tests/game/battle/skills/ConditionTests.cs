/*
 * Checks both halves of skill triggering: begin conditions, which call back when something
 * happens, and activate conditions, which answer yes or no when asked. The first test plays one
 * list of named events to a set of begin conditions and compares the names each has heard. The
 * second changes the scene step by step and asks a condition after every step. Order matters in
 * both, since a step acts on what the earlier ones left behind.
 */
using static Driftward.Game.FieldSystem_Manager;
using static Driftward.Tests.Drafts;
using static Driftward.Tests.Sparring;
using AttackType = Driftward.Game.SkillData_BeginCondition_OnAttack.AttackType;
using KillWay = Driftward.Game.SkillData_BeginCondition_OnKill.KillWay;

namespace Driftward.Tests;

/// <summary>When a skill or a perk tries to fire, and whether it may.</summary>
public sealed class ConditionTests
{
    [Fact]
    public void EachBeginConditionReportsItsOwnEventsAndStartsAfreshInTheNextLife() => Spar(
        [HeroType.Red, HeroType.Nana, HeroType.Robin, HeroType.Kiba], game =>
    {
        // The corpse is dead beforehand, so a normal hit on it counts as a kill. It counts as a
        // successful attack too, hence "hit hit kill".
        var (monster, corpse) = (Dummy(1).Padded(), Dummy(3));
        corpse.OnDeath_Func(null);
        (string Name, Action Happen)[] events =
        [
            ("swing", () => Assert.True(Hero.attackClass.TryAttack_Func(monster))),
            ("hit", () => Hero.NormalHitTheTarget_Func(monster, 1)),
            ("hit", () => Hero.NormalHitTheTarget_Func(monster, 1)),
            ("kill", () => Hero.NormalHitTheTarget_Func(corpse, 1)),
            ("skillKill", Hero.Notify_KillBySkill_Func),
            ("hurt", () => Hero.OnDamaged_Func(20, null)),
            ("heal", () => Hero.OnHeal_Func(5, false)),
            ("stage", () => Voyage.Router.Notify_StageEvent_Func(StageEvent.Enter)),
            ("enter", () => Voyage.Router.Notify_FieldEvent_Func(FieldEvent.Enter)),
            ("exit", () => Voyage.Router.Notify_FieldEvent_Func(FieldEvent.Exit)),
            ("loss", () => Mate.OnDeath_Func(null)),
        ];
        (SkillData_BeginCondition Condition, string Reports)[] cases =
        [
            (new SkillData_BeginCondition_OnAttack { attackType = AttackType.AttackBegin }, "swing"),
            (new SkillData_BeginCondition_OnAttack { attackType = AttackType.AttackSuccess }, "hit hit kill"),
            (new SkillData_BeginCondition_OnAttack { attackType = AttackType.AttackSuccess, baseCount = 2 }, "hit"),
            (new SkillData_BeginCondition_OnKill(), "kill skillKill"),
            (new SkillData_BeginCondition_OnKill { killWay = KillWay.Normal }, "kill"),
            (new SkillData_BeginCondition_OnKill { killWay = KillWay.Skill }, "skillKill"),
            (new SkillData_BeginCondition_OnDamaged(), "hurt"),
            (new SkillData_BeginCondition_ChangeHP(), "hurt heal"),
            (new SkillData_BeginCondition_EnterStage(), "stage"),
            (new SkillData_BeginCondition_OnFieldEvent { fieldEvent = FieldEvent.Enter }, "enter"),
            (new SkillData_BeginCondition_ChangeHeroNum(), "loss"),
            (new SkillData_BeginCondition_OnSkill(), ""),
        ];

        // The silent middle round shows that Deactivate_Func cuts the earlier subscription. The
        // last shows that counts restart: with baseCount 2, three hits in round one leave one
        // over, and if it were kept, round three would report "hit kill" instead of "hit".
        foreach (var isListening in (bool[])[true, false, true])
        {
            // The callbacks record whatever now holds when they run, so a condition that reports
            // while being bound writes "binding" and fails the comparison.
            var (now, heard) = ("binding", Array.ConvertAll(cases, _ => new List<string>()));
            foreach (var (index, (condition, _)) in cases.Index())
            {
                condition.Init_Func(() => heard[index].Add(now));
                if (isListening) condition.Subscribe_Func(Hero);
                else condition.Deactivate_Func();
            }

            foreach (var (name, happen) in events)
            {
                now = name;
                happen();
            }

            // Silence is checked as well: OnSkill expects an empty string, so not even skillKill
            // may reach it.
            Assert.Equal(cases.Select(each => isListening ? each.Reports : ""), heard.Select(names => string.Join(' ', names)));
        }
    }, PinRoundNumbers);

    [Fact]
    public void EachActivateConditionHoldsUpToItsBoundary() => SparInTwos(game =>
    {
        var (s, near, far) = (Draft(), Dummy(0), Dummy(3));
        // Subscribes once and then plays the scenes in order, so a condition keeps its state from
        // one scene to the next within a call. The condition stands in both tuples to name itself
        // in a failure.
        static void Check(SkillData_ActivateCondition condition, params (Action Change, bool Holds)[] scenes)
        {
            condition.Subscribe_Func(Hero);
            Assert.All(scenes, scene =>
            {
                scene.Change();
                Assert.Equal((condition, scene.Holds), (condition, condition.CheckCondition_Func()));
            });
        }

        // Distances are counted from Hero, who stands at -2: Away(2.5f) puts near at .5.
        Action Away(float distance) => () => near.Node.Position = Spot(distance - 2, 0);
        static Action Health(Hero_Script hero, int points) => () => hero.SetHealthPoint_Func(points);
        static Action Timer(float secondsLeft) => () => Voyage.Stage.SetTimer_Func(secondsLeft);
        static SkillData_ActivateCondition Half(CompareType compare) =>
            new SkillData_ActivateCondition_HpCondition { valueConditionData = new() { compareType = compare, percentValue = .5f } };

        // The order of these checks carries the target along. Without one, InRange and the
        // Targeted condition that doesn't search say no; HasTarget then finds near, and the range
        // checks measure to it. The deaths come last: with near gone far still serves, and with
        // both gone nothing does.
        Hero.SetOrder_OrderCancel_Func();
        Check(s.InRange(), (Hero.ClearTarget_Func, false));
        Check(new SkillData_ActivateCondition_Targeted { isSearchingWhenTargetedNobody = false }, (Hero.ClearTarget_Func, false));
        Check(s.HasTarget(), (Hero.ClearTarget_Func, true));
        Assert.Same(near, Hero.Target());
        Check(s.InRange(), (Away(2.5f), true), (Away(2.6f), false));
        Check(s.Within(4), (Away(4), true), (Away(4.1f), false));
        Check(s.EnemyWithin(3), (Away(3), true), (Away(3.1f), false));
        Check(s.HasTarget(), (() => near.OnDeath_Func(null), true), (() => far.OnDeath_Func(null), false));

        // Full health is 1000, so a single point marks each boundary. Mate is healed again before
        // Hero is hurt, so the third scene rests on Hero alone. At exactly half, Under says no and
        // EqualOrOver says yes.
        Check(s.SomebodyHurt(), (Health(Mate, 999), true), (Health(Mate, 1000), false), (Health(Hero, 999), true));
        Check(Half(CompareType.Under), (Health(Hero, 500), false), (Health(Hero, 499), true));
        Check(Half(CompareType.EqualOrOver), (Health(Hero, 499), false), (Health(Hero, 500), true));
        Check(new SkillData_ActivateCondition_CheckCurrentAni { aniType = AnimationType.Damaged },
            (() => Hero.PlayAni_Func(AnimationType.Move), false), (() => Hero.PlayAni_Func(AnimationType.Damaged), true));

        // The timer counts down, and an interval runs from the last yes, not along a fixed grid:
        // after 94 the next is due at 89, so 89.1 still says no. Subscribing again starts afresh,
        // or the jump from 89 to 60 would say yes at once.
        var beat = new SkillData_ActivateCondition_OnTimeInterval { interval = 5 };
        Check(beat, (Timer(100), false), (Timer(95.1f), false), (Timer(94), true), (Timer(89.1f), false), (Timer(89), true));
        Check(beat, (Timer(60), false), (Timer(55), true));

        // Stands last because it kills Mate, whom the health checks above need alive.
        Check(new SkillData_ActivateCondition_CheckOtherHeroAlive(), (() => { }, true), (() => Mate.OnDeath_Func(null), false));
    });
}
