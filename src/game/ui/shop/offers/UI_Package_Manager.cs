/*
 * Indexes the pop-ups by package key when it is initialised with layer 0, and opens one by that
 * key. Until that layer has run, the dictionary is empty and Instance is unset, though later
 * layers still pass through each pop-up's own Init_Func.
 */
namespace Driftward.Game;

/// <summary>Opens the pop-ups that sell a package outside the shop.</summary>
public sealed class UI_Package_Manager : Component
{
    public static UI_Package_Manager Instance = null!;

    public required UI_Package_Script[] packageClassArr;

    private readonly Dictionary<string, UI_Package_Script> packageClassDic = [];

    public IEnumerator Init_Cor(int layer)
    {
        if (layer == 0) Instance = this;
        foreach (var popUp in packageClassArr)
        {
            popUp.Init_Func(layer);
            if (layer == 0) packageClassDic.Add_Func(popUp.GetPackageDataKey, popUp);
        }

        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    public void Activate_Func(string packageKey) => packageClassDic.GetValue_Func(packageKey)?.Activate_Func();
}
