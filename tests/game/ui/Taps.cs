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

        /// <summary>What the items come to differ by through a play, such as "Diamond -40, Gold +900".</summary>
        public string Gain(Action play)
        {
            var before = game.Record.Items();
            play();
            string saved = game.Settled().ItemsSince(before);
            // The file also holds what is still owed, so it would hide icons that fell short.
            Assert.Equal(saved, game.Record.ItemsSince(before));
            return saved;
        }

        /// <summary>Closes the reward pop-up, which is the last of the play.</summary>
        public string Reward(Action play) => game.Gain(() =>
        {
            play();
            game.Tap("RewardPopUp/Outside");
        });

        /// <summary>Each of the texts stands as whole words in a label under the target.</summary>
        public void Reads(string target, params string[] texts)
        {
            game.Until(target, 4);
            var shown = Sight.Find(target).SelectMany(node => node.Subtree(shownOnly: true)).Select(node => node.Get<Label>())
                .OfType<Label>().Select(label => $" {RichText.Strip(label.Text).ReplaceLineEndings(" ")} ").ToList();
            Assert.All(texts, text => Assert.Contains(shown, label => label.Contains($" {text} ")));
        }

        /// <summary>Each of these has gone into the file of events.</summary>
        public void Reported(params string[] events)
        {
            string sent = File.ReadAllText(Path.Combine(game.Folder, EventFile.FileName));
            Assert.All(events, name => Assert.Contains($"\"{name}\"", sent));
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

    public static Dictionary<ItemType, int> Items(this UserData record) =>
        record.itemDataList.ToDictionary(item => item.itemType, item => item.quantity);

    public static string ItemsSince(this UserData record, Dictionary<ItemType, int> before) => string.Join(
        ", ",
        from item in record.itemDataList
        let change = item.quantity - before.GetValueOrDefault(item.itemType)
        where change != 0
        orderby item.itemType.ToString()
        select $"{item.itemType} {change:+0;-0}");

    private static string Belongings(UserData record) => string.Join(
        ' ',
        [
            record.userHeroSlotUpCnt,
            .. record.itemDataList.Where(item => item.quantity > 0).Select(item => (item.itemType, item.quantity)),
            .. record.haveHeroDataList.Select(hero => (hero.userHeroKey, hero.heroGrade, hero.level, hero.userEquipKey)),
            .. record.equipmentData.userEquipDataList.Select(weapon => (weapon.equipType, weapon.equipLv, weapon.upgradeFailCnt)),
        ]);
}
