/*
 * Lets other code follow the roster: level and grade, for one hero or for all, the number of
 * heroes, and equipment. The observers of a single hero sit in dictionaries by hero key, come into
 * being with the first subscription and go when RemoveHero_Func removes the hero. The methods that
 * change a hero write the data first and notify afterwards, so a subscriber reads the new state.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    public sealed partial class Hero
    {
        private readonly Observer_Action levelObs = new();
        private readonly Observer_Action gradeObs = new();
        private readonly Observer_Action userHeroNumChanged = new();
        private readonly Observer_Action<int, int> onEquipChangedObs = new();
        /// <summary>
        /// Subscribing is what creates an entry; notifying and unsubscribing look up without
        /// adding, so a hero nobody watches has none.
        /// </summary>
        private readonly Dictionary<int, Observer_Action<int>> levelObserverDic = [];
        private readonly Dictionary<int, Observer_Action<HeroGrade>> gradeObserverDic = [];

        public void Subscribe_Level_Func(Action del) => levelObs.Subscribe_Func(del);

        public void Unsubscribe_Level_Func(Action del) => levelObs.Unsubscribe_Func(del);

        public void Subscribe_Level_Func(int userHeroKey, Action<int> del, bool isCallback = true)
        {
            levelObserverDic.GetOrNew(userHeroKey).Subscribe_Func(del);
            // The immediate call needs an owned key: any other gives null here, and reading its
            // level throws with the subscription already made.
            if (isCallback) del(GetUserHeroData_Func(userHeroKey).level);
        }

        /// <summary>Harmless for a hero that has been removed meanwhile.</summary>
        public void Unsubscribe_Level_Func(int userHeroKey, Action<int> del) =>
            levelObserverDic.GetValueOrDefault(userHeroKey)?.Unsubscribe_Func(del);

        public void Subscribe_Grade_Func(Action del) => gradeObs.Subscribe_Func(del);

        public void Unsubscribe_Grade_Func(Action del) => gradeObs.Unsubscribe_Func(del);

        public void Subscribe_Grade_Func(int userHeroKey, Action<HeroGrade> del, bool isCallback = true)
        {
            gradeObserverDic.GetOrNew(userHeroKey).Subscribe_Func(del);
            if (isCallback) del(GetUserHeroData_Func(userHeroKey).heroGrade);
        }

        public void Unsubscribe_Grade_Func(int userHeroKey, Action<HeroGrade> del) =>
            gradeObserverDic.GetValueOrDefault(userHeroKey)?.Unsubscribe_Func(del);

        public void Subscribe_UserHeroNumChanged_Func(Action del) => userHeroNumChanged.Subscribe_Func(del);

        public void Unsubscribe_UserHeroNumChanged_Func(Action del) => userHeroNumChanged.Unsubscribe_Func(del);

        /// <summary>Raised with the hero's key and the piece's, or -1 when the piece was taken off.</summary>
        public void Subscribe_OnEquipChanged_Func(Action<int, int> del) => onEquipChangedObs.Subscribe_Func(del);

        public void Unsubscribe_OnEquipChanged_Func(Action<int, int> del) => onEquipChangedObs.Unsubscribe_Func(del);

        /// <summary>Sorts first, so that the subscribers find the heroes in order.</summary>
        public void Notify_UserHeroNumChanged_Func(bool isSave = false)
        {
            Sort_Func();
            userHeroNumChanged.Notify_Func();
            Saving.Soon(isSave);
        }

        /// <summary>
        /// The hero's own subscribers get the new level first; the general ones get no argument and
        /// must look for the change themselves.
        /// </summary>
        private void NotifyLevel(UserData_Hero heroData)
        {
            levelObserverDic.GetValueOrDefault(heroData.userHeroKey)?.Notify_Func(heroData.level);
            levelObs.Notify_Func();
        }

        /// <summary>
        /// OnEvolve_Func moves the hero between the grade lists before this, so a subscriber asking
        /// for a grade's heroes finds it in its new place.
        /// </summary>
        private void NotifyGrade(UserData_Hero heroData)
        {
            gradeObserverDic.GetValueOrDefault(heroData.userHeroKey)?.Notify_Func(heroData.heroGrade);
            gradeObs.Notify_Func();
        }
    }
}
