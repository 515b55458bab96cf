/*
 * Plays randomly chosen skeleton clips for a resource and reports when a death clip ends.
 * Init_Func hooks the callback, Activate_Func starts a spawn clip, and later requests come through
 * PlayAni_Func. The clip's name alone tells the callback that it was a death.
 */
namespace Driftward.Game;

/// <summary>The animated look of a field resource.</summary>
public sealed class FieldResource_View_Script : Component
{
    public required Skeleton skeletonAnimation;

    /// <summary>Clip names. One of each kind's is picked at random.</summary>
    public required string[] spawnAniKeyArr, idleAniKeyArr, damagedAniKeyArr, deathAniKeyArr;

    public enum AnimationType { None = 0, Spawn = 100, Idle = 200, Damaged = 300, Death = 400 }

    /// <summary>
    /// Adds a handler at each call, so call it once per view. A name shared between the death clips
    /// and another kind would hide the resource too early.
    /// </summary>
    public void Init_Func(Action deathDoneDel) => skeletonAnimation.Completed += clip =>
    {
        if (deathAniKeyArr.Contains(clip.Name)) deathDoneDel();
    };

    public void Activate_Func(bool isSetSortingOrder)
    {
        if (isSetSortingOrder)
            skeletonAnimation.Order = FieldSystem_Manager.Instance.sortingOrderController.GetSortingOrder_Func(Node.Position.Y);
        PlayAni_Func(AnimationType.Spawn, isLoop: false);
    }

    public void PlayAni_Func(AnimationType aniType, bool isLoop)
    {
        string[] keys = aniType switch
        {
            AnimationType.Spawn => spawnAniKeyArr,
            AnimationType.Idle => idleAniKeyArr,
            AnimationType.Damaged => damagedAniKeyArr,
            AnimationType.Death => deathAniKeyArr,
            _ => [],
        };
        // A kind without clips starts nothing.
        if (keys.Length > 0) skeletonAnimation.Play(keys.GetRandItem_Func(), isLoop);
    }
}
