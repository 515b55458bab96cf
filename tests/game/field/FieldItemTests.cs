/*
 * Follows wood and coins from the moment they drop until a hero's bag or the player's record
 * receives them. The tests play a game, empty the deck so that ItemNum counts just their own
 * items, then drop items through a felled resource, a slain monster or a direct Activate_Func
 * call. GetBagGold_Func(true) reads a hero's gold and GetBagGold_Func(false) the wood.
 */
using static Driftward.Tests.Voyage;

namespace Driftward.Tests;

public class FieldItemTests
{
    private static FieldItemControl_Manager Items => FieldItemControl_Manager.Instance;

    [Fact]
    public void AResourceGivesWoodForEachHitAndFiveWhenItFalls() => GameDriver.Play(At(1, 1), game =>
    {
        var node = Node.Create("Tree");
        // The half-second clip is the death animation, which leaves the node time to hide within
        // the one second allowed below.
        var skeleton = node.Add(new Skeleton { Clips = [new PoseClip("Fall", .5f)] });
        var tree = node.Add(new FieldResource_Script
        {
            resourceType = ItemType.Star,
            viewClass = node.Add(new FieldResource_View_Script
            {
                skeletonAnimation = skeleton, spawnAniKeyArr = [], idleAniKeyArr = [], damagedAniKeyArr = [], deathAniKeyArr = ["Fall"],
            }),
        });
        // Hit points are set before Activate_Func, and again before the second activation, which
        // starts the same tree afresh.
        DataBase_Manager.Instance.field.resourceHP = 3;
        tree.Init_Func();
        tree.Activate_Func(Vector2.Zero);
        EmptyTheDeck();

        int WoodAfterAHit()
        {
            tree.OnDamaged_Func(1);
            return Items.ItemNum;
        }
        // These are running totals, not gains: one piece for each of the first two hits, then five
        // for the fall, with no further piece for the last hit.
        Assert.Equal([1, 2, 7], new[] { WoodAfterAHit(), WoodAfterAHit(), WoodAfterAHit() });

        // Wood that nobody carries becomes stars.
        int stars = game.Record.Quantity(ItemType.Star);
        Items.CollectItemAll_Func();
        Assert.Equal(stars + 7, game.Record.Quantity(ItemType.Star));
        game.Until(() => !node.Shown, 1);

        // Felled outright, it also gives a piece for each hit point that it had left.
        DataBase_Manager.Instance.field.resourceHP = 9;
        tree.Activate_Func(Vector2.Zero);
        // A hit gives one piece however hard it is: 3 damage yields 1 and leaves 6 of the 9
        // points.
        tree.OnDamaged_Func(3);
        tree.OnDeath_Func();
        Assert.Equal((1 + 6 + 5, false), (Items.ItemNum, tree.IsAlive_Func()));
    });

