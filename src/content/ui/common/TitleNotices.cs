/*
 * Builds four pages, each a Kit pop-up joined to its own script. Privacy and Tracking lay out
 * their bodies themselves, while TimeServerFail and SaveDamaged take theirs from Message and add
 * only the script and the click. No closing handler is registered with the pop-ups here, so the
 * footer buttons are the only controls joined to the scripts.
 */
namespace Driftward.Content;

/// <summary>The pages that may come between the title and the game.</summary>
public static class TitleNotices
{
    public static UI_PrivacyPolicy_Script Privacy(Node parent)
    {
        var popUp = Kit.PopUp(parent, "Privacy", height: 1060);
        var picture = Kit.Box(popUp.Body, "picture").Top(130);
        Kit.Rays(picture, 400, Palette.Yellow.WithAlpha(.6f));
        Kit.Icon(picture, "icons/menu/lobby", 200).Spinning(20);
        // The panel starts 272 down to clear the picture above it.
        var text = Kit.InkText(Kit.Inset(popUp.Body, 0, 0).Stretched(0, 272, 0, 176), 40, 0).Stretched(32);
        var link = Kit.Button(popUp.Footer, "Policy", Tone.Blue);
        var agree = Kit.Button(popUp.Footer, "Agree", Tone.Green, 400).Shining();
        // No texts are set on this page; the script is given the labels to fill.
        var page = popUp.Root.Add(new UI_PrivacyPolicy_Script
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, policyTmp = text, linkObj = link.Node, linkTmp = link.Label,
            agreeTmp = agree.Label,
        });
        link.Clicked += page.CallBtn_ShowLink_Func;
        agree.Clicked += page.CallBtn_Agree_Func;
        return page;
    }

    /// <summary>
    /// Here the texts are set from keys while building, so the script needs nothing but the group.
    /// </summary>
    public static UI_IDFA_Script Tracking(Node parent)
    {
        var popUp = Kit.PopUp(parent, "Tracking", height: 1240);
        popUp.Title.Saying(GameDataKeys.Localize_UITrackingTitle);
        // Mirrored, so that she faces the speech bubble on the right.
        Figures.Show(popUp.Body, 256, Figures.Of(HeroType.Nana, HeroGrade.Normal)).TopLeft(150, 272).ScaleX = -1;
        var bubble = Kit.Image(popUp.Body, "ui/speech-bubble", 520, 200).TopRight(0, 16).Node;
        Kit.InkText(bubble, 40, 0).Stretched(32, 16, 32, 48).Saying(GameDataKeys.Localize_UITrackingSpeech);
        Kit.InkText(popUp.Body, 42, 0).TopBand(120, 288).Saying(GameDataKeys.Localize_UITrackingSubtitle);
        var points = Kit.Column(popUp.Body, 0, 0).TopBand(464, 424);
        // Three cards of 140 take 420 of the column's 464. A fourth would need 560, so adding one
        // means making the column and the pop-up higher.
        foreach (var (icon, key) in new[]
        {
            ("ad", GameDataKeys.Localize_UITrackingDesc1),
            ("anchor", GameDataKeys.Localize_UITrackingDesc2),
            ("shield", GameDataKeys.Localize_UITrackingDesc3),
        })
        {
            var card = Kit.Card(points, 800, 140);
            Kit.Icon(card, $"icons/symbols/{icon}", 88).Left(24, 6);
            Kit.InkText(card, 36, 0).AlignedLeft().Stretched(136, 12, 24, 24).Saying(key);
        }

        var page = popUp.Root.Add(new UI_IDFA_Script { groupObj = popUp.Group });
        Kit.Button(popUp.Footer, "Continue", Tone.Green, 400).Saying(GameDataKeys.Localize_UIContinue).Clicked += page.CallBtn_Func;
        return page;
    }

    public static UI_TimeServerFail_Script TimeServerFail(Node parent)
    {
        var (popUp, info, okay) = Message(parent, "TimeServerFail", "clock");
        var page = new UI_TimeServerFail_Script { groupObj = popUp.Group, titleTmp = popUp.Title, infoTmp = info, btnTmp = okay.Label };
        okay.Clicked += page.CallBtn_Func;
        return popUp.Root.Add(page);
    }

    public static UI_SaveDamaged_Script SaveDamaged(Node parent)
    {
        var (popUp, info, okay) = Message(parent, "SaveDamaged", "warning");
        // The script type differs from the one in TimeServerFail, which is why Message returns the
        // parts and leaves this step to its callers.
        var page = new UI_SaveDamaged_Script { groupObj = popUp.Group, titleTmp = popUp.Title, infoTmp = info, btnTmp = okay.Label };
        okay.Clicked += page.CallBtn_Func;
        return popUp.Root.Add(page);
    }

    /// <summary>
    /// The text starts at 224, just under the icon, which ends at 8 + 200 = 208. The title is left
    /// unset, and callers pass it on to their script.
    /// </summary>
    private static (KitPopUp PopUp, Label Info, KitButton Okay) Message(Node parent, string name, string icon)
    {
        var popUp = Kit.PopUp(parent, name, height: 780);
        Kit.Icon(popUp.Body, $"icons/symbols/{icon}", 200).Top(8);
        return (popUp, Kit.InkText(popUp.Body, 42, 0).Stretched(0, 224, 0, 168), Kit.Button(popUp.Footer, "Okay", Tone.Green));
    }
}
