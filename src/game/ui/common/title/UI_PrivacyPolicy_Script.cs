/*
 * Presents the privacy terms on condition that no agreement is recorded yet. Activate_Func fills
 * in the texts and logs the impression, and the agree button records the consent, logs it and
 * closes the notice.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Asks a new player to agree to how the game keeps data.</summary>
public sealed class UI_PrivacyPolicy_Script : UI_TitleNotice_Script
{
    public required Label titleTmp, policyTmp, linkTmp, agreeTmp;
    public required Node linkObj;

    public IEnumerator Actiavte_Cor() => Show_Cor(!User.common.GetPrivacyPolicyAgree_Func());

    public void CallBtn_Agree_Func()
    {
        // This record is what Actiavte_Cor checks, so it decides whether the question comes up
        // again.
        User.common.SetPrivacyPolicyAgree_Func();
        LogSystem_Manager.Instance.SetGDPR_Confirm_Func();
        Deactivate_Func();
    }

    public void CallBtn_ShowLink_Func() => Services.OpenLink(Services.Settings.PrivacyPolicyLink);

    protected override void Activate_Func()
    {
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UITerms2);
        policyTmp.SetLcz_Func(GameDataKeys.Localize_UITerms1);
        linkTmp.SetLcz_Func(GameDataKeys.Localize_UITerms3);
        agreeTmp.SetLcz_Func(GameDataKeys.Localize_UITerms4);
        // The link is offered only when the settings hold a usable one.
        linkObj.Shown = Services.IsLink(Services.Settings.PrivacyPolicyLink);
        LogSystem_Manager.Instance.SetGDPR_Impression_Func();
    }
}
