/*
 * Holds what the sprite renderer and the skeletal one share: the spawn state, the place in the
 * field's sorting and the fallback for missing clips. Spawn_Func subscribes to the sorting
 * controller and DeactivateDone_Func unsubscribes, so the two must stay paired over each life of a
 * pooled unit. Subclasses supply TryPlay, whose result tells PlayAni_Func whether there is a clip
 * to report its own end.
 */
using SortingOrderController = Driftward.Game.FieldSystem_Manager.SortingOrderController;

namespace Driftward.Game;

public sealed partial class Abnormal_Summon_View_Script
{
    /// <summary>Plays a unit's clips and sorts it among the field's sprites.</summary>
    public abstract class ViewRenderer : Component, SortingOrderController.IControlledSortingOrder
    {
        protected Abnormal_Summon_View_Script viewClass = null!;
        protected AnimationType currentAniState;

        private ViewState viewState;

        public enum ViewState { None, Spawn, SpawnDone }

        public bool IsSpawnDone => viewState == ViewState.SpawnDone;

        public virtual void Init_Func(Abnormal_Summon_View_Script view) => viewClass = view;

        public virtual void Spawn_Func()
        {
            viewState = ViewState.Spawn;
            FieldSystem_Manager.Instance.sortingOrderController.Subscribe_Func(this);
        }

        public void SetSpawnDone_Func() => viewState = ViewState.SpawnDone;

        public void DeactivateDone_Func()
        {
            viewState = ViewState.None;
            FieldSystem_Manager.Instance.sortingOrderController.Unsubscribe_Func(this);
        }

        public void PlayAni_Func(AnimationType aniType, bool isLoop)
        {
            // For a missing Spawn or Death clip the matching key goes to the view at once, so the
            // unit's SpawnDone_Func or DeactivateDone_Func runs before this returns. Other missing
            // clips, such as Damaged, are simply skipped.
            if (TryPlay(aniType, isLoop))
                return;

            // The unit must never wait for the end of a clip that it does not have.
            if (aniType == AnimationType.Spawn)
                viewClass.CallAni_Func(SpawnDone);
            else if (aniType == AnimationType.Death)
                viewClass.CallAni_Func(DeactivateDone);
        }

        public virtual AnimationType GetCurrentAniType_Func() => currentAniState;

        /// <summary>
        /// Without bones, the node's own position serves for any BoneType.
        /// </summary>
        public virtual Vector2 GetBonePos_Func(BoneType boneType) => Node.Position;

        public virtual float GetBoneRot_Func(BoneType boneType) => Node.Rotation;

        public virtual void SetDirection_Func(bool isCharDirLeft, bool isImmediateChange) { }

        public float GetPosY_Func() => Node.Position.Y;

        public abstract void SetSortingOrder_Func(int layer);

        /// <summary>False when there is no such clip.</summary>
        protected abstract bool TryPlay(AnimationType aniType, bool isLoop);
    }
}
