/*
 * Takes the store question from setup to removal. Init_Func publishes Instance only for a player
 * still below DueLevel. UI_UserLvUp_Manager calls SetReserve_Func when a gained level equals
 * DueLevel, and later has Activate_Func show the question. Either button ends in Deactivate_Func,
 * which retires the object and hands on to UI_FrontPackage_Manager.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Asks for a store review, once, when the player reaches a certain level.</summary>
public sealed class UI_Review_Manager : Component
{
    private const float DestroyDelay = .5f;

    /// <summary>Set only while the question may still be asked.</summary>
    public static UI_Review_Manager? Instance;

    public required Node groupObj;
    public required ClipPlayer anim;
    public required Label titleTmp, descTmp, reviewTmp, closeTmp;

    private bool isReserve;

    public static bool IsNull => Instance is null;

    public static int DueLevel => Tuning.Count(GameDataKeys.Define_REVIEW_USERLEVEL1);

    private static string LinkStr => Services.Settings.StoreLink;

    public void Init_Func(int layer)
    {
        if (layer != 1) return;
        if (User.common.UserLv < DueLevel) Instance = this;
        groupObj.Shown = false;
    }

    /// <summary>Without a store link no review can be given, and the question is dropped.</summary>
    public void SetReserve_Func()
    {
        if (Services.IsLink(LinkStr)) isReserve = true;
        else Instance = null;
    }

    public void Activate_Func()
    {
        if (!isReserve) return;
        // The reservation is spent on showing, so a second call shows nothing.
        isReserve = false;
        groupObj.Shown = true;
        anim.Play_Func();
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UINotice);
        descTmp.SetLcz_Func(GameDataKeys.Localize_Review1);
        reviewTmp.SetLcz_Func(GameDataKeys.Localize_Review2);
        closeTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace);
    }

    public void Deactivate_Func()
    {
        groupObj.Shown = false;
        // Must be tested before Instance is cleared below, or the node would not be destroyed.
        // Once Instance is null, a repeated close schedules no second destroy.
        if (!IsNull) Coroutine_C.Invoke_Func(Node.Destroy, DestroyDelay);
        Instance = null;
        UI_FrontPackage_Manager.Instance.Activate_Reserve_Func(-1);
    }

    public void CallBtn_Review_Func()
    {
        Services.OpenLink(LinkStr);
        Deactivate_Func();
    }

    public void CallBtn_Close_Func() => Deactivate_Func();
}
