namespace Driftward.Tests;

internal sealed partial class Bout
{
    /// <summary>How often a chance is put to the test.</summary>
    public const int Rolls = 1000;

    /// <summary>A measure is a name of its own, or a reading: its peak, or after a colon something else about it.</summary>
    public double Measure(string prompt, string measure) => measure.Split(':') switch
    {
        ["blow"] => OfAttack(After(prompt).Blows[0]),
        ["blows"] => After(prompt).Blows.Length,
        ["eachBlow"] => OfAttack(After(prompt).Blows.Average()),
        ["wholeBlow"] => OfAttack(After(prompt).Blows.Sum()),
        // Flames go by the attack at their kindling, which a passive may have raised since the cast.
        ["flames"] => 100.0 * After(prompt).Blows.Skip(1).Sum() / harm / self.Damage,
        ["poison"] => OfAttack(PoisonTotal(prompt)),
        ["poisonOfVictim"] => 100.0 * PoisonTotal(prompt) / harm / foe.Damage,
        ["drain"] => 100 * After(prompt).Read("self.heal") / OfAttack(Blows.Sum()),
        ["chained"] => Chained(),
        ["absorbed"] => Absorbed(),
        ["healed"] => After(prompt).startHealth.Count(start => start.Key.HealthPoint > start.Value),
        ["spiritHeal"] => After(prompt).Read("ally.heal") - Read("other.heal"),
        ["blocked" or "resisted"] => Spared(),
        ["returned"] => Returned(),
        ["shared"] => Shared(),
        ["recovered"] => Recovered(),
        ["unitHealth"] => UnitHealth(),
        ["snowball"] => Snowball(),
        ["snowHaste"] => 100 * (SnowManRest() / SnowManRest() - 1),
        ["sureCrits"] => SureCrits(),
        ["burstReach"] => 100 * (BurstReach() / new Bout(game, self.HeroType, level: 1).BurstReach() - 1),
        ["zoneFreezes"] => ZoneFreezes(),
        [var reading] => Peak(prompt, reading),
        [var reading, "for"] => Duration(prompt, reading),
        [var reading, "chance"] => prompt == "cast" && Who(reading) == foe ? ChancePerBlow(reading) : Chance(prompt, reading),
        [var reading, "every"] => PromptsBetween(prompt, reading),
        [var reading, "after"] => Beats(prompt, reading)[0].Seconds,
        [var reading, "period"] => Beats(prompt, reading)[1].Seconds,
        [var reading, "beat"] => Beats(prompt, reading)[1].Rise,
        [var reading, "perHero"] => Read(reading) / Arena.Heroes.Count,
        [var reading, "cap"] => Cap(reading),
        [var reading, "above"] => HealthSweep(reading).Min(at => at.Health),
        [var reading, "below"] => HealthSweep(reading).Max(at => at.Health),
        [var reading, "then"] => HealthSweep(reading).Max(at => at.Value),
        _ => throw new ArgumentException(measure),
    };

    private double OfAttack(double amount) => 100 * amount / harm / attack;

    private Bout After(string prompt)
    {
        Prompt(prompt);
        Settle();
        return this;
    }

    private float Peak(string prompt, string reading)
    {
        Bring(prompt, reading);
        var first = Read(reading);
        if (prompt == "cast" && reading.EndsWith("heal")) Settle();
        return Math.Max(first, Read(reading));
    }

    private double Duration(string prompt, string reading)
    {
        Bring(prompt, reading);
        // No later blow of the same skill may renew it.
        foe.SetCollderEnable_Func(false);
        return game.SecondsUntil(() => Read(reading) <= 0);
    }

    private int PoisonTotal(string prompt)
    {
        Duration(prompt, "foe.Poison");
        return hits.Where(hit => !hit.HasAttacker).Sum(hit => hit.Amount);
    }

