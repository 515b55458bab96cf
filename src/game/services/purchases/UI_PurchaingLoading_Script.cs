namespace Driftward.Game;

/// <summary>Stops all input while the store works, and gives up when the store takes too long.</summary>
public sealed class UI_PurchaingLoading_Script : Component
{
    public required Node group;

    /// <summary>Seconds of game time. Those that the player spends in the store's own dialog do not count.</summary>
    public float purchaseWaitTime = 15;

    private Routine? waitCor;

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func()
    {
        group.Shown = true;
        Coroutine_C.StopCoroutine_Func(waitCor);
        waitCor = Coroutine_C.StartCoroutine_Func(Wait_Cor(), CallDel_Cancel_Func);
    }

    public void Deactivate_Func()
    {
        Coroutine_C.StopCoroutine_Func(waitCor);
        waitCor = null;
        group.Shown = false;
    }

    /// <summary>The purchase itself stays pending, so a late success is still granted.</summary>
    public void CallDel_Cancel_Func()
    {
        if (waitCor is null)
            return;

        UI_Toast_Manager.Instance.OnToast_Func(UI_Toast_Manager.ToastType.PurchaseFail);
        Deactivate_Func();
    }

    private IEnumerator Wait_Cor()
    {
        var waited = 0.0;
        do
        {
            yield return null;
            if (!Services.Store.IsAskingPlayer)
                waited += Time.Delta;
        }
        while (waited < purchaseWaitTime);
    }
}
