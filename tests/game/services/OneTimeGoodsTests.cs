/*
 * Drives one-time goods through the reward path and checks what each grant does to the player's
 * record. Both tests play inside GameDriver and share Grant, which wraps a key and a value as
 * reward data for OnceSystem_Manager. The first compares snapshots taken around each grant; the
 * second fixes the draw tables so that the outcome of a random draw is known.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class OneTimeGoodsTests
{
    [Fact]
    public void EveryBenefitChangesItsOwnPartOfTheRecordEachTime() => GameDriver.Play(game =>
    {
        var record = game.Record;
        Dictionary<string, float> Benefits() => new()
        {
            ["gold"] = record.userIdleData.idleRewardBonusValue_Gold,
            ["meat"] = record.userIdleData.idleRewardBonusValue_Meat,
            ["stars"] = record.userIdleData.idleRewardBonusValue_Star,
            ["minutes"] = record.userIdleData.idleRewardBonusTime,
            ["points"] = record.passPointBonusValue,
            ["pass"] = record.isBuyPassPremium ? 1 : 0,
            ["resets"] = game.Saved.isLvResetFree ? 1 : 0,
            ["heroes"] = record.haveHeroDataList.Count,
            ["weapons"] = record.equipmentData.userEquipDataList.Count,
        };

        // The rows run in order on one record, so gains add up: gold goes from 0.25 to 0.75 and
        // the second row still reads "gold 0.5". Fractions are dropped where a whole number is
        // kept, so 60.7 gives 60 minutes and 7.9 gives 7 heroes. An empty gain means that no
        // listed benefit may move, as when the pass is granted twice.
        foreach (var (onceKey, value, gain) in new (string, float, string)[]
        {
            (Once_OnceIdleGold, .25f, "gold 0.25"), (Once_OnceIdleGold, .5f, "gold 0.5"), (Once_OnceIdleMeat, .75f, "meat 0.75"),
            (Once_OnceIdleStar, 2, "stars 2"), (Once_OnceIdleMaxTime, 60.7f, "minutes 60"), (Once_OncePassExpUP, .5f, "points 0.5"),
            (Once_OncePass, 1, "pass 1"), (Once_OncePass, 1, ""), (Once_OnceLVResetFree, 1, "resets 1"),
            (Once_OnceGacha_AllHero, 7.9f, "heroes 7"), (Once_OnceGacha_Equip, 4, "weapons 4"), (Once_OnceGacha_NewHero, 1, ""),
        })
        {
            var before = Benefits();
            Grant(onceKey, value);
            game.Step();
            // Except compares whole key and value pairs, so just the changed entries remain, and a
            // side effect on another benefit would show up in the text.
            Assert.Equal(gain, string.Join(", ", Benefits().Except(before).Select(now => $"{now.Key} {now.Value - before[now.Key]}")));
        }
    });

    [Fact]
    public void DrawsComeFromWhatTheirRowNamesAndCountAsHires() => GameDriver.Play(
        Shopping.Rich with
        {
            Tables = tables => tables.Row(Once_OnceGacha_Equip, new { value1 = Gacha_Gacha_Weapon_Tank_Legend })
                .Row(Once_OnceGacha_AllHero, new { value1 = "Meteus" }).Constant(Define_PICKUPGACHA_RATE, 1)
                .Row(Gacha_Gacha_HeroSummon_All, new { normalPer = 0, rarePer = 0, epicPer = 100 })
                .Rows(QuestRow.Schema, new { conditionLogType = "HireHero", countMin = 50, countMax = 50 }),
        },
        game =>
        {
            game.Record.gachaCount = 99;
            Grant(Once_OnceGacha_Equip, 3);
            Grant(Once_OnceGacha_AllHero, 6);

            Assert.Equal(3, game.Record.equipmentData.userEquipDataList.Count(weapon => weapon.equipType == EquipmentType.Weapon_Tank_4));
            Assert.Equal(6, game.Record.haveHeroDataList.Count(hero => hero is { heroType: HeroType.Meteus, heroGrade: HeroGrade.Epic }));
            // The quest needs 50 hires, so it can't complete here, and a progress of 6 shows that
            // the three weapon draws aren't counted.
            Assert.Equal(6, User.quest.GetUserQuestSlotData_Func(LogPeriod.Daily, 0).progress);
        });

    private static void Grant(string onceKey, float value) =>
        OnceSystem_Manager.Instance.SetOnce_Func(new GoodsData.RewardData_Once(onceKey, value));
}
