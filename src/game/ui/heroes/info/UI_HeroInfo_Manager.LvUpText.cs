using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

public sealed partial class UI_HeroInfo_Manager
{
    /// <summary>The gains that float up from the hero at a level-up.</summary>
    public sealed class LvUpText
    {
        public required PrintElem[] printElemArr;

        public void Activate_Func(int elemID, CharStatType charStatType, int value)
        {
            var print = printElemArr[elemID];
            print.thisTrf.Shown = true;
            print.iconImg.SetNativeSize_Func(Data.ui.GetStatIconSprite_Func(charStatType));
            print.valueTmp.Text = $"+{value.ToString_Func()}";
            print.anim.Play_Func();
        }

        public void Deactivate_Func()
        {
            foreach (var print in printElemArr) print.thisTrf.Shown = false;
        }

        /// <summary>One gain, at a place of its own.</summary>
        public sealed record PrintElem(Node thisTrf, Image iconImg, Label valueTmp, ClipPlayer anim);
    }
}
