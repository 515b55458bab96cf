/*
 * Forwards field questions and orders to the current IFieldSystemControl, so callers need not know
 * whether the lobby or a stage is active. Init_Func runs first with layer 0 and then with layer 1;
 * after that Activate_Func must choose a field before anything that goes through Current is
 * called. The class also keeps the field state, the power ranking of the heroes and four observers
 * through which others follow state, stage, field and type changes. CleanField_Cor empties the
 * field through a fixed series of steps.
 */
namespace Driftward.Game;

/// <summary>The way to whichever field is current, the lobby or a stage, and the owner of the field's state and events.</summary>
public sealed partial class FieldSystem_Manager : Component
{
    public static FieldSystem_Manager Instance = null!;

    /// <summary>
    /// CleanField_Cor runs these from top to bottom. The first entry is a lambda so that Instance
    /// is read when the step runs; a method group would bind whatever Instance held when this
    /// static array was built.
    /// </summary>
    private static readonly Action[] CleanUpSteps =
    [
        () => FieldItemControl_Manager.Instance.CollectItemAll_Func(),
        TombStone_Script.DeactivateAll_Func,
        SkillData_Warning.WarningAllClear_Func,
        Projectile_Script.DeactivateAll_Func,
        SkillData_Function_Jump.DeactivateAll_Func,
        Effect_Script.DeactivateAll_Func,
        Zone_Script.DeactiveAll_Func,
        Abnormal_Script.DeactivateAll_Func,
        Character_Script.DeactivateAll_Func,
        UI_Abnormal_Manager.DeactivateAll_Func,
    ];

    public readonly SortingOrderController sortingOrderController = new();
    public required StageSystem_Manager stageSystemManager;
    public required Field_Lobby_Manager field_Lobby_Manager;
    public required FieldItemControl_Manager fieldItemControl_Manager;

    /// <summary>
    /// Strongest first, but only as of the last SetStrongerHero_Func. A change in a hero's power
    /// does not move it until that method runs again.
    /// </summary>
    private readonly List<Hero_Script> strongerHeroClassList = [];
    private readonly Observer_Action<FieldState> fieldStateObsClass = new();
    private readonly Observer_Action<StageEvent> stageEventObs = new();
    private readonly Observer_Action<FieldEvent> fieldEventObs = new();
    private readonly Observer_Action<FieldSystem_Script.FieldType> fieldTypeObs = new();
    private FieldState fieldState;
    /// <summary>
    /// Null until the first Activate_Func. GetFieldType then answers None, so IsLobby and IsStage
    /// are both false, while everything that goes through Current throws.
    /// </summary>
    private IFieldSystemControl? currentIFieldControl;

    /// <summary>In Event a transition is under way: the timer rests and deaths decide nothing.</summary>
    public enum FieldState { None = 0, Playing = 10, Event = 20 }

    public enum StageEvent { None = 0, Enter = 10 }

    public enum FieldEvent { None = 0, Enter = 10, Clear = 20, Exit = 30 }

    public FieldSystem_Script.FieldType GetFieldType => currentIFieldControl?.GetFieldType ?? FieldSystem_Script.FieldType.None;
    public FieldState GetFieldState => fieldState;
    public bool IsLobby => GetFieldType == FieldSystem_Script.FieldType.Lobby;
    public bool IsStage => GetFieldType == FieldSystem_Script.FieldType.Stage;
    public bool IsPlaying => fieldState == FieldState.Playing;

    private IFieldSystemControl Current => currentIFieldControl ?? throw new InvalidOperationException("No field is current yet.");

    /// <summary>
    /// Layer 0 sets the shared instances and rolls the drop arcs; layer 1 builds the item pools.
    /// The order matters because a pooled item, when it is initialised, reads
    /// FieldItemControl_Manager.Instance and takes one of those arcs.
    /// </summary>
    public void Init_Func(int layer)
    {
        if (layer == 0)
        {
            Instance = this;
            field_Lobby_Manager.Init_Func();
            fieldItemControl_Manager.Init_Func(0);
            stageSystemManager.Init_Func();
        }
        else if (layer == 1)
        {
            fieldItemControl_Manager.Init_Func(1);
            StartRoutine(sortingOrderController.SetImageLayer_Cor());
        }
    }

