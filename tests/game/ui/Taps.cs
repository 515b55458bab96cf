namespace Driftward.Tests;

/// <summary>What the tests of all screens do over and over.</summary>
internal static class Taps
{
    /// <summary>Long enough for rewards to fly home and a deferred save to be written.</summary>
    private const double SettleSeconds = 7;

    extension(GameDriver game)
    {
        /// <summary>The saved record, once everything under way has arrived.</summary>
        public UserData Settled()
        {
            game.Wait(SettleSeconds);
            return game.Saved;
        }

        public UserData TakeRewards()
        {
            game.Tap("RewardPopUp/Outside");
            return game.Settled();
        }

        public void BuyForMoney(string target)
        {
            game.Tap(target);
            game.Tap("StoreDialog/Buy");
        }

        /// <summary>The tap shows the toast and leaves every item, hero and weapon as it was.</summary>
        public void Refuses(string target, string toastKey)
        {
            string before = Belongings(game.Record);
            game.Tap(target);
            game.Until(Lcz.Text(toastKey), 1);
            game.Wait(2);
            Assert.Equal(before, Belongings(game.Record));
        }

        /// <param name="moves">Words of "close" for the reward pop-up, "wait", "pause" and "quit".</param>
        public void Interrupt(string moves)
        {
            foreach (string move in moves.Split(' '))
            {
                switch (move)
                {
                    case "close": game.Tap("RewardPopUp/Outside"); break;
                    case "wait": game.Wait(4); break;
                    case "pause": game.Away(TimeSpan.Zero); break;
                    case "quit": game.Quit(); break;
                    default: throw new ArgumentException($"Unknown move: {move}", nameof(moves));
                }
            }
        }
    }

    private static string Belongings(UserData record) => string.Join(
        ' ',
        [
            record.userHeroSlotUpCnt,
            .. record.itemDataList.Where(item => item.quantity > 0).Select(item => (item.itemType, item.quantity)),
            .. record.haveHeroDataList.Select(hero => (hero.userHeroKey, hero.heroGrade, hero.level, hero.userEquipKey)),
            .. record.equipmentData.userEquipDataList.Select(weapon => (weapon.equipType, weapon.equipLv, weapon.upgradeFailCnt)),
        ]);
}
