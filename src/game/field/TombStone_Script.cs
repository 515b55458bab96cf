/*
 * Takes a tombstone from the pool, shows it where a hero fell and keeps it in a static list until
 * it goes back. Revive_Func starts a wait after which the hero is placed in the lobby again and
 * the stone returns itself. DeactivateAll_Func, a step of the field's clean-up, returns all that
 * are listed.
 */
namespace Driftward.Game;

/// <summary>Marks where a hero fell. In the lobby it brings the hero back after a while.</summary>
public sealed class TombStone_Script : Component, IPooler
{
    public static readonly List<TombStone_Script> TombstoneClassList = [];

    public required Visual bodySrdr, shadowSrdr;
    public required ClipPlayer anim;

    public static TombStone_Script Activate_Func(Vector2 pos)
    {
        var tombstone = FieldPool.Take<TombStone_Script>(PoolingType.Field_TombStone);
        tombstone.Active_Func(pos);
        return tombstone;
    }

    public static void DeactivateAll_Func()
    {
        // isOutList is false so that no stone removes itself from the list while foreach is
        // walking it; Clear empties it afterwards.
        foreach (var tombstone in TombstoneClassList) tombstone.Deactivate_Func(isInit: false, isOutList: false);
        TombstoneClassList.Clear();
    }

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public void Init_Func() => Deactivate_Func(isInit: true, isOutList: true);

    public void Active_Func(Vector2 pos)
    {
        Node.Shown = true;
        Node.Position = pos;
        // Set once, since a stone does not move. The shadow goes one order behind the body.
        bodySrdr.Order = FieldSystem_Manager.Instance.sortingOrderController.GetSortingOrder_Func(pos.Y);
        shadowSrdr.Order = bodySrdr.Order - 1;
        anim.Play(anim.DefaultClip);
        TombstoneClassList.AddNewItem_Func(this);
    }

    public void CallAni_Landing_Func() => Effect_Script.Activate_Func(EffectType.Landing_Medium, Node.Position);

    public void Revive_Func(int userHeroKey, int partyOrderID) => StartRoutine(Revive_Cor(userHeroKey, partyOrderID));

    public void Deactivate_Func(bool isInit, bool isOutList)
    {
        Node.Shown = false;
        // During initialisation the stone has not been taken from the pool, so it is only hidden
        // and not returned.
        if (isInit) return;
        FieldPool.Return(PoolingType.Field_TombStone, this);
        if (isOutList) TombstoneClassList.Remove(this);
    }

    private IEnumerator Revive_Cor(int userHeroKey, int partyOrderID)
    {
        yield return Coroutine_C.GetWaitForSeconds_Cor(Tuning.Value(GameDataKeys.Define_LOBBY_REVIVALTIME));
        // The user may have lost this hero during the wait. The stone then goes without placing
        // anybody.
        if (UserSystem_Manager.Instance.hero.IsHaveUserHeroData_Func(userHeroKey))
        {
            // Placement comes before the ranking, which only finds heroes already on the current
            // field's list.
            Field_Lobby_Manager.Instance.PlacementUserHero_Func(userHeroKey, partyOrderID);
            FieldSystem_Manager.Instance.SetStrongerHero_Func();
        }
        Deactivate_Func(isInit: false, isOutList: true);
    }
}
