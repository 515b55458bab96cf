/*
 * Binds the functions of one set to their zone and runs them. Init_Func hands the zone to the
 * functions, and Activate_Func gives them the caster at each opening and starts one repeating
 * routine per stay entry. Ticks fetch the members of focusTarget from the zone, whereas
 * OnEnter_Func and OnExit_Func are given their member by the collider.
 */
namespace Driftward.Game;

public sealed partial class Zone_Script
{
    /// <summary>What a zone does when somebody enters or leaves it, and on a beat to those of one kind who stay.</summary>
    public sealed class InternalZoneData
    {
        public required FieldSearchableType focusTarget;
        public StayData[] stayDataArr = [];
        public ZoneData_Function? enterFunctionClass, exitFunctionClass;
        public EffectType enterCharEff, exitCharEff;

        private Zone_Script zoneClass = null!;

        public FieldSearchableType FocusTarget => focusTarget;

        /// <summary>
        /// Enter and exit functions are optional; OfType drops the null ones.
        /// </summary>
        private IEnumerable<ZoneData_Function> Functions =>
            stayDataArr.Select(stay => stay.functionClass).Append(enterFunctionClass).Append(exitFunctionClass).OfType<ZoneData_Function>();

        /// <summary>
        /// Must come before Activate_Func, and stayID must be a valid index into stayDataArr.
        /// </summary>
        public void SetData_Func(int stayID, float interval) => stayDataArr[stayID].interval = interval;

        internal void Init_Func(Zone_Script zone)
        {
            zoneClass = zone;
            foreach (var function in Functions)
                function.Init_Func(zone);
        }

        internal void Activate_Func(Character_Script caster)
        {
            foreach (var function in Functions)
                function.SetData_Func(caster);
            // The interval is read here, once per opening, so changing it later does not alter a
            // running tick. An interval of 2 brings the first tick after 2 seconds.
            foreach (var stay in stayDataArr)
                zoneClass.StartRoutine(Ticker.Repeat_Cor(stay.interval, () => Tick(stay), isFirstAtOnce: false));
        }

        internal void OnEnter_Func(IFieldSearchable member) => Run(enterFunctionClass, enterCharEff, member);

        internal void OnExit_Func(IFieldSearchable member) => Run(exitFunctionClass, exitCharEff, member);

        private static void Run(ZoneData_Function? function, EffectType effect, IFieldSearchable member)
        {
            // Without a function the effect is not played either.
            if (function is null)
                return;

            function.Activate_Func(member);
            CombatCue.Play(effect, member);
        }

        private void Tick(StayData stay)
        {
            // Reversing copies the list, which a member leaves the moment it dies.
            if (zoneClass.TryGetList_Func(focusTarget, out var members))
            {
                foreach (var member in Enumerable.Reverse(members))
                    stay.functionClass.Activate_Func(member);
            }

            // Plays at the zone's position on each beat, even when nobody is inside.
            CombatCue.Play(stay.intervalEffect, zoneClass.Node.Position);
        }

        /// <summary>A function that ticks, first one interval after the opening.</summary>
        public sealed class StayData
        {
            public required ZoneData_Function functionClass;
            public float interval = 1;
            public EffectType intervalEffect;
        }
    }
}