    /// <summary>What a normal attack heals, as a part of what its target has lost.</summary>
    private double Absorbed()
    {
        while (self.HealthPoint <= startHealth[self])
        {
            Undo();
            hits.Clear();
            Swing(foe);
            game.Until(() => hits.Count > 0);
        }

        return 100.0 * (self.HealthPoint - startHealth[self]) / Blows[0];
    }

    /// <summary>1 when, at the best of luck, what a special attack hits brings another.</summary>
    private int Chained()
    {
        Rng.Seed(new FixedRoll(0));
        foe.Node.Position = self.GetPos_Func() + new Vector2(self.AttackRange - .1f, 0);
        Special();
        game.Until(() => self.GetCurrentAniState_Func() == AnimationType.Idle && Projectile_Script.ProjectileClassList.Count == 0);
        Rng.Seed(1);
        return self.IsAbnormalFunctionState_Func(AbnormalFunctionType.ChangeAtkAni) ? 1 : 0;
    }

    private double Chance(string prompt, string reading)
    {
        return Exact(100.0 / Rolls * Enumerable.Range(0, Rolls).Count(_ => HasCome()), HasCome);

        bool HasCome()
        {
            if (prompt == "cast") HurriedCast();
            else Prompt(prompt);
            var hasCome = Read(reading) > 0;
            Undo();
            Projectile_Script.DeactivateAll_Func();
            Zone_Script.DeactiveAll_Func();
            Effect_Script.DeactivateAll_Func();
            return hasCome;
        }
    }

    private double ChancePerBlow(string reading)
    {
        var count = 0;
        foe.Subscribe_OnDamagedValue_Func(_ => Count());
        while (hits.Count < Rolls) HasCome();
        return Exact(100.0 * count / hits.Count, HasCome);

        bool HasCome()
        {
            var before = count;
            HurriedCast();
            Count();
            return count > before;
        }

        void Count()
        {
            count += (int)Read(reading);
            Undo();
        }
    }

    /// <summary>
    /// The chance is the highest roll at which something comes. It is only given if that is also how often it came, as what is rolled for
    /// twice comes oftener.
    /// </summary>
    private static double Exact(double counted, Func<bool> hasCome)
    {
        var (least, most) = (0.0, 1.0);
        while (most - least > .002)
        {
            var roll = (least + most) / 2;
            Rng.Seed(new FixedRoll(roll));
            (least, most) = hasCome() ? (roll, most) : (least, roll);
        }

        Rng.Seed(1);
        var chance = 100 * least;
        return Math.Abs(counted - chance) <= 5 * Math.Sqrt(chance * (100 - chance) / Rolls) ? chance : counted;
    }

    /// <summary>For each enemy and each second of the zone.</summary>
    private double ZoneFreezes()
    {
        var crowd = Enumerable.Range(0, 24).Select(_ => Foe(-2, -1)).ToArray();
        var (count, seconds) = (0, 0.0);
        while (seconds * crowd.Length < Rolls) HasCome();
        return Exact(100 * count / (seconds * crowd.Length), HasCome);

        bool HasCome()
        {
            var before = count;
            Bring("cast", "zone");
            seconds += game.SecondsUntil(() =>
            {
                count += crowd.Count(monster => monster.IsAbnormalState_Func(AbnormalType.Frozen));
                Undo();
                foreach (var monster in crowd) monster.Node.Position = ally.GetPos_Func();
                return Read("zone") == 0;
            });
            return count > before;
        }
    }

    private int PromptsBetween(string prompt, string reading)
    {
        Bring(prompt, reading);
        Undo();
        return Bring(prompt, reading);
    }

    /// <summary>The first two rises of a reading, each with the time since what came before.</summary>
    private (double Seconds, float Rise)[] Beats(string prompt, string reading)
    {
        Prompt(prompt);
        var last = Read(reading);
        return [Next(), Next()];

        (double, float) Next()
        {
            var rise = 0f;
            var seconds = game.SecondsUntil(() =>
            {
                (rise, last) = (Read(reading) - last, Read(reading));
                return rise > 0;
            });
            return (seconds, rise);
        }
    }

