/*
 * Restoring has two halves that meet in stateInitRestore and restoreIdList. InitializeRestore asks
 * the store once, after its catalogue has arrived, and ProcessPurchase passes purchases that
 * nobody is waiting for to CollectRestored while the state is Ing. RestorePurchases starts no
 * restore of its own: it waits for that first one and reads the collected identifiers out to its
 * callback.
 */
namespace Driftward.Game;

// Restoring, which only the iOS flavour's store offers. It collects the identifiers of earlier purchases and grants nothing.
public sealed partial class InAppSystem_Manager
{
    private const float RestoreDelay = 0.5f;
    private const float RestoreTimeOut = 10;

    /// <summary>
    /// Emptied only when a restore starts, so a repeated RestorePurchases reports the same
    /// identifiers again.
    /// </summary>
    private readonly List<string> restoreIdList = [];
    private IAPInitRestoreState stateInitRestore;

    public enum IAPInitRestoreState { Ready, Ing, Complete, Failed }

    /// <summary>Every product is consumable.</summary>
    public bool IsRestoreProduct(string id) => false;

    /// <param name="callback">Called with each restored product's identifier.</param>
    public void RestorePurchases(Action<string>? callback)
    {
        // Without a catalogue this call only starts the set-up again. The callback is not kept, so
        // the caller has to ask once more later.
        if (!IsInitialized())
        {
            Log.Info("@@@@ 리스토어 실패. 사유 : 인앱 시스템이 초기화 되지 않았음");
            SetUpStore();
        }
        else if (Services.IsIos)
        {
            StartRoutine(Restore_Cor(callback));
        }
        else
        {
            Log.Info($"@@@@ 리스토어를 지원하지 않는 플랫폼 = {Services.Settings.Flavour}");
        }
    }

    private void InitializeRestore()
    {
        if (stateInitRestore != IAPInitRestoreState.Ready)
            return;

        Log.Info("@@@@ InitializeRestore ");
        if (!Services.IsIos)
            return;

        restoreIdList.Clear();
        // Set before the store is called, so that purchases delivered during the call are
        // collected and a completion that arrives at once is not overwritten.
        stateInitRestore = IAPInitRestoreState.Ing;
        Services.Store.Restore(() => stateInitRestore = IAPInitRestoreState.Complete);
    }

    private void CollectRestored(StoreProduct product)
    {
        Log.Info($"@@@@ 구매 복구 : {product.Id}");
        restoreIdList.Add(product.Id);
    }

    private IEnumerator Restore_Cor(Action<string>? callback)
    {
        Log.Info("@@@@ 리스토어 시작");
        yield return Coroutine_C.GetWaitForSeconds_Cor(RestoreDelay);
        // Frame times are added up to at most about ten seconds, after the half second above. A
        // restore that is already complete skips the loop.
        for (var waited = 0f; stateInitRestore == IAPInitRestoreState.Ing && waited < RestoreTimeOut; waited += Time.Delta)
            yield return null;

        // A time-out leaves the state at Ing, which counts as a failure, and the callback is not
        // called.
        if (stateInitRestore != IAPInitRestoreState.Complete)
        {
            Log.Info("@@@@ 리스토어 응답 실패");
        }
        else if (callback is not null)
        {
            foreach (var id in restoreIdList)
            {
                Log.Info($"@@@@ 리스토어 성공 ID : {id}");
                callback(id);
            }

            Log.Info("@@@@ 리스토어 성곡적으로 완료");
        }
    }
}
