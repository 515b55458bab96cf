using static Driftward.Game.HeroType;

namespace Driftward.Tests;

/// <summary>
/// A still fight in which one number of a description is measured: the hero ("self"), a badly wounded "ally", a less wounded "other"
/// and a "foe". He has the hero's own element and no armor, or else armor and the element that the hero's beats. Amounts are percentages,
/// those of damage without what armor and element make of it. Times are seconds of game time.
/// </summary>
internal sealed partial class Bout
{
    private readonly GameDriver game;
    private readonly Hero_Script self, ally, other;
    private readonly Monster_Script foe;
    private readonly int attack;
    private readonly bool isArmored;

    /// <summary>What the foe loses to a plain blow, as a share of its damage.</summary>
    private readonly float harm;

    private readonly Dictionary<(Character_Script, CharStatType), float> plainStats = [];
    private readonly Dictionary<Character_Script, int> startHealth = [];
    private readonly List<(bool HasAttacker, int Amount)> hits = [];

    public Bout(GameDriver game, HeroType type, int level, bool isArmored = false)
    {
        (this.game, this.isArmored) = (game, isArmored);
        var arena = new Arena(game);
        // Three elements, so that no party buff blurs the picture.
        var mates = Array.FindAll([Red, Thebe, Nana], mate => arena.Owned(mate).GetElementalType != arena.Owned(type).GetElementalType);
        arena.Owned(type).heroGrade = arena.Owned(mates[0]).heroGrade = HeroGrade.Myth;
        arena.Owned(mates[1]).heroGrade = HeroGrade.Normal;

        // A field is entered just before the stage's first perks and passives take hold.
        void NoteHeroes(FieldSystem_Manager.FieldEvent _) => Arena.Heroes.ForEach(NotePlainStats);
        Voyage.Router.Subscribe_FieldEvent_Func(NoteHeroes);
        arena.Enter(level, [type, .. mates]);
        Voyage.Router.Unsubscribe_FieldEvent_Func(NoteHeroes);
        Voyage.Stage.SetTimerOn_Func(false);

        (self, ally, other) = (Arena.Pin(Arena.Heroes[0], -1, 0), Arena.Pin(Arena.Heroes[1], -2, -1), Arena.Pin(Arena.Heroes[2], -3, 0));
        attack = self.Damage;
        foe = Foe(.3f, 0);
        var hasAttacker = false;
        foe.Subscribe_OnDamagedAttacker_Func(attacker => hasAttacker = attacker is not null);
        foe.Subscribe_OnDamagedValue_Func(amount => hits.Add((hasAttacker, amount)));
        foe.OnDamaged_Func(attack, self, DamagePrintType.None, 0);
        harm = (float)hits[0].Amount / attack;
        hits.Clear();
        self.AddTarget_Func(foe, true);
        ally.Change(CharStatType.HpMax, 5000, seconds: 0);
        other.Change(CharStatType.HpMax, 5000, seconds: 0);
        SetGauges();
    }

    private static Abnormal_Summon_Script? Unit =>
        Abnormal_Script.AbnormalClassList.OfType<Abnormal_Summon_Script>().FirstOrDefault(unit => unit.IsAlive_Func());

    /// <summary>The statuses and units that end by themselves.</summary>
    private static IEnumerable<Abnormal_Script> Passing => Abnormal_Script.AbnormalClassList.Where(status =>
        status is Abnormal_Summon_Script
        || status.FinishConditionClass is Abnormal_FinishCondition_Timer_Script { BaseTime: > 0 });

    private int[] Blows => [.. hits.Where(hit => hit.HasAttacker).Select(hit => hit.Amount)];

    /// <summary>What sets a skill or a perk off.</summary>
    private void Prompt(string prompt)
    {
        switch (prompt)
        {
            case "cast": Assert.True(Arena.Cast(self)); break;
            case "kill": Foe(.3f, .5f).SetHealthPoint_Func(1); goto case "cast";
            case "attack": Assert.True(self.attackClass.TryAttack_Func(foe)); break;
            case "hit": self.NormalHitTheTarget_Func(foe, attack); break;
            case "swing": Swing(foe); break;
            case "special": Special(); break;
            case "curse": RaiseSnowMan(); break;
            case "struck": Strike(self, damage: 20); break;
            case "wounded": self.OnDamaged_Func(self.HealthPoint * 5 / 6, null, DamagePrintType.NormalHit); break;
            case "field": Voyage.Router.Notify_FieldEvent_Func(FieldSystem_Manager.FieldEvent.Enter); break;
            case "stage": Voyage.Router.Notify_StageEvent_Func(FieldSystem_Manager.StageEvent.Enter); break;
            case "wait": Voyage.Stage.SetTimerOn_Func(true); break;
            default: Assert.Equal("always", prompt); break;
        }
    }