    [Fact]
    public void ABoardersCoinsGoIntoItsSlayersBagAndOnlyUnclaimedOnesToThePlayer() => GameDriver.Play(At(1, 1), game =>
    {
        // The number of coins is random from 2 to 4, both included; forty kills make it very
        // likely that each number turns up.
        Pinning.Pin((GameDataKeys.Define_MONSTER_DROP_GOLD_MIN_AMOUNT, 2), (GameDataKeys.Define_MONSTER_DROP_GOLD_MAX_AMOUNT, 4));
        EmptyTheDeck();
        var (slayer, gold) = (Heroes[2], game.Record.Quantity(ItemType.Gold));
        (int Coins, int Bagged) Slay(Hero_Script? hero)
        {
            // The bag is emptied first, so it shows this kill alone. Two coins are worth 5 / 2 = 2
            // each and bag 4; three or four are worth 1 each and bag 3 or 4.
            slayer.SetBagGold_Func(true, 0);
            Lobby.MonsterSpawn_Func(Vector2.Zero, isTrustedPos: false).OnDeath_Func(hero, isImmediately: true, isListOut: true);
            // Count before collecting, since collecting takes the items off the deck.
            int coins = Items.ItemNum;
            Items.CollectItemAll_Func();
            return (coins, slayer.GetBagGold_Func(true));
        }

        // Five is shared out among the coins, and what does not divide is lost.
        Assert.Equal([(2, 4), (3, 3), (4, 4)], Enumerable.Range(0, 40).Select(_ => Slay(slayer)).Distinct().Order());
        // A monster that dies without a slayer drops no coins at all.
        Assert.Equal((0, 0), Slay(null));

        Items.Activate_Func(FieldItemType.Gold, Vector2.Zero, 17);
        Items.CollectItemAll_Func();
        Assert.Equal(gold + 17, game.Record.Quantity(ItemType.Gold));

        Lobby.storageClass.Deactivate_Func();
        Assert.Equal((0, 0), Slay(slayer));

        // What still lies on the deck is gathered on setting out.
        Items.Activate_Func(FieldItemType.Gold, Vector2.Zero, 100);
        game.Fight("Normal_01");
        Arena.Spawn(0, 0).OnDeath_Func(Heroes[0]);
        // 117 is the 17 collected earlier plus the 100 left lying; the monster slain during the
        // stage adds neither gold nor an item.
        Assert.Equal((gold + 117, 0), (game.Record.Quantity(ItemType.Gold), Items.ItemNum));
    });

    [Fact]
    public void AnUntouchedCoinFliesToItsEarnerAndIsWorthNothingInAStage() => GameDriver.Play(At(1, 1), game =>
    {
        EmptyTheDeck();
        Player.Tables.field.fieldItemAutoCollectTime = 3;
        var earner = Heroes[3];
        Items.Activate_Func(FieldItemType.Gold, new Vector2(0, 9), 1000, earner);

        // Whoever it brushes on its way would take it.
        Items.Node.GetAllBelow<FieldItem_Script>().Single(item => item.ItemValue == 1000).circleCol.Layer = default;
        // Nothing may arrive in the first 3.9 seconds, though the waiting time is 3; the coin then
        // has .2 seconds to reach the bag.
        game.Wait(3.9);
        Assert.Equal(0, earner.GetBagGold_Func(true));
        game.Until(() => earner.GetBagGold_Func(true) == 1000, .2);

        // With its earner fallen, it goes to the nearest hero.
        var nearest = Arena.Pin(Heroes[1], 0, 30);
        // Without its agent the hero cannot walk to the coin, so the coin has to come to it.
        nearest.navAgent.Deactivate_Func();
        Items.Activate_Func(FieldItemType.Gold, new Vector2(0, 25), 500, earner);
        // The earner falls after the coin was assigned to it, so the receiver has to be chosen
        // anew later.
        earner.OnDeath_Immediately_Func();
        game.Until(() => nearest.GetBagGold_Func(true) >= 500, 4.2);

        // One that lies at a hero's feet need not wait.
        Player.Tables.field.fieldItemAutoCollectTime = 99;
        Items.Activate_Func(FieldItemType.Wood, new Vector2(0, 9), 3, earner);
        var wood = Items.Node.GetAllBelow<FieldItem_Script>().Single(item => item.IsActive && item.ItemValue == 3);
        // A fresh item cannot be touched until its collider is enabled, so the hero is moved onto
        // it after that.
        game.Until(() => wood.circleCol.Enabled, 3);
        Heroes[0].Node.Position = wood.Node.Position;
        game.Until(() => Heroes[0].GetBagGold_Func(false) == 3, 2);

        game.Fight("Normal_01");
        // Read after the fight begins, because setting out gathers what lies on the deck and would
        // change the figure.
        int gold = game.Record.Quantity(ItemType.Gold);
        Items.Activate_Func(FieldItemType.Gold, Vector2.Zero, 1000);
        Items.CollectItemAll_Func();
        Assert.Equal((gold, 0), (game.Record.Quantity(ItemType.Gold), Items.ItemNum));
    });
}
