/*
 * Holds the id and callback of one tab, and shows either its on node or its off node. A tap only
 * reports the id; the look changes when Selected_Func or SelectCancel_Func is called.
 */
namespace Driftward.Game;

/// <summary>One tab of a tab bar. Its owner hears the tap and selects it through a single-selection group.</summary>
public class UI_CommonTab_Script : Component, IWhichOne
{
    public required Node onObj, offObj;
    public required Label[] nameTmpArr;
    public required string lczKey;

    private int tapID;
    private Action<int>? callbackDel;

    public int GetTabID => tapID;

    public void Init_Func(int tapID, Action<int>? callback)
    {
        (this.tapID, callbackDel) = (tapID, callback);
        // A new tab starts unselected, so the owner has to select the first one after this call.
        SelectCancel_Func();
    }

    public void Activate_Func() => SetLanguage_Func();

    public virtual void Selected_Func(bool repeat) => (onObj.Shown, offObj.Shown) = (true, false);

    public virtual void SelectCancel_Func() => (onObj.Shown, offObj.Shown) = (false, true);

    public virtual void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        foreach (var label in nameTmpArr) label.SetLcz_Func(lczKey);
    }

    public void CallBtn_Selected_Func() => callbackDel?.Invoke(tapID);
}
