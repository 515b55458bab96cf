/*
 * Holds at most one panel at an anchor, and can hand it over to another place. Opening and taking
 * over both close the panel held before, so a place does not stack panels. Both ways of giving a
 * panel up go through Clear_Func, which also ends its slide.
 */
namespace Driftward.Game;

public sealed partial class UI_Equipment_Script
{
    /// <summary>A place for one piece's panel.</summary>
    public sealed class InfoData(Node anchorTrf)
    {
        private UI_EquipInfo_Script? infoClass;
        private Tween? moveTwn;

        public bool IsEmpty => infoClass is null;
        public UI_EquipInfo_Script.InfoType GetInfoType => infoClass?.GetInfoType ?? UI_EquipInfo_Script.InfoType.None;
        /// <summary>
        /// Falls back to -1 for an empty place, so a real key never matches one in SetData_Func.
        /// </summary>
        public int GetUserEquipKey => infoClass?.UserEquipKey ?? -1;

        public void Activate_Func(UI_EquipElem_Script elemClass, UI_EquipInfo_Script.InfoType infoType, bool isElemAniPlay)
        {
            Deactivate_Func();
            infoClass = UI_EquipInfo_Script.Activate_Func(infoType, elemClass.GetUserEquipKey, anchorTrf, isElemAniPlay);
        }

        public void Deactivate_Func() => Clear_Func()?.Deactivate_Func();

        /// <summary>Closes its own panel and takes over the other place's, which slides here.</summary>
        public void Change_Func(InfoData infoData)
        {
            Deactivate_Func();
            // The other place is emptied without closing its panel. If it was empty already, this
            // one ends up empty too.
            infoClass = infoData.Clear_Func();
            infoClass?.Node.SetParent(anchorTrf);
            // The target is zero offset from the new parent, so the panel comes to rest on this
            // anchor.
            moveTwn = infoClass?.Node.OffsetTo(Vector2.Zero, MoveDuration).Eased(Ease.OutBack);
        }

        /// <summary>Refills the panel if it shows this piece, which is a worn one.</summary>
        public void SetData_Func(int userEquipKey)
        {
            if (userEquipKey == GetUserEquipKey) infoClass!.SetData_Func(userEquipKey, isElemAniPlay: false, isEquiped: true);
        }

        private UI_EquipInfo_Script? Clear_Func()
        {
            // A slide left running would go on moving a panel that now belongs to another place or
            // to the pool.
            moveTwn?.Kill();
            var released = infoClass;
            (infoClass, moveTwn) = (null, null);
            return released;
        }
    }
}
