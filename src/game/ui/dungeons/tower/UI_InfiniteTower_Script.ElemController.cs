using static Driftward.Game.ScreenServices;
using FloorElem = Driftward.Game.UI_InfiniteTower_FloorElem_Script;
using FloorState = Driftward.Game.UI_InfiniteTower_FloorElem_Script.FloorState;

namespace Driftward.Game;

public sealed partial class UI_InfiniteTower_Script
{
    /// <summary>Scrolls the tower, and keeps rows only for the floors around the one in view.</summary>
    public sealed class ElemController
    {
        /// <summary>Its content stands on the view's bottom edge. The view is as high as the letter box and three floors.</summary>
        public required ScrollView scrollRect;

        /// <summary>Stands on the last floor.</summary>
        public required Node roofRtrf;

        /// <summary>The height of a floor, and of the ground under the first.</summary>
        public required float elemHeight, letterBoxHeight;

        public int elemRange = 2, additionalFloorID = 2;
        public float smoothScrollDuration = 1;

        private readonly Dictionary<int, FloorElem> floorElemClassDic = [];
        private UI_InfiniteTower_Script towerClass = null!;
        private int standFloorID, highestFloorID, lookAtFloorID;
        private Tween? smoothScrollTwn;

        /// <summary>0 while the tower is so low that all of its rows exist at once.</summary>
        private float ScrollBarValuePerFloorID => highestFloorID >= elemRange ? 1f / highestFloorID : 0;

        private int LastFloorID => Data.stage.GetTowerFloorNum_Func(towerClass.GetElementalType) - 1;

        public void Init_Func(UI_InfiniteTower_Script towerClass) => this.towerClass = towerClass;

        /// <param name="highestFloorID">The first floor not yet won; one past the last floor when all are.</param>
        public void Activate_Func(bool isClear, int standFloorID, int highestFloorID)
        {
            (this.standFloorID, this.highestFloorID) = (Math.Min(standFloorID, LastFloorID), highestFloorID);
            scrollRect.Content.SizeDelta = new Vector2(0, HeightOf(highestFloorID + elemRange + 1));
            roofRtrf.Offset = new Vector2(0, HeightOf(LastFloorID + 1));
            scrollRect.Scrollable = !isClear;
            SetScoll_Func(this.standFloorID);
            scrollRect.Scrolled += CallScroll_ValueChanged_Func;
            GenerateElem_Func(this.standFloorID);
            if (isClear) GetFloorElem_Func(this.standFloorID)?.SetClear_Func();
        }

        public void Deactivate_Func()
        {
            smoothScrollTwn?.Kill();
            scrollRect.Scrolled -= CallScroll_ValueChanged_Func;
            foreach (var row in floorElemClassDic.Values) row.Deactivate_Func();
            floorElemClassDic.Clear();
        }

        public FloorElem? GetFloorElem_Func(int floorID) => floorElemClassDic.GetValueOrDefault(floorID);

        public float GetScrollValue_Func(int floorID) => floorID < elemRange ? 0 : ScrollBarValuePerFloorID * (floorID - elemRange + 1);

        /// <summary>Brings the party onto a floor. Above the last there is none, so it comes back to that one.</summary>
        public void SetStandFloor_Func(int floorID)
        {
            standFloorID = Math.Min(floorID, LastFloorID);
            GetFloorElem_Func(standFloorID)?.SetUnlock_Func();
            SetScrollSmooth_Func(standFloorID);
        }

        /// <summary>Glides to a floor, and then gives the player the scrolling and the back button.</summary>
        public void SetScrollSmooth_Func(int arriveFloorID)
        {
            smoothScrollTwn?.Kill();
            smoothScrollTwn = Tween
                .Value(scrollRect.Position, GetScrollValue_Func(arriveFloorID), smoothScrollDuration, CallDel_SmoothScroll_Func)
                .Eased(Ease.OutExpo)
                .OnDone(CallDel_SmoothScrollDone_Func);
        }

        public void SetLanguage_Func()
        {
            foreach (var row in floorElemClassDic.Values) row.SetLanguage_Func();
        }

        private float HeightOf(int floorID) => letterBoxHeight + elemHeight * floorID;

        private void SetScoll_Func(int lookFloorID) => scrollRect.Position = GetScrollValue_Func(lookFloorID);

        private void GenerateElem_Func(int lookFloorID)
        {
            lookAtFloorID = lookFloorID;
            int lowest = Math.Max(0, lookFloorID - elemRange);
            int top = Math.Min(LastFloorID, lookFloorID + elemRange + (additionalFloorID >= highestFloorID ? 1 : 0));

            foreach (var (floorID, row) in floorElemClassDic.Where(pair => pair.Key < lowest || pair.Key > top).ToArray())
            {
                row.Deactivate_Func();
                floorElemClassDic.Remove(floorID);
            }

            for (int floorID = lowest; floorID <= top; floorID++)
            {
                if (floorElemClassDic.ContainsKey(floorID)) continue;
                var state = floorID < highestFloorID ? FloorState.Clear : floorID == highestFloorID ? FloorState.Open : FloorState.Lock;
                floorElemClassDic[floorID] =
                    FloorElem.Activating_Func(towerClass, floorID, state, scrollRect.Content, HeightOf(floorID), floorID == standFloorID);
            }
        }

        private void CallScroll_ValueChanged_Func(float value)
        {
            if (ScrollBarValuePerFloorID <= 0) return;
            int lookFloorID = (int)MathF.Round(value / ScrollBarValuePerFloorID) + elemRange - 1;
            if (lookFloorID != lookAtFloorID) GenerateElem_Func(lookFloorID);
        }

        private void CallDel_SmoothScroll_Func(float value) => scrollRect.Position = value;

        private void CallDel_SmoothScrollDone_Func()
        {
            scrollRect.Scrollable = true;
            towerClass.SmoothScrollDone_Func();
        }
    }
}