    /// <summary>A quantity that is 0 until something has happened, such as "ally.Damage", "foe.Stun" or "self.heal".</summary>
    private float Read(string reading)
    {
        if (reading == "unit") return Unit is null ? 0 : 1;
        if (reading == "zone") return Zone_Script.ZoneClassList.Count;

        var (who, what) = (Who(reading), reading.Split('.')[1]);
        if (Enum.TryParse(what, out CharStatType stat))
        {
            var (now, plain) = (who.GetCurrentStat_Func(stat), plainStats[(who, stat)]);
            return 100 * stat switch
            {
                // Without armor, it has been taken away already.
                CharStatType.DefencePoint when who == foe => (isArmored ? 1 : 0) - now / plain,
                _ when who == foe => 1 - now / plain,
                CharStatType.AttackInterval => plain / now - 1,
                CharStatType.CritPer => now - plain,
                _ => now / plain - 1,
            };
        }

        return what switch
        {
            "heal" => 100f * (who.HealthPoint - startHealth[who]) / attack,
            "health" => 100f * (who.HealthPoint - startHealth[who]) / who.HealthPointMax,
            "energy" => who.manaClass.CurrentMana,
            "shield" => who.TryGetAbnormal_Func(AbnormalType.Common_ProtectShield, out var shield)
                ? 100f * shield.GetFunctionClass_Func<Abnormal_Function_ProtectShield>().ShieldValue / attack
                : 0,
            _ => who.IsAbnormalState_Func(Enum.Parse<AbnormalType>(what)) ? 1 : 0,
        };
    }

    private Character_Script Who(string reading) =>
        reading.Split('.')[0] switch { "self" => self, "ally" => ally, "other" => other, _ => foe };

    /// <summary>Prompts until the reading rises, and gives the number of prompts.</summary>
    private int Bring(string prompt, string reading)
    {
        var patience = prompt is "cast" or "kill" or "wait" or "special" or "swing" or "curse" ? 12 : 0;
        for (var prompts = 1; prompts < 200; prompts++)
        {
            Prompt(prompt);
            if (game.TryUntil(() => Read(reading) > 0, patience)) return prompts;
        }

        throw new DriverException($"No {prompt} brought {reading}.");
    }

    private void Settle() => game.Until(() => self.GetCurrentAniState_Func() == AnimationType.Idle && self.IsCollderEnable
        && Projectile_Script.ProjectileClassList.Count + Zone_Script.ZoneClassList.Count == 0 && !Passing.Any());

    /// <summary>Takes back what a prompt has brought about, short of lasting statuses.</summary>
    private void Undo()
    {
        foreach (var status in Passing.ToArray()) status.Deactivate_Func(isImmediately: true);
        self.GetAbnormalFunction_Func<Abnormal_Function_Script>(AbnormalFunctionType.ChangeAtkAni)?.Finished_Func();
        SetGauges();
    }

    private void SetGauges()
    {
        foreach (var (hero, share) in Arena.Heroes.Zip((float[])[.62f, .1f, .2f]))
        {
            Arena.SetHealth(hero, share);
            startHealth[hero] = hero.HealthPoint;
            hero.ManaRegen_Func(1000);
            hero.TryExhaust_Func();
        }
    }

    /// <summary>A cast whose clip is over within a step or two.</summary>
    private void HurriedCast()
    {
        Prompt("cast");
        self.SetAniSpeed_Func(100);
        game.Until(() => !self.IsPlayingSkill);
    }

    private void Swing(Monster_Script target)
    {
        self.ClearTarget_Func();
        self.AddTarget_Func(target, true);
        game.Until(() => self.attackClass.TryAttack_Func(target));
    }

    private void Special()
    {
        while (!self.IsAbnormalFunctionState_Func(AbnormalFunctionType.ChangeAtkAni)) Prompt("hit");
        Swing(foe);
    }

    /// <summary>A blow of the foe's. Gives what it cost the one who was struck and the hero.</summary>
    private (float Struck, float Self) Strike(Hero_Script hero, int damage = 1000)
    {
        var (health, own) = (hero.HealthPoint, self.HealthPoint);
        hero.OnDamaged_Func(damage, foe, new Character_Damaged.DmgEvtCtrlData(), DamagePrintType.None);
        return (health - hero.HealthPoint, own - self.HealthPoint);
    }

    private Monster_Script Foe(float x, float y)
    {
        var element = self.GetElementalType_Func();
        if (isArmored) element = DataBase_Manager.Instance.battle.GetSuperiorityElementalType_Func(element);
        var monster = Arena.Dummy(x, y, element switch
        {
            ElementalType.Fire => MonsterType.Slime_Red,
            ElementalType.Ice => MonsterType.Slime_Blue,
            _ => MonsterType.PinkSlime,
        });
        NotePlainStats(monster);
        if (!isArmored) monster.Change(CharStatType.DefencePoint, -1, seconds: 0);
        Abnormal_Script.Activate_DmgEvtCtrl_Func(monster, 0, new(isUnpushable: true));
        Abnormal_Script.Activate_Unattackable_Func(monster, 0);
        return monster;
    }

    private void NotePlainStats(Character_Script character)
    {
        foreach (var stat in Every.Value<CharStatType>()) plainStats[(character, stat)] = character.GetCurrentStat_Func(stat);
    }
}
