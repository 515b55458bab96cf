/*
 * Reads the numbers out of skill and perk descriptions and holds them against what happens in a
 * fight. The tables say what the numbers mean: Claims pairs them in order with the measures of a
 * cell, and Check has a new Bout measure one claim and compares within a leeway. Both theories run
 * at normal and at doubled speed, the latter also against armor. Tables and texts must change
 * together, since a number without a measure, or a measure without a number, fails the test.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using static Driftward.Game.HeroType;
using Kind = Driftward.Game.Skill_Hero_Script.HeroSkillType;

namespace Driftward.Tests;

/// <summary>
/// Every number of the English descriptions, measured in a <see cref="Bout"/>. A cell names the measures of one text in the order of its
/// numbers, after the prompt that sets them off if that is no cast. What a level has stated holds until a later one states it anew.
/// </summary>
public partial class DescriptionTests
{
    /// <summary>
    /// Cells are split at '|', one for each of four levels. The part after a colon asks for another
    /// side of the same thing, so "foe.Stun:chance foe.Stun:for" takes two numbers, while '&amp;'
    /// lets two measures share one.
    /// </summary>
    private static readonly Dictionary<HeroType, string> Actives = new()
    {
        [Red] = "wholeBlow | drain | wholeBlow | foe.DefencePoint foe.DefencePoint:for",
        [Nana] = "ally.heal | healed | ally.heal | ally.Damage ally.Damage:for",
        [Robin] = "blows eachBlow | blows | foe.Poison:chance foe.Poison:for poisonOfVictim | poisonOfVictim",
        [Thunderer] = "eachBlow | blows | eachBlow | foe.Stun:chance foe.Stun:for",
        [Kiba] = "eachBlow blows | foe.Frozen:chance foe.Frozen:for | eachBlow | foe.Frozen:chance foe.Frozen:for",
        [Thebe] = "wholeBlow unit:for&foe.Common_Provoke:for blocked | wholeBlow | returned | unit:for&foe.Common_Provoke:for",
        [Horus] = "unit:for spiritHeal | other.heal | unit:for spiritHeal | other.heal",
        [Anubis] = "self.MoveSpeed:for self.AttackInterval self.MoveSpeed | wholeBlow | self.AttackInterval self.MoveSpeed | foe.Stun:for",
        [Hathor] = "ally.Sacrifice_Ally:for shared | recovered | resisted | recovered",
        [Sigurd] = "wholeBlow | foe.Stun:for | wholeBlow | foe.Stun:for",
        [Ragnar] = "self.shield self.shield:for | foe.Common_Provoke:for | self.shield | foe.Common_Provoke:for",
        [Frigg] = "unit:for unitHealth | foe.Stun:for | unit:for | foe.Stun:for",
        [Meteus] = "blow | zone:for flames | blow | flames",
        [Gunnhild] = "zone:for ally.heal | zoneFreezes | ally.heal | zoneFreezes",
        [Brunhild] = "blow | flames zone:for | blow | flames",
        [Heimdall] = "ally.energy | ally.Damage ally.Damage:for | ally.heal ally.Common_ContinueHeal:for | ally.Damage ally.Damage:for",
    };

    /// <summary>Where a row has two cells, levels 3 and 4 restate them.</summary>
    private static readonly Dictionary<HeroType, string> Passives = new()
    {
        [Red] = "self.Damage:perHero | self.DefencePoint:perHero",
        [Nana] = "self.EnergyBonus:above self.EnergyBonus:then | self.HealPower:below self.HealPower:then",
        [Robin] = "chained hit> self.Hunter_MultiShot:chance special> blows | self.AttackInterval self.AttackInterval:for"
            + " | special> blows hit> self.Hunter_MultiShot:chance | self.AttackInterval self.AttackInterval:for",
        [Thunderer] = "kill> self.energy | kill> self.heal",
        [Kiba] = "chained hit> self.Common_ChangeAtkAni:chance special> blows | hit> foe.Frozen:chance foe.Frozen:for"
            + " | special> blows hit> self.Common_ChangeAtkAni:chance | hit> foe.Frozen:chance foe.Frozen:for",
        [Thebe] = "always> self.DefencePoint | struck> self.health:after self.health:beat self.health:period"
            + " | always> self.DefencePoint | struck> self.health:beat self.health:period",
        [Horus] = " | wait> self.Damage:period self.Damage self.Damage:for | burstReach | wait> self.Damage",
        [Anubis] = "hit> self.CritPer:every | always> self.CritDmg",
        [Hathor] = "self.DefencePoint:below self.DefencePoint:then | self.HealBonus:below self.HealBonus:then",
        [Sigurd] = "sureCrits | self.Damage",
        [Ragnar] = "struck> foe.Poison:chance foe.Poison:for poison | struck> foe.Damage"
            + " | struck> foe.Poison:chance poison | struck> foe.Damage",
        [Frigg] = "hit> ally.shield:every ally.shield ally.shield:for | hit> ally.Damage"
            + " | hit> ally.shield ally.shield:for | hit> ally.Damage",
        [Meteus] = "self.energy:chance self.energy | self.Damage self.Damage:cap",
        [Gunnhild] = "swing> foe.SnowMan_Curse:for curse> unit:for snowball | snowHaste | snowball curse> unit:for | snowHaste",
        [Brunhild] = "chained hit> self.Common_ChangeAtkAni:chance special> foe.Stun:for | hit> self.heal:chance absorbed"
            + " | hit> self.Common_ChangeAtkAni:chance special> foe.Stun:for | hit> self.heal:chance absorbed",
        [Heimdall] = "hit> ally.heal:every ally.heal | hit> ally.DefencePoint ally.DefencePoint:for"
            + " | hit> ally.heal | hit> ally.DefencePoint ally.DefencePoint:for",
    };

    /// <summary>
    /// Looked up by the perk's name, so a perk missing here throws. A row without a prompt, such as
    /// SkillFury, is measured after a cast.
    /// </summary>
    private static readonly Dictionary<string, string> Perks = new()
    {
        ["Attack"] = "always> self.Damage",
        ["MaxHp"] = "always> self.HpMax",
        ["Armor"] = "always> self.DefencePoint",
        ["AttackSpeed"] = "always> self.AttackInterval",
        ["CritDamage"] = "always> self.CritDmg",
        ["EnergyGain"] = "always> self.EnergyBonus",
        ["Healing"] = "always> self.HealBonus",
        ["LifeOnHit"] = "attack> self.heal:chance self.heal",
        ["EnergyOnHit"] = "attack> self.energy:chance self.energy",
        ["Frenzy"] = "attack> self.AttackInterval:chance self.AttackInterval self.AttackInterval:for",
        ["SkillFury"] = "self.Damage:chance self.Damage self.Damage:for",
        ["SecondWind"] = "field> self.health:chance self.health",
        ["HeadStart"] = "stage> self.energy:chance self.energy",
        ["LastStand"] = "wounded> self.DefencePoint",
    };

    /// <summary>
    /// These words take a measure from the cell just as digits do. "half" and "fills" stand for
    /// percentages.
    /// </summary>
    private static readonly Dictionary<string, double> NumberWords = new()
    {
        ["again"] = 2, ["double"] = 2, ["triple"] = 3, ["fifth"] = 5, ["half"] = 50, ["fills"] = 100,
        // Only such hits count: those of a special attack bring none.
        ["ordinary"] = 0,
    };

    [Theory]
    [InlineData(Kind.Active, false)]
    [InlineData(Kind.Active, true)]
    [InlineData(Kind.Passive, false)]
    [InlineData(Kind.Passive, true)]
    public void EverySkillDoesWhatItsDescriptionSays(Kind kind, bool isFast) => Play(isFast, game =>
        Assert.All(Every.Value<HeroType>(), hero =>
        {
            var (cells, claims) = ((kind == Kind.Active ? Actives : Passives)[hero].Split('|'), new Dictionary<string, Claim>());
            var row = DataBase_Manager.Instance.hero.GetHeroData_Func(hero);
            // Claims pile up over the levels, keyed by measure alone. Red's first active level
            // states wholeBlow and the second drain, so level 2 checks both; level 3 then replaces
            // wholeBlow.
            for (var level = 1; level <= HeroSkills.Levels; level++)
            {
                // Descriptions count levels from 0 and Bout from 1. The remainder repeats short
                // rows: with two cells, level 3 takes the first again and level 4 the second. An
                // empty cell belongs to a text without numbers.
                var text = UI_HeroInfo_SkillInfo_Script.GetDesc_Func(kind, row, level - 1);
                foreach (var claim in Claims(text, cells[(level - 1) % cells.Length])) claims[claim.Measure] = claim;
                Assert.All(claims.Values, claim => Check(claim, new Bout(game, hero, level, isArmored: isFast), $"Level {level}", isFast));
            }
        }));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryPerkDoesWhatItsDescriptionSays(bool isFast) => Play(isFast, game => Assert.All(WeaponOptions.All(), perk =>
    {
        const float roll = 1.2f;
        // The weapon gets its level and its only perk before Robin is armed with it.
        var weapon = game.Record.equipmentData.userEquipDataList[0];
        (weapon.equipLv, weapon.optionDataArr) = (25, [UserData_Equipment.UserOptionData.Generate_Func(perk.name, roll)]);
        // His skill hits more than once, which must not count as more than one skill.
        new Arena(game).Owned(Robin).SetArmed_Func(weapon.userEquipKey);
        // The markup goes first, so that its own digits and words aren't taken for claims.
        var text = RichText.Strip(perk.GetLczDesc_Func(roll, EquipData.GetCalcSkillStat_Func(weapon.equipLv)));
        // What the weapon's level adds follows the rolled value in brackets.
        text = Boosted().Replace(text, sum => $"{int.Parse(sum.Groups[1].Value) + int.Parse(sum.Groups[2].Value)}");
        Assert.All(Claims(text, Perks[perk.name]),
            claim => Check(claim, new Bout(game, Robin, level: 0, isArmored: isFast), perk.name, isFast));
    }));

    private static void Play(bool isFast, Action<GameDriver> story) => GameDriver.Play(Arena.Setup, game =>
    {
        // Energy is pinned to a maximum of 100 below, which makes a percentage of it and a number
        // of points the same figure.
        UserSystem_Manager.Instance.battle.SetOption_SpeedDouble_Func(isFast);
        Pinning.Pin((GameDataKeys.Define_HERO_MP_MAX, 100));
        // The fast fights are also those against an armored foe, and there armor counts for much.
        if (isFast) Pinning.Pin(DataBase_Manager.Instance.battle, new { defenceRevision = 40f });
        story(game);
    });

    private static List<Claim> Claims(string text, string cell)
    {
        // Keeps digits and the words of NumberWords in the order of the text and drops the rest.
        // Parsing is invariant, so "2.5" reads the same under every culture.
        var numbers = new Queue<double>(Words().Matches(text).Select(word => word.Value)
            .Where(word => char.IsDigit(word[0]) || NumberWords.ContainsKey(word))
            .Select(word => NumberWords.TryGetValue(word, out var number) ? number : double.Parse(word, CultureInfo.InvariantCulture)));
        // The prompt falls back to "cast" for each cell; one set in an earlier cell doesn't carry
        // over.
        var (claims, prompt) = (new List<Claim>(), "cast");
        foreach (var word in cell.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // A word ending in '>' uses up no number; it sets the prompt for the measures after
            // it, until the next one.
            if (word.EndsWith('>'))
            {
                prompt = word[..^1];
                continue;
            }

            // Throws when the cell names more measures than the text has numbers; the assertion
            // after the loop catches the opposite case.
            var stated = numbers.Dequeue();
            claims.AddRange(word.Split('&').Select(measure => new Claim(prompt, measure, stated)));
        }

        Assert.True(numbers.Count == 0, $"Not every number is measured in: {text}");
        return claims;
    }

    private static void Check(Claim claim, Bout bout, string scene, bool isFast)
    {
        // Makes sure the speed option took hold; otherwise the fast run would quietly repeat the
        // normal one.
        Assert.Equal(isFast, Time.Scale > 1);
        var (stated, measured) = (claim.Stated, bout.Measure(claim.Prompt, claim.Measure));
        // Looks at the part after the last colon, or at the whole measure if there is none. So
        // "self.DefencePoint" gets 5, but "self.DefencePoint:for" gets .06 as a duration. The
        // default grows with the number: 100 may be off by 2.7.
        var leeway = claim.Measure.Split(':')[^1] switch
        {
            // Armor can be as little as 20 whole points.
            "self.DefencePoint" or "ally.DefencePoint" or "foe.DefencePoint" => 5,
            "chance" or "zoneFreezes" => .5,
            "for" or "after" or "period" => .06,
            "blows" or "chained" or "healed" or "every" or "sureCrits" => 0,
            "snowHaste" or "burstReach" => 4,
            // Texts round, and the fight cuts every amount down to a whole number.
            _ => .7 + stated / 50,
        };
        Assert.True(Math.Abs(measured - stated) <= leeway, $"{scene}: {claim.Measure} is {measured:0.##}, not {stated}");
    }

    /// <summary>
    /// Matches a rolled value with its bonus, so "12%(+3%)" becomes "15%)" and yields one number
    /// instead of two.
    /// </summary>
    [GeneratedRegex(@"(\d+)%?\(\+(\d+)")]
    private static partial Regex Boosted();

    /// <summary>
    /// Only lowercase letters match, so a capitalized "Half" would come out as "alf" and not be
    /// counted as a number.
    /// </summary>
    [GeneratedRegex(@"\d+(\.\d+)?|[a-z]+")]
    private static partial Regex Words();

    /// <summary>
    /// Measure keeps its colon part, so an amount and its duration are separate claims.
    /// </summary>
    private sealed record Claim(string Prompt, string Measure, double Stated);
}
