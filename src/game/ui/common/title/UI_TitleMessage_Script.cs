namespace Driftward.Game;

/// <summary>A notice of one text that the player only has to read.</summary>
public abstract class UI_TitleMessage_Script : UI_TitleNotice_Script
{
    public required Label titleTmp, infoTmp, btnTmp;

    protected abstract string InfoKey { get; }

    public void CallBtn_Func() => Deactivate_Func();

    protected override void Activate_Func()
    {
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UINotice);
        infoTmp.SetLcz_Func(InfoKey);
        btnTmp.SetLcz_Func(GameDataKeys.Localize_UIOkay);
    }
}
