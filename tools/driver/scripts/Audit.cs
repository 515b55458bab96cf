namespace Driftward.Driver;

/// <summary>
/// Checks that a kill would leave every deal whole or unmade. It knows nothing of how the game keeps its accounts: it reads what is
/// written, and sees what a player who plays on ends up with.
/// </summary>
internal static class Audit
{
    private const double Patience = 30, Pace = .5, QuietSeconds = 2.5;

    /// <summary>Buttons that never strike a deal.</summary>
    private static readonly string[] Harmless = ["Outside", "Close", "Cancel", "Welcome", "Stone", "RevealAll"];

    /// <summary>While one of these shows, goods may still be on their way.</summary>
    private static readonly string[] Deliveries = ["RewardPopUp", "FlyingIcon", "LevelUp", "LevelUpWall", "Forging", "StoneUse", "Gacha"];

    private static UserSystem_Manager User => UserSystem_Manager.Instance;
    private static string? Written => Preferences.Get(SaveSystem_Manager.SaveKey);

    /// <summary>Whether the battle is over, which is a while before its result shows. Null outside one.</summary>
    private static bool? IsBattleOver => WayHome.IsInBattle ? StageSystem_Manager.Instance.IsStageEnd : null;

    /// <summary>A deal is struck within one step, so a write must hold all that its step did.</summary>
    public static void WatchWrites(GameDriver game)
    {
        string? last = Written;
        Engine.PauseChanged += _ => last = Written;
        game.Stepped += _ =>
        {
            if (last == (last = Written) || last is null || Engine.HasQuit || UI_Title_Manager.Instance is not null) return;
            Soundness.RequireEqual(last, User.GetSaveUserData_Fun(), "The record was written in the middle of a step.", "at end");
        };
    }

    /// <summary>Takes all that is on its way, and requires that a write made beforehand held just that.</summary>
    public static void Settle(GameDriver game)
    {
        if (UI_Title_Manager.Instance is not null || Engine.HasQuit) return;

        var written = RecordJson.Read(User.GetSaveUserData_Fun(), UserData.Initialize());
        var refilled = KeysDueBy(TimeSystem_Manager.Now.AddSeconds(Patience + Pace + 1));
        if (!TryPlayOut(game, out bool isAllIn) || Windfalls(written) != Windfalls(game.Record)) return;

        var (saved, played) = (Belongings(written), Belongings(game.Record));
        string[] faults =
        [
            .. from name in saved.Keys.Union(played.Keys).Except(refilled)
               let lack = played.GetValueOrDefault(name) - saved.GetValueOrDefault(name)
               where lack > 0 || lack < 0 && isAllIn
               select $"{(lack > 0 ? "lose" : "add")} {Math.Abs(lack)} of {name}",
        ];
        if (faults.Length > 0) throw new DriverException($"A kill would {string.Join(", ", faults)}.");
    }

    /// <param name="isAllIn">False when something, such as the tutorial, stood in the way of a delivery to the end.</param>
    /// <returns>False when a battle began or ended meanwhile, which pays by itself.</returns>
    private static bool TryPlayOut(GameDriver game, out bool isAllIn)
    {
        game.Resume();
        isAllIn = false;
        bool? wasBattleOver = IsBattleOver;
        for (double end = Time.Real + Patience, quietSince = Time.Real; !isAllIn && Time.Real < end;)
        {
            if (Deliveries.Any(game.Sees))
            {
                quietSince = Time.Real;
                if (Sight.Reachable.LastOrDefault(found => IsHarmless(found.Target.Node)) is { Target: not null } way)
                    game.TapAt(way.Point);
            }

            game.Wait(Pace);
            if (IsBattleOver is not null && IsBattleOver != wasBattleOver) return false;
            isAllIn = Time.Real >= quietSince + QuietSeconds && !Deliveries.Any(game.Sees);
        }

        return true;
    }

    private static bool IsHarmless(Node button) => Harmless.Contains(button.Name) || Sight.NameOf(button) == "Gacha/Back";

    /// <summary>What changes when a deal comes about without a tap: an advertisement ends, the store answers, the season turns.</summary>
    private static (int, int, long) Windfalls(UserData record) =>
        (record.userMonetData.showAdDoneCnt, record.userMonetData.inAppSuccessCnt, record.passExpireTimeTick);

    private static string[] KeysDueBy(DateTime time) =>
    [
        .. DataBase_Manager.Battle.GetAllElementalTypeArr.Select(element => (Type: StageType.InfiniteTower, Element: element))
            .Append((Type: StageType.EquipDungeon, Element: ElementalType.None))
            .Where(dungeon => DungeonKeyRefillSystem_Manager.Instance.GetTowerKeyRefillClass_Func(dungeon.Type, dungeon.Element)!
                .GetRefillQuantity_Func(time, out _, out _, out _) > 0)
            .Select(dungeon => $"{EnumChange.GetDungeonKeyItemType_Func(dungeon.Type, dungeon.Element)}"),
    ];

    /// <summary>Counts by name. Levels are counted as the points that they took, less the diamonds that they paid.</summary>
    private static Dictionary<string, long> Belongings(UserData record)
    {
        var counts = new Dictionary<string, long>();
        void Count(object name, long amount) => counts[$"{name}"] = counts.GetValueOrDefault($"{name}") + amount;

        foreach (var item in record.itemDataList) Count(item.itemType, item.quantity);
        foreach (var hero in record.haveHeroDataList) Count($"{hero.heroGrade} {hero.heroType} at level {hero.level}", 1);
        foreach (var piece in record.equipmentData.userEquipDataList)
            Count($"{piece.equipType} at level {piece.equipLv} after {piece.upgradeFailCnt} failures", 1);

        var account = User.common;
        for (int level = 1; level < record.userLv; level++)
        {
            Count(ItemType.Exp, (int)(MathF.Pow(account.UserLvUpExpPow, level - 1) * account.UserLvUpExpConditionBaseValue));
            Count(ItemType.Diamond, -account.GetUserLvUpRewardQuantity_Func(level + 1));
        }

        for (int level = 1; level < record.passLv; level++)
            Count(ItemType.PassPoint, DataBase_Manager.Instance.pass.GetConditionLvUpExp_Func(level));
        return counts;
    }
}
