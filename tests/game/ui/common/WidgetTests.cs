using static Driftward.Game.UI_HeroPortrait_Script;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class WidgetTests
{
    private static Node Page() => Canvas.Create(Scenes.Lasting, "Page", CanvasOrder.PopUps);

    [Fact]
    public void AHeldButtonRepeatsAndQuickTapsBringAHint() => GameDriver.Play(game =>
    {
        var settings = Tables.ui;
        (settings.continuousBtn_BeginDelay, settings.continuousBtn_DecreaseInterval, settings.continuousBtn_MaxInterval) = (1, .4f, .3f);
        (settings.continuousBtn_stackCount, settings.continuousBtn_StackDelay) = (3, .5f);
        var button = Kit.Button(Page(), "Hold", Content.Tone.Yellow);
        (button.Script.isContinuousBtn, button.Script._toastType) = (true, UI_Toast_Manager.ToastType.OnPressGuide_HeroLvUp);
        int clicks = 0;
        button.Clicked += () => clicks++;

        // Repeats come at 1, 1.6, 1.9 and 2.2 seconds, and letting go is a click of its own.
        game.Hold("Hold", 2.4);
        game.Wait(2);
        Assert.Equal(5, clicks);
        Assert.Equal(Vector2.One, button.Face.LocalScale);

        for (int tap = 0; tap < 3; tap++) game.Hold("Hold", .6);
        Assert.False(game.Sees("Toast"));
        for (int tap = 0; tap < 3; tap++) game.Tap("Hold");
        game.Until("Toast", 1);
        Assert.Equal(11, clicks);
    });

    [Fact]
    public void EveryToastHasATextAndLeavesByItselfWhileTheGameIsFrozen() => GameDriver.Play(game =>
    {
        Time.Scale = 0;
        var types = Enum.GetValues<UI_Toast_Manager.ToastType>();
        foreach (var type in types) UI_Toast_Manager.Instance.OnToast_Func(type, "7");
        var texts = Sight.Find("Toast").Select(toast => toast.Get<UI_Toast_Script>()!.contentTmp.Text);
        Assert.Equal(types.Length - 1, texts.Count(text => text != "" && !text.Contains('{')));
        game.UntilGone("Toast", 10);
    });

    [Theory]
    [InlineData(1, "Buy", false)]
    [InlineData(0, "Buy", true)]
    [InlineData(0, "Outside", false)]
    public void DiamondsAreSpentOnlyWhenConfirmedAndAffordable(int lacking, string button, bool isBought) => GameDriver.Play(game =>
    {
        User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Earn, ItemType.Diamond, 100, true);
        int held = game.Record.Quantity(ItemType.Diamond), deliveries = 0;
        UI_ConfirmPopUp_Manager.Instance.Activate_Func(UI_ConfirmPopUp_Manager.ConfirmType.HeroSlotUp, held + lacking, () => deliveries++);
        game.Tap($"Confirm/{button}");

        Assert.Equal(isBought ? (0, 1) : (held, 0), (game.Saved.Quantity(ItemType.Diamond), deliveries));
        Assert.Equal((lacking > 0, lacking > 0), (game.Sees("Confirm"), game.Sees("Toast")));
    });

    [Fact]
    public void ACardLetsTapsThroughUntilSomethingListensAndForgetsItInThePool() => GameDriver.Play(game =>
    {
        var heard = new List<string>();
        var row = Kit.Tappable(Page(), "Row", 400, 400);
        row.Clicked += () => heard.Add("row");
        var card = UI_HeroCard_Script.Activate_Func(PortraitType.Small, HeroType.Red, HeroGrade.Epic_Plus, row.Face);
        game.TapAt(card.Node.Position);
        card.Subscribe_SelectedBtn_Func(() => heard.Add("card"));
        game.TapAt(card.Node.Position);
        card.Deactivate_Func();

        var again = UI_HeroCard_Script.Activate_Func(PortraitType.Small, HeroType.Nana, HeroGrade.Myth, row.Face);
        game.TapAt(again.Node.Position);
        Assert.Same(card, again);
        Assert.False(again.plusImgArr[0].Enabled);
        Assert.Equal(["row", "card", "row"], heard);
    });

    [Fact]
    public void TheCurtainCallsBackOnceWhileItCoversTheScreen() => GameDriver.Play(game =>
    {
        var calls = new List<string>();
        var curtain = UI_Loading_Manager.Instance;
        game.UntilGone("Loading");
        curtain.Activate_Func(isCloseStartCallSelf: true, () => calls.Add($"covered: {!game.CanTap("OpenOptions")}"));
        curtain.Activate_Func(isCloseStartCallSelf: false, () => calls.Add("second"));
        game.UntilGone("Loading", 3);
        Assert.Equal(["covered: True"], calls);
    });
}
