/*
 * Sets a panel button's text and colour from the action it stands for, and keeps that action in
 * GetBtnStage, so that a click can be matched to what the button shows.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;
using BtnType = Driftward.Game.DataBase_Manager.UI.BtnType;

namespace Driftward.Game;

public sealed partial class UI_EquipInfo_Script
{
    /// <summary>One of the panel's two buttons, whose look follows what it does.</summary>
    public sealed class ButtonData(Node btnObj, Image btnImg, Label btnTmp)
    {
        public enum BtnState { None = 0, Armed = 1, Disarmed = 2, Upgrade = 3, Dismantle = 4 }

        public BtnState GetBtnStage { get; private set; }

        /// <param name="btnState">None hides the button.</param>
        public void Activate_Func(BtnState btnState)
        {
            GetBtnStage = btnState;
            btnObj.Shown = btnState != BtnState.None;
            // None stops here, which keeps it out of the switch below, where it would get the
            // dismantle look. The hidden button keeps its old text and sprite.
            if (!btnObj.Shown) return;

            // Dismantle is the default arm, so a state added to the enum needs an arm of its own
            // or it will look like Dismantle.
            var (lczKey, btnType) = btnState switch
            {
                BtnState.Armed => (Localize_UIEquip, BtnType.Blue),
                BtnState.Disarmed => (Localize_UIUnEquip, BtnType.Gray),
                BtnState.Upgrade => (Localize_UIUpgrade, BtnType.Green),
                _ => (Localize_UIDismantle, BtnType.Orange),
            };
            btnTmp.SetLcz_Func(lczKey);
            btnImg.Sprite = Data.ui.GetBtnSprite_Func(btnType);
        }
    }
}
