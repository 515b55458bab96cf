/*
 * Empties the bag in timed steps through a routine. SetSubmitValue_Func sets the gold per step,
 * SubmitStart_Func raises the flag that the hero's tree watches, and OnSubmit_Func starts the
 * routine, which lowers the flag once gold or wood can no longer be taken.
 */
namespace Driftward.Game;

/// <summary>Hands a hero's bag over to the lobby's storage box, a load of gold and a load of wood at a time.</summary>
public sealed class Hero_Submit(Hero_Script heroClass, Hero_Bag bagClass)
{
    private const int WoodPerStep = 1;

    private Routine? submitCor;
    private int submitValue;

    public bool IsSubmitState { get; private set; }

    public float SubmitRange => DataBase_Manager.Instance.battle.submitRange;

    public bool IsSubmitable_Func() =>
        FieldSystem_Manager.Instance is { IsLobby: true, IsPlaying: true }
        && !bagClass.IsEmpty_Func(isGold: true) && !bagClass.IsEmpty_Func(isGold: false);

    public void SubmitStart_Func() => IsSubmitState = true;

    public void SetSubmitValue_Func(int submitValue) => this.submitValue = submitValue;

    public void OnSubmit_Func()
    {
        // Repeated calls during a delivery end here, so two routines never drain the bag together.
        if (submitCor is { IsRunning: true })
            return;

        heroClass.PlayAni_Func(AnimationType.Idle, isLoop: true);
        submitCor = heroClass.StartRoutine(OnSubmit_Cor());
    }

    public void Reset_Func()
    {
        submitCor?.Stop();
        // A stopped routine does not reach its own last line, so the flag is lowered here.
        IsSubmitState = false;
    }

    private IEnumerator OnSubmit_Cor()
    {
        // Gold goes before wood is tried, so the last step can send gold alone.
        while (TrySend(ItemType.Gold, submitValue) && TrySend(ItemType.Star, WoodPerStep))
            yield return Coroutine_C.GetWaitForSeconds_Cor(DataBase_Manager.Instance.battle.submitInterval);
        IsSubmitState = false;
    }

    private bool TrySend(ItemType itemType, int most)
    {
        // Any type but Gold draws on the wood side, which is how Star comes to mean wood.
        if (!bagClass.TryTakeContentsInBag_Func(isGold: itemType == ItemType.Gold, most, out var amount))
            return false;

        FieldPool.Take<SubmitItem_Script>(PoolingType.Submit_Item)
            .Activate_Func(itemType, heroClass.GetPos_Func(), amount, Field_Lobby_Manager.Instance.storageClass);
        return true;
    }
}
