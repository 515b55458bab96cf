/*
 * Reads and changes the player's level, time-warp count, play time, diamonds spent and settings.
 * The values live in the record; only the two observers and the maximum-level flag are held here.
 * A setter writes the record and asks Saving to store it, and a new level or time-warp count also
 * goes to its subscribers. Reading the record throws until it is loaded, so the members that use
 * it have to wait for that. Init_Func has to run whenever a record is bound, because the flag is
 * taken from its level.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>The player's level, time warps, play time and settings.</summary>
    public sealed class Common
    {
        /// <summary>
        /// Carries the new count after each use, and 0 after a reset.
        /// </summary>
        private readonly Observer_Action<int> timeWarpObs = new();
        private readonly Observer_Action<int> userLvUpObs = new();

        public int UserLv => Record.userLv;

        public int UserLvUpExpConditionBaseValue => Tuning.Count(GameDataKeys.Define_USERLEVEL_EXP);

        public float UserLvUpExpPow => Tuning.Value(GameDataKeys.Define_USERLEVEL_EXP_POW);

        /// <summary>
        /// The base value times the power factor raised to the level minus one, with the fraction
        /// cut off. With a base of 100 and a factor of 1.5, level 1 needs 100, level 2 needs 150
        /// and level 3 needs 225.
        /// </summary>
        public int NeedUserLvUpExp => IsUserLvMax ? 0 : (int)(MathF.Pow(UserLvUpExpPow, UserLv - 1) * UserLvUpExpConditionBaseValue);

        /// <summary>The level was at its maximum when this run began.</summary>
        public bool IsUserLvMax { get; private set; }

        /// <summary>
        /// Compared afresh at each call, so it turns true with the level-up that reaches the
        /// maximum, while IsUserLvMax keeps what Init_Func found.
        /// </summary>
        private bool IsAtMaxLv => UserLv >= Tuning.Value(GameDataKeys.Define_USERLEVEL_MAX);

        /// <param name="totalExp">The experience that the caller counts as available; a check may include what is still flying in.</param>
        public bool TryUserLvUp_Func(int totalExp, bool isJustCheck = false)
        {
            // The maximum has to be tested as well as the experience: once IsUserLvMax is set the
            // need is 0, and any total from 0 up would pass.
            if (IsAtMaxLv || totalExp < NeedUserLvUpExp) return false;
            if (isJustCheck) return true;
            // The caller's total may include experience not yet owned, so the spending decides,
            // and a refusal leaves the level alone. It has to come before the level rises, or the
            // price would be that of the next level. The save is left to the end, where it covers
            // both changes.
            if (!Instance.item.TryControlItem_Func(ValueControlType.Spend, ItemType.Exp, NeedUserLvUpExp, isSave: false)) return false;

            int level = ++Record.userLv;
            Instance.log.SetUserLvUp_Func(level);
            Saving.Soon();
            userLvUpObs.Notify_Func(level);
            return true;
        }

        /// <summary>The diamonds for reaching that level.</summary>
        public int GetUserLvUpRewardQuantity_Func(int userLv)
        {
            // With an interval of 10, levels 11, 21 and 31 get the high reward, since 10, 20 and
            // 30 leave no remainder, while level 10 gets the low one. The interval must not be 0.
            bool isMilestone = (userLv - 1) % Tuning.Count(GameDataKeys.Define_USERLEVEL_REWARD_INTERVAL) == 0;
            return Tuning.Count(isMilestone ? GameDataKeys.Define_USERLEVEL_REWARD_HIGH : GameDataKeys.Define_USERLEVEL_REWARD_LOW);
        }

        public int GetUserPower_Func() => Hero.PowerOf(Record.haveHeroDataList);

        /// <summary>
        /// By default the delegate is also called at once with the current level, so a display need
        /// not wait for the next level-up; that call needs a loaded record.
        /// </summary>
        public void Subscribe_UserLvUp_Func(Action<int> del, bool isCallback = true)
        {
            userLvUpObs.Subscribe_Func(del);
            if (isCallback) del(UserLv);
        }

        public void Unsubscribe_UserLvUp_Func(Action<int> del) => userLvUpObs.Unsubscribe_Func(del);

        public int GetTimeWarpUseCnt_Func() => Record.timeWarpUseCnt;

        public DateTime GetTimeWarpUsedTime_Func() => Record.TimeWarpUsedTime;

        /// <summary>
        /// Counts down to the next midnight and does not depend on when a time warp was last used.
        /// </summary>
        public TimeSpan GetTimeWarpRemain_Func() => TimeSystem_Manager.GetRemainMidNight_Func();

        public void OnTimeWarp_Func(bool isSave = true)
        {
            // Set before the count, so that a subscriber told of the new count already reads the
            // new time.
            Record.TimeWarpUsedTime = TimeSystem_Manager.Now;
            SetTimeWarpCount(Record.timeWarpUseCnt + 1, isSave);
        }

        public void ResetTimeWarpCnt_Func(bool isSave = true)
        {
            // A reset stamps the time too, so the stored time is that of the last use or reset,
            // whichever came later.
            Record.TimeWarpUsedTime = TimeSystem_Manager.Now;
            SetTimeWarpCount(0, isSave);
        }

        public void Subscribe_TimeWarpCnt_Func(Action<int> del, bool isCallback = true)
        {
            timeWarpObs.Subscribe_Func(del);
            if (isCallback) del(Record.timeWarpUseCnt);
        }

        public void Unsubscribe_TimeWarpCnt_Func(Action<int> del) => timeWarpObs.Unsubscribe_Func(del);

        public void SetAddPlayTime_Func(double secTime)
        {
            // The play-time routine passes the real seconds since its last call. They are added
            // first, so that the minutes sent to the log include them.
            Record.playTime += secTime;
            LogSystem_Manager.Instance.SetPlayTimeMin_Func(GetPlayTimeMin_Func());
            Saving.Soon();
        }

        public int GetPlayTimeMin_Func() => Record.TotalPlayTimeMin;

        public DateTime GetGameBeginTime_Func() => Record.BeginTime;

        /// <summary>0 on the calendar day of the first start, 1 on the next, and so on.</summary>
        public int GetPlayTimeDay_Func() => Math.Max(0, (TimeSystem_Manager.Now - Record.BeginTime.Date).Days);

        public void SetRetention_Func(int playDay)
        {
            // The stored day only rises: after day 5, a call with 5 or 3 neither logs nor saves.
            if (playDay <= Record.userLogData.retention) return;

            Record.userLogData.retention = playDay;
            LogSystem_Manager.Instance.SetRetention_Func(playDay);
            Saving.Soon();
        }

        public int GetTotalUseDia_Func() => Record.totalUseDia;

        public void SetUseDia_Func(int quantity, bool isSave = true, bool isLog = true)
        {
            Record.totalUseDia = Saturating.Add(Record.totalUseDia, quantity);
            Saving.Soon(isSave);
            // The log gets this one amount, not the running total.
            if (isLog) LogSystem_Manager.Instance.SetUseDia_Func(quantity);
        }

        public bool GetBgm_Func() => Record.isBgm;

        public void SetBgm_Func(bool isOn)
        {
            Record.isBgm = isOn;
            Saving.Soon();
        }

        public bool GetSfx_Func() => Record.isSfx;

        public void SetSfx_Func(bool isOn)
        {
            Record.isSfx = isOn;
            Saving.Soon();
        }

        public LanguageType GetLanguageType_Func() => EnumChange.GetLanguageType_Func(Record.languageID);

        public void SetLanguageType_Func(LanguageType languageType, bool isSave = true)
        {
            Record.languageID = EnumChange.GetEnumID_Func(languageType);
            Saving.Soon(isSave);
        }

        /// <summary>Whether the question about tracking has been answered.</summary>
        public bool GetATT_Func() => Record.isIDFA;

        public void SetAttDone_Func()
        {
            // Nothing here sets the answer back to false.
            Record.isIDFA = true;
            Saving.AtOnce();
        }

        public bool GetPrivacyPolicyAgree_Func() => Record.isPrivacyPolicy;

        public void SetPrivacyPolicyAgree_Func()
        {
            Record.isPrivacyPolicy = true;
            Saving.AtOnce();
        }

        public bool GetLvResetFree_Func() => Record.isLvResetFree;

        public void SetLvResetFree_Func(bool isSave = true)
        {
            Record.isLvResetFree = true;
            Saving.AtOnce(isSave);
        }

        /// <summary>Safe to ask before the record is loaded.</summary>
        public bool GetIsPrologueDone_Func() => Instance is { userData.isPrologueDone: true };

        public void SetIsPrologueDone_Func()
        {
            Record.isPrologueDone = true;
            Saving.Soon();
        }

        /// <summary>
        /// Runs again if a fallback record is bound, so the flag follows the record in use.
        /// </summary>
        internal void Init_Func() => IsUserLvMax = IsAtMaxLv;

        private void SetTimeWarpCount(int count, bool isSave)
        {
            Record.timeWarpUseCnt = count;
            // Comes after the record is written, so a subscriber that reads the count back gets
            // the same number.
            timeWarpObs.Notify_Func(count);
            Saving.Soon(isSave);
        }
    }
}
