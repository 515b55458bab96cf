using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Game;

public sealed partial class DungeonKeyRefillSystem_Manager
{
    /// <summary>One dungeon's refill. Its clock runs from a begin time in the record for as long as keys are below the maximum.</summary>
    public abstract class DungeonKeyRefill(StageType stageType, ElementalType elementalType)
    {
        private readonly ItemType keyItemType = EnumChange.GetDungeonKeyItemType_Func(stageType, elementalType);
        private readonly Observer_Action<string> refillTimerObs = new();

        public BaseStageData GetBaseDungeonData => BaseStageData.Generate_Func(stageType, elementalType);

        private static UserSystem_Manager User => UserSystem_Manager.Instance;

        private int MissingKeys => GetKeyMaxQuantity_Func(stageType) - User.item.GetItemQuantity_Func(keyItemType);

        private bool IsRunning => User.stage.IsKeyFillBeginTime_Func(GetBaseDungeonData);

        /// <summary>Seconds for one key.</summary>
        public abstract float GetRefillInterval_Func();

        /// <summary>Starts watching the key item, and grants what was earned while the game was closed.</summary>
        public void Init_Func()
        {
            if (DataBase_Manager.Instance.item.IsItemCategory_Func(keyItemType, ItemCategory.Key))
                User.item.Subscribe_ItemQuantityChanged_Func(keyItemType, CallDel_TowerKeyQuantityChanged_Func, isCallBack: true);
        }

        public int GetRefillQuantity_Func() => GetRefillQuantity_Func(TimeSystem_Manager.Now, out _, out _, out _);

        /// <summary>The keys earned by <paramref name="now"/>; negative after the clock was set back.</summary>
        public int GetRefillQuantity_Func(DateTime now, out DateTime beginTime, out TimeSpan elapsed, out float interval)
        {
            bool isRunning = User.stage.TryGetDungeonKeyRefillBeginTime_Func(GetBaseDungeonData, out beginTime);
            elapsed = isRunning ? now - beginTime : TimeSpan.Zero;
            interval = isRunning ? GetRefillInterval_Func() : 0;
            return isRunning ? Math.Min(MissingKeys, (int)(elapsed.TotalSeconds / interval)) : 0;
        }

        public string GetRefillTime_Func() => GetRefillTime_Func(TimeSystem_Manager.Now);

        /// <summary>The time until the next key; empty while none is on its way.</summary>
        public string GetRefillTime_Func(DateTime now)
        {
            if (!IsRunning) return "";

            bool isDue = GetRefillQuantity_Func(now, out _, out var elapsed, out float interval) > 0;
            var remaining = TimeSpan.FromSeconds((int)interval) - elapsed;
            return (isDue || remaining < TimeSpan.Zero ? TimeSpan.Zero : remaining).ToString_HMS_Func();
        }

        /// <summary>A display is kept only while the clock runs; otherwise it gets the empty text once.</summary>
        public void Subscribe_Func(Action<string> del)
        {
            if (!IsRunning)
            {
                del("");
                return;
            }

            refillTimerObs.Subscribe_Func(del);
            StartTicking();
        }

        public void Unsubscribe_Func(Action<string> del)
        {
            refillTimerObs.Unsubscribe_Func(del);
            if (!IsRunning) TimeSystem_Manager.Unsubscribe_OnTimer_Func(CallDel_OnTimer_Func);
        }

        public void CallDel_TowerKeyQuantityChanged_Func(ItemType itemType, int quantity)
        {
            if (quantity < GetKeyMaxQuantity_Func(stageType))
            {
                if (!IsRunning) User.stage.SetKeyRefillBeginTime_Func(GetBaseDungeonData, TimeSystem_Manager.Now);
                StartTicking();
                return;
            }

            StopClock();
            refillTimerObs.Notify_Func("");
            TimeSystem_Manager.Unsubscribe_OnTimer_Func(CallDel_OnTimer_Func);
        }

        public void CallDel_OnTimer_Func(DateTime now)
        {
            if (MissingKeys > 0) GrantEarned(now);
            else StopClock();

            if (refillTimerObs.HasSubscriber) refillTimerObs.Notify_Func(GetRefillTime_Func(now));
        }

        private void GrantEarned(DateTime now)
        {
            int earned = GetRefillQuantity_Func(now, out var beginTime, out _, out float interval);
            if (earned <= 0) return;

            // The part of an interval that has gone by counts toward the next key. If this earn fills up, its notice stops the clock.
            User.stage.SetKeyRefillBeginTime_Func(GetBaseDungeonData, beginTime.AddSeconds(earned * interval), isSave: false);
            User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Earn, keyItemType, earned, isSave: false);
            Saving.AtOnce();
        }

        private void StartTicking()
        {
            if (!TimeSystem_Manager.IsSubscribe_OnTimer_Func(CallDel_OnTimer_Func))
                TimeSystem_Manager.Subscribe_OnTimer_Func(CallDel_OnTimer_Func, isCallback: true);
        }

        private void StopClock()
        {
            if (IsRunning) User.stage.SetKeyRefillBeginTimeOff_Func(GetBaseDungeonData);
        }
    }
}
