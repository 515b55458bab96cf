/*
 * Polls the pointer each frame and hands a tap released on a playing stage field to OnTap. Search
 * gathers living monsters and resources around the point into two shared lists and returns the
 * highest rank found; OnTap then gives the matching order and empties the lists. Moves go through
 * OrderMove, which filters repeated taps and tells HeroMoveControl to await the first arrival.
 * Init_Func for layer 0 must come first, as it sets Instance, the search buffer and the polling
 * loop.
 */
namespace Driftward.Game;

/// <summary>Turns taps on a stage field into orders for all heroes.</summary>
public sealed partial class UserControl_Manager : Component
{
    public static UserControl_Manager Instance = null!;

    public required UserFieldTouch_Script userFieldTouchClass;

    private readonly List<Monster_Script> monsterClassList = [];
    private readonly List<FieldResource_Script> fieldResourceClassList = [];
    private readonly HeroMoveControl heroMoveControlClass = new();
    private Collider[] touchedColArr = [];
    private bool isTouchUi;
    /// <summary>
    /// Starts far off, so that an early first tap is not taken for a repeat while game time is
    /// still within the retouch interval.
    /// </summary>
    private Vector2 previousTouchPos = new(9999999);
    private double previousTouchTime;

    /// <summary>What a tap found. The higher value wins.</summary>
    public enum OrderState { MoveOverThere = 0, CollectStorage = 10, CloseResource = 20, AttackMonster = 30 }

    private static DataBase_Manager.Order Orders => DataBase_Manager.Instance.order;

    public void Init_Func(int layer)
    {
        if (layer != 0) return;
        Instance = this;
        touchedColArr = new Collider[Orders.touchMaxSearch];
        userFieldTouchClass.Init_Func();
        StartRoutine(Update_Cor());
    }

    public void OnFlagging_Func(Vector2 pos, bool isSortingOrder) => userFieldTouchClass.Activate_Func(pos, isSortingOrder);
    public void ArriveHero_Func() => heroMoveControlClass.ArriveHero_Func();
    public bool CheckWaitWhenArriveByMoveOrder_Func() => heroMoveControlClass.CheckWaitWhenArriveByMoveOrder_Func();

    /// <summary>Forgets the last move order, so that its wait cannot release heroes whom the stage has put on hold since.</summary>
    public void ForgetMoveOrder_Func() => heroMoveControlClass.Deactivate_Func(isMoveFocusTown: false, isInit: true);

    private IEnumerator Update_Cor()
    {
        while (true)
        {
            // The press decides whom the tap belongs to, so one that starts on a button and is
            // released over the field gives no order.
            if (Pointer.WasPressed) isTouchUi = JamUtil.IsPointerOverUIObject();
            else if (Pointer.WasReleased && !isTouchUi && FieldSystem_Manager.Instance is { IsStage: true, IsPlaying: true })
                Callback.Raise(OnTap, Pointer.Position);
            yield return null;
        }
    }

    private void OnTap(Vector2 screenPos)
    {
        var pos = FieldSystem_Manager.Instance.GetValidPos_Func(CameraSystem_Manager.Instance.GetWorldPos_Func(screenPos));
        var heroes = FieldSystem_Manager.Instance.GetHeroClassArr_Func();
        switch (Search(pos))
        {
            case OrderState.AttackMonster:
                // Targets are dealt in turn: five heroes and two monsters give 0, 1, 0, 1, 0. The
                // list cannot be empty here, because this rank is returned only after a monster
                // was added.
                for (int i = 0; i < heroes.Length; i++) heroes[i].SetOrder_AttackMonster_Func(monsterClassList[i % monsterClassList.Count]);
                break;
            case OrderState.CloseResource:
                for (int i = 0; i < heroes.Length; i++)
                    heroes[i].SetOrder_HitResource_Func(fieldResourceClassList[i % fieldResourceClassList.Count]);
                break;
            case OrderState.MoveOverThere:
                OrderMove(heroes, pos);
                break;
        }
        // Search only adds to these lists, so targets left in them would be handed out again at
        // the next tap.
        monsterClassList.Clear();
        fieldResourceClassList.Clear();
    }

    /// <summary>Looks in widening circles, and stops at the first that holds anything.</summary>
    private OrderState Search(Vector2 pos)
    {
        int radiusNum = StageSystem_Manager.Instance.GetStageFieldType == StageFieldType.WorldBoss ? 3 : 2;
        var found = OrderState.MoveOverThere;
        for (int pass = 0; pass < radiusNum && found == OrderState.MoveOverThere; pass++)
        {
            int count = Triggers.OverlapCircle(
                pos, Orders.touchRangeArr[pass], DataBase_Manager.Field.LayerMask_FieldSearchable, touchedColArr);
            // Only the first count slots belong to this pass; later ones may hold colliders from
            // earlier searches. Hits are still noted after a higher rank is found, so that the
            // heroes can be spread over all the targets.
            foreach (var collider in touchedColArr.AsSpan(0, count))
                if (Note(collider.Node) is var rank && rank > found) found = rank;
        }
        return found;
    }

    private OrderState Note(Node touched)
    {
        if (touched.Get<FieldResource_Script>() is { } resource)
        {
            fieldResourceClassList.Add(resource);
            return OrderState.CloseResource;
        }
        if (touched.Get<IFieldSearchable>() is not { } searchable || !searchable.IsAlive_Func()) return OrderState.MoveOverThere;
        if (searchable is not Monster_Script monster)
            return searchable.GetType_Func() == FieldSearchableType.Storage ? OrderState.CollectStorage : OrderState.MoveOverThere;
        monsterClassList.Add(monster);
        return OrderState.AttackMonster;
    }

    private void OrderMove(Hero_Script[] heroes, Vector2 pos)
    {
        // A repeat must be close in both time and place. It leaves the remembered time and point
        // alone, so with an interval of 0.5, a tap at 10.4 after an order at 10.0 is a repeat,
        // while one at 10.6 gives a new order.
        bool isRepeat = Time.Game <= previousTouchTime + Orders.retouchIntervalGap
            && pos.CheckDistance_Func(previousTouchPos, Orders.retouchDistanceGap);
        if (!isRepeat)
        {
            (previousTouchTime, previousTouchPos) = (Time.Game, pos);
            float range = Orders.targetPosRange;
            foreach (var hero in heroes)
            {
                // Each hero gets a random point of its own in a square around the tap, so that
                // they do not all head for one spot.
                var scatter = new Vector2(Rng.Range(-range, range), Rng.Range(-range, range));
                hero.SetOrder_MoveOverThere_Func(pos + scatter, isPeriodOrder: true, isWaitForNextOrder: false);
            }
            heroMoveControlClass.OnMoveOrder_Func();
        }
        // A repeated tap still shows the marker, though it gives no order.
        OnFlagging_Func(pos, isSortingOrder: true);
    }

    /// <summary>Tells taps on the screens from taps on the field.</summary>
    public static class JamUtil
    {
        public static bool IsPointerOverUIObject() => GetPointerOverUIObject() is not null;
        public static Node? GetPointerOverUIObject() => Pointer.HitTest(Pointer.Position)?.Node;
    }
}