    /// <summary>
    /// The control is stored before the notification, so an observer that asks IsLobby or
    /// GetHeroClassList_Func already gets the new field. The sorting offset and the ranking are
    /// still the old ones at that moment. Ranking comes last because it reads the heroes of the new
    /// field.
    /// </summary>
    public void Activate_Func(IFieldSystemControl control, float sortingOrderOffsetY, bool isSetStrongerHero)
    {
        currentIFieldControl = control;
        fieldTypeObs.Notify_Func(control.GetFieldType);
        sortingOrderController.SetOffset_Func(sortingOrderOffsetY);
        if (isSetStrongerHero) SetStrongerHero_Func();
    }

    /// <summary>Ranks the field's heroes. They leave the ranking only by dying.</summary>
    public void SetStrongerHero_Func()
    {
        // Heroes already ranked are kept and not added twice, so this can be called again after
        // each new arrival. The sort then covers old and new together.
        foreach (var hero in GetHeroClassList_Func())
            if (!strongerHeroClassList.Contains(hero)) strongerHeroClassList.Add(hero);
        strongerHeroClassList.Sort(StrongerSort.instance);
    }

    /// <summary>An index past the end gives the weakest hero.</summary>
    public Hero_Script? GetStrongerHeroClass_Func(int index) =>
        strongerHeroClassList.Count > 0 ? strongerHeroClassList[Math.Min(index, strongerHeroClassList.Count - 1)] : null;

    public void RemoveAgent_Func(Character_Script charClass) => Current.RemoveAgent_Func(charClass);
    public List<NavAgent_Script> GetAllAgentList_Func() => Current.GetAllAgentList_Func();
    /// <summary>
    /// Goes through the walkable check, so the result may be moved from the point first drawn to
    /// the closest valid one.
    /// </summary>
    public Vector2 GetRandPosInFieldArea_Func() => Current.GetRandPosInFieldArea_Func(isCheckValidPos: true);
    public NavMap2D_Script GetNavMapClass_Func() => Current.GetNavMapClass_Func();
    public FieldSystem_Script.FieldSizeData GetFieldSizeData_Func() => Current.GetFieldSizeData_Func();
    public Vector2 GetFieldCenterPos_Func() => Current.GetFieldCenterPos_Func();
    public void KilledMonster_Func(Monster_Script monsterClass, bool isLog) => Current.KilledMonster_Func(monsterClass, isLog);
    public Monster_Script[] GetMonsterClassArr_Func() => Current.GetMonsterClassArr_Func();
    public List<Monster_Script> GetMonsterList_Func() => Current.GetMonsterList_Func();
    public Hero_Script PlacementUserHero_Func(int userHeroKey, int partyOrderID) =>
        Current.PlacementUserHero_Func(userHeroKey, partyOrderID);
    public Hero_Script[] GetHeroClassArr_Func() => Current.GetHeroClassArr_Func();
    public List<Hero_Script> GetHeroClassList_Func() => Current.GetHeroClassList_Func();

    /// <summary>A copy of the living characters of one side.</summary>
    public Character_Script[] GetCharClassArr_Func(CharacterType side) => side switch
    {
        CharacterType.Hero => GetHeroClassArr_Func(),
        CharacterType.Monster => GetMonsterClassArr_Func(),
        _ => [],
    };

    /// <summary>
    /// The hero leaves the ranking before the field hears of the death, so whatever the field does
    /// in response can no longer pick the dead hero as the strongest. Removing a hero who was never
    /// ranked does nothing.
    /// </summary>
    public void KilledHero_Func(Hero_Script heroClass)
    {
        strongerHeroClassList.Remove(heroClass);
        Current.KilledUserHero_Func(heroClass);
    }