    private float Cap(string reading)
    {
        for (var cast = 0; cast < 20; cast++) HurriedCast();
        return Read(reading);
    }

    /// <summary>The percentages of health at which a reading is raised.</summary>
    private IEnumerable<(float Health, float Value)> HealthSweep(string reading)
    {
        for (var health = 100f; health > 0; health -= .25f)
        {
            Arena.SetHealth(self, health / 100);
            if (Read(reading) > 0) yield return (health, Read(reading));
        }
    }

    /// <summary>Casts, and waits until what the skill leaves behind is at work.</summary>
    private void Brace()
    {
        Prompt("cast");
        game.Wait(1);
        hits.Clear();
    }

    private double Spared()
    {
        var plain = Strike(self).Self;
        SetGauges();
        Brace();
        return 100 * (1 - Strike(self).Self / plain);
    }

    /// <summary>What the attacker takes beyond what is blocked.</summary>
    private double Returned()
    {
        var blocked = Spared();
        return Blows.Sum() / harm / 10.0 - blocked;
    }

    private double Shared()
    {
        var plain = Strike(ally).Struck;
        Brace();
        var (left, taken) = Strike(ally);
        Assert.Equal(1, left / plain + taken / Strike(self).Self, .02);
        return 100 * (1 - left / plain);
    }

    private double Recovered()
    {
        // Her passive strengthens healing while she is low.
        Arena.SetHealth(self, 1);
        Brace();
        var (taken, health) = (Strike(ally).Self, self.HealthPoint);
        Settle();
        return 100 * (self.HealthPoint - health) / taken;
    }

    private double UnitHealth()
    {
        Brace();
        var unit = Unit!;
        unit.OnDamaged_Func(attack, foe, DamagePrintType.None, 0);
        return 100 / (1 - unit.HealthPointPer);
    }

    private int SureCrits()
    {
        Bring("cast", "self.CritPer");
        var count = 0;
        for (; self.CritPer >= 1 && count < 99; count++) Prompt("hit");
        return count;
    }

    private Abnormal_Summon_Script RaiseSnowMan()
    {
        var victim = Foe(-1, 2);
        Swing(victim);
        game.Until(() => victim.IsAbnormalState_Func(AbnormalType.SnowMan_Curse));
        victim.OnDeath_Func(null);
        self.AddTarget_Func(foe, true);
        return Abnormal_Script.AbnormalClassList.OfType<Abnormal_Summon_Script>().Last();
    }

    private double Snowball()
    {
        RaiseSnowMan();
        game.Until(() => hits.Count > 0);
        return OfAttack(Blows[0]);
    }

    /// <summary>Raises one more snow man, and gives its time from a throw until it winds up again.</summary>
    private double SnowManRest()
    {
        var (snowMan, hasThrown) = (RaiseSnowMan(), false);
        foreach (var unit in Passing.OfType<Abnormal_Summon_Script>())
            ((Abnormal_FinishCondition_Timer_Script)unit.FinishConditionClass!).ResetTime_Func(99);
        snowMan.GetAnimationState_Func()!.Emitted += _ => hasThrown = true;
        game.Until(() => hasThrown);
        return game.SecondsUntil(() => snowMan.GetCurrentAniType_Func() != AnimationType.Attack)
            + game.SecondsUntil(() => snowMan.GetCurrentAniType_Func() == AnimationType.Attack);
    }

    /// <summary>How far from the foe's chest the burst of a normal attack touches a body.</summary>
    private double BurstReach()
    {
        var (near, far, bystander) = (1f, 3f, Foe(3, 0));
        Drafts.StandStill();
        while (far - near > .02f)
        {
            var (distance, health) = ((near + far) / 2, bystander.HealthPoint);
            bystander.Node.Position = foe.GetPos_Func() + new Vector2(distance, 0);
            After("swing");
            (near, far) = bystander.HealthPoint < health ? (distance, far) : (near, distance);
        }

        return near - bystander.thisCol.Radius;
    }
}
