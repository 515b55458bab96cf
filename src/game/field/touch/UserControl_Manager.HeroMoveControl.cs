namespace Driftward.Game;

public sealed partial class UserControl_Manager
{
    /// <summary>Keeps the party at the point of a move order for a moment after the first hero has arrived.</summary>
    public sealed class HeroMoveControl
    {
        private Routine? arriveWaitTimeCor;
        private float waitTimeWhenArriveByMoveOrder;
        private bool isWaitArriveFirstHero;

        public void OnMoveOrder_Func() => isWaitArriveFirstHero = true;

        public bool CheckWaitWhenArriveByMoveOrder_Func() => waitTimeWhenArriveByMoveOrder > 0 || isWaitArriveFirstHero;

        public void ArriveHero_Func()
        {
            if (!isWaitArriveFirstHero) return;
            isWaitArriveFirstHero = false;
            waitTimeWhenArriveByMoveOrder = Orders.waitTimeWhenArriveByMoveOrder;
            arriveWaitTimeCor ??= Coroutine_C.StartCoroutine_Func(ArriveWait_Cor());
        }

        /// <summary>Ends the wait. Unless a flag is set, heroes who stand still under an order are released.</summary>
        public void Deactivate_Func(bool isMoveFocusTown, bool isInit)
        {
            (waitTimeWhenArriveByMoveOrder, isWaitArriveFirstHero) = (0, false);
            arriveWaitTimeCor?.Stop();
            arriveWaitTimeCor = null;
            if (isMoveFocusTown || isInit) return;
            foreach (var hero in FieldSystem_Manager.Instance.GetHeroClassArr_Func())
                if (!hero.IsMoveState && hero.CheckOrderState_Func()) hero.SetOrder_OrderCancel_Func();
        }

        private IEnumerator ArriveWait_Cor()
        {
            while (waitTimeWhenArriveByMoveOrder > 0)
            {
                waitTimeWhenArriveByMoveOrder -= Time.Delta;
                yield return null;
            }
            Deactivate_Func(isMoveFocusTown: false, isInit: false);
        }
    }
}