    /// <summary>
    /// The list is handed out even when the answer is false, and is then empty. It is the field's
    /// live list, so killing monsters while looping over it changes it underfoot.
    /// </summary>
    public bool TryGetMonsterList_Func(out List<Monster_Script> monsterList) => (monsterList = GetMonsterList_Func()).Count > 0;

    /// <summary>The point itself where it can be walked on, else the closest point that can.</summary>
    public Vector2 GetValidPos_Func(Vector2 checkPos) => GetNavMapClass_Func().GetValidPos_Func(checkPos);

    /// <summary>Spawns a monster that no field knows of yet.</summary>
    public Monster_Script GenerateMonster_Func(MonsterType monsterType, int lv, Vector2 spawnPos, MonsterGrade monsterGrade, float height)
    {
        // Only ChapBoss has a pool of its own; the other grades share the normal one. The monster
        // comes back in no list: FieldRoster.SpawnMonster adds it to the living and to the agents,
        // and another caller must do the same. An empty result from the pool throws.
        var pool = monsterGrade == MonsterGrade.ChapBoss ? PoolingType.Monster_ChapBoss_Prefab : PoolingType.Monster_Normal_Prefab;
        var monster = FieldPool.Take<Monster_Script>(pool);
        monster.Spawn_Func(monsterType, lv, spawnPos, monsterGrade, height);
        return monster;
    }

    /// <summary>
    /// The field is written before the notification, so subscribers who read GetFieldState see the
    /// new value. Setting the same state again notifies again.
    /// </summary>
    public void SetState_Func(FieldState state)
    {
        fieldState = state;
        fieldStateObsClass.Notify_Func(state);
    }

    public void Subscribe_FieldState_Func(Action<FieldState> del) => fieldStateObsClass.Subscribe_Func(del);
    public void Unsubscribe_FieldState_Func(Action<FieldState> del) => fieldStateObsClass.Unsubscribe_Func(del);
    public void Subscribe_StageEvent_Func(Action<StageEvent> del) => stageEventObs.Subscribe_Func(del);
    public void Unsubscribe_StageEvent_Func(Action<StageEvent> del) => stageEventObs.Unsubscribe_Func(del);
    public void Subscribe_FieldEvent_Func(Action<FieldEvent> del) => fieldEventObs.Subscribe_Func(del);
    public void Unsubscribe_FieldEvent_Func(Action<FieldEvent> del) => fieldEventObs.Unsubscribe_Func(del);
    public void Subscribe_FieldType_Func(Action<FieldSystem_Script.FieldType> del) => fieldTypeObs.Subscribe_Func(del);
    public void Unsubscribe_FieldType_Func(Action<FieldSystem_Script.FieldType> del) => fieldTypeObs.Unsubscribe_Func(del);
    public void Notify_StageEvent_Func(StageEvent stageEvent) => stageEventObs.Notify_Func(stageEvent);
    public void Notify_FieldEvent_Func(FieldEvent fieldEvent) => fieldEventObs.Notify_Func(fieldEvent);

    /// <summary>Empties the field, one kind of thing a step so that no step releases everything at once.</summary>
    public IEnumerator CleanField_Cor()
    {
        // The routine yields after each of the ten steps, and then runs the whole series once more
        // without yielding. The field counts as empty only when the routine has ended, so a caller
        // must wait for it to finish before filling the field again.
        foreach (var step in CleanUpSteps)
        {
            Callback.Raise(step);
            yield return null;
        }

        // The characters go almost last, and until then they can still shoot, cast and drop things.
        foreach (var step in CleanUpSteps)
            Callback.Raise(step);
    }

    /// <summary>Puts the hero with more power first.</summary>
    public sealed class StrongerSort : IComparer<Hero_Script>
    {
        public static readonly StrongerSort instance = new();

        /// <summary>
        /// The operands are swapped to sort downwards: for x with power 300 and y with 500, 500 is
        /// compared with 300, the result is positive and x goes after y. Equal powers give 0, and
        /// List.Sort promises no order among those. Neither hero may be null.
        /// </summary>
        public int Compare(Hero_Script? x, Hero_Script? y) => y!.GetHeroPower.CompareTo(x!.GetHeroPower);
    }
}
