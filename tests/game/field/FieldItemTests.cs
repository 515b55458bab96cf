using static Driftward.Tests.Voyage;

namespace Driftward.Tests;

public class FieldItemTests
{
    private static FieldItemControl_Manager Items => FieldItemControl_Manager.Instance;

    [Fact]
    public void AResourceGivesWoodForEachHitAndFiveWhenItFalls() => GameDriver.Play(At(1, 1), game =>
    {
        var node = Node.Create("Tree");
        var skeleton = node.Add(new Skeleton { Clips = [new PoseClip("Fall", .5f)] });
        var tree = node.Add(new FieldResource_Script
        {
            resourceType = ItemType.Star,
            viewClass = node.Add(new FieldResource_View_Script
            {
                skeletonAnimation = skeleton, spawnAniKeyArr = [], idleAniKeyArr = [], damagedAniKeyArr = [], deathAniKeyArr = ["Fall"],
            }),
        });
        DataBase_Manager.Instance.field.resourceHP = 3;
        tree.Init_Func();
        tree.Activate_Func(Vector2.Zero);
        Items.CollectItemAll_Func();

        int WoodAfterAHit()
        {
            tree.OnDamaged_Func(1);
            return Items.ItemNum;
        }
        Assert.Equal([1, 2, 7], new[] { WoodAfterAHit(), WoodAfterAHit(), WoodAfterAHit() });

        // Wood that nobody carries becomes stars.
        int stars = game.Record.Quantity(ItemType.Star);
        Items.CollectItemAll_Func();
        Assert.Equal(stars + 7, game.Record.Quantity(ItemType.Star));
        game.Until(() => !node.Shown, 1);
    });

    [Fact]
    public void AnUntouchedCoinFliesToItsEarnerAndIsWorthNothingInAStage() => GameDriver.Play(At(1, 1), game =>
    {
        Disarm();
        var earner = Heroes[3];
        Items.Activate_Func(FieldItemType.Gold, new Vector2(0, 9), 1000, earner);

        // Whoever it brushes on its way would take it.
        Items.Node.GetAllBelow<FieldItem_Script>().Single(item => item.ItemValue == 1000).circleCol.Layer = default;
        game.Until(() => earner.GetBagGold_Func(true) > 900, 7);

        game.Fight("Normal_01");
        int gold = game.Record.Quantity(ItemType.Gold);
        Items.Activate_Func(FieldItemType.Gold, Vector2.Zero, 1000);
        Items.CollectItemAll_Func();
        Assert.Equal((gold, 0), (game.Record.Quantity(ItemType.Gold), Items.ItemNum));
    });
}
