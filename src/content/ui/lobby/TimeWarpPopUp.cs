/*
 * Makes two separate things for the time warp: Button fills a slot of the lobby with the button
 * that opens it, and Build makes the pop-up itself. They share no state here; each returns its own
 * script, already wired to its clicks. In Build the widgets come first, then the script that holds
 * them, then the handlers, which are the script's methods.
 */
namespace Driftward.Content;

/// <summary>The time warp's button and its pop-up.</summary>
public static class TimeWarpPopUp
{
    public static UI_TimeWarpBtn_Manager Button(Node slot)
    {
        var button = Kit.SideButton(slot, "OpenTimeWarp", "icons/menu/time-warp").Saying(GameDataKeys.Localize_UIRapidHuntName);
        var script = button.Node.Add(new UI_TimeWarpBtn_Manager { noticeMarkClass = Kit.NoticeMark(button.Face) });
        button.Clicked += script.CallBtn_TimeWarp_Func;
        return script;
    }

    public static UI_TimeWarp_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "TimeWarp", height: 1240, width: 1016, ribbon: Tone.Purple);
        var picture = Kit.Box(popUp.Body, "picture").Top(180);
        Kit.Rays(picture, 480, Palette.Purple.WithAlpha(.6f));
        Kit.Icon(picture, "shop/time-warp", 340).Bobbing();
        Kit.Sparkles(picture, 560, 300);
        var tray = Kit.Inset(popUp.Body, 0, 0).TopBand(264, 500);
        // The grid is handed over empty as elemGroupTrf; its item cells are not made here.
        var icons = Kit.Grid(tray, 1000, 264, ItemIcons.Cell, gap: 60).Scaled(.9f);
        var clock = Kit.Counter(popUp.Body, "icons/symbols/clock", 232).TopRight(8, 812);
        // The three buttons are each 480 wide, so no more than two fit side by side in a pop-up of
        // 1016. The script gets the node of each as well as its label, and so can show or hide
        // them one by one.
        var free = Kit.Button(popUp.Footer, "Free", Tone.Green, 480, 144).Shining();
        var watch = Kit.Button(popUp.Footer, "WatchAd", Tone.Yellow, 480, 144, "icons/symbols/ad").Shining();
        var done = Kit.Button(popUp.Footer, "Done", Tone.Grey, 480, 144);
        // The body is stacked by fixed offsets: the description takes 364 to 484, the tray 500 to
        // 764, and the line with the count and the clock starts at 812. A change to one height
        // means moving what lies below it.
        var screen = popUp.Root.Add(new UI_TimeWarp_Manager
        {
            groupObj = popUp.Group, anim = popUp.Anim, titleTmp = popUp.Title, bgCloseTmp = popUp.Hint, elemGroupTrf = icons,
            descTmp = Kit.InkText(popUp.Body, 40, 0).TopBand(120, 364, 24),
            remianCntTmp = Kit.InkText(popUp.Body, 38, 360, 60).AlignedLeft().TopLeft(16, 812),
            resetTitleTmp = Kit.InkText(popUp.Body, 32, 240, 60).AlignedRight().TopRight(272, 812).Tinted(Palette.Brown),
            resetTimeTmp = clock.Value,
            freeBtnGroupObj = free.Node, freeBtnTmp = free.Label, doneBtnGroupObj = done.Node, doneBtnTmp = done.Label,
            collectBtnGroupObj = watch.Node, collectBtnTmp = watch.Label, noticeMarkClass = Kit.NoticeMark(watch.Face),
        });
        free.Clicked += screen.CallBtn_Collect_Free_Func;
        watch.Clicked += screen.CallBtn_Collect_AD_Func;
        done.Clicked += screen.CallBtn_CollectedDone_Func;
        popUp.ClosesBy(screen.CallBtn_Close_Func);
        return screen;
    }
}
