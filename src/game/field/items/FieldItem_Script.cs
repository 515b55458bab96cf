namespace Driftward.Game;

/// <summary>A dropped item. It jumps out along its own arc, and flies to the hero who touches it, or by itself after a while.</summary>
public class FieldItem_Script : Component, IPooler
{
    /// <summary>Seconds on the ground before it can be picked up.</summary>
    private const float RestTime = 1;

    /// <summary>Lifts a flying item over whoever stands at its height.</summary>
    private const int FlightOrderOffset = 5;

    public required FieldItemType fieldItemType;
    public required SpriteView bodyRend;
    public required Visual shadowRend;
    public required CircleCollider circleCol;

    /// <summary>The share of the flight after a touch that is covered in a second.</summary>
    public required float moveSpeed;

    private Node pivotTrf = null!;
    private Tween jumpSeq = null!;
    private float randPosY;
    private Hero_Script? collecterCharClass;

    public FieldItemType FieldItemType => fieldItemType;
    public int ItemValue { get; private set; }

    private static FieldSystem_Manager.SortingOrderController Sorting => FieldSystem_Manager.Instance.sortingOrderController;

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public virtual void Init_Func()
    {
        var manager = FieldItemControl_Manager.Instance;
        pivotTrf = manager.Node.AddChild(Node.Name + "_Pivot");
        pivotTrf.AddChild(Node);

        var arc = manager.GetDropData_Func();
        randPosY = arc.posY;
        var jump = new Tween(
            arc.duration, t => Node.LocalPosition = new Vector2(arc.posX * t, arc.posY * t + 4 * arc.jumpPower * t * (1 - t)));
        jumpSeq = new TweenSequence().Then(jump.Eased(manager.GetCurve_Func())).Wait(RestTime).Then(() => circleCol.Enabled = true).Kept();
        Deactivate_Func(isInit: true);
    }

    public virtual void Activate_Func(Vector2 worldPos, int itemValue, Hero_Script? collecterHeroClass)
    {
        (collecterCharClass, ItemValue) = (collecterHeroClass, itemValue);
        pivotTrf.Shown = Node.Shown = true;
        pivotTrf.Position = worldPos;
        Node.LocalPosition = Vector2.Zero;
        jumpSeq.Restart();
        bodyRend.Order = Sorting.GetSortingOrder_Func(worldPos.Y + randPosY);
        shadowRend.Order = bodyRend.Order - 1;
        StartRoutine(AutoCollect_Cor());
    }

    /// <summary>Hiding the pivot ends the item's routines.</summary>
    public virtual void Deactivate_Func(bool isInit = false)
    {
        circleCol.Enabled = pivotTrf.Shown = false;
        jumpSeq.Pause();
        if (!isInit) FieldItemControl_Manager.Instance.ReturnItem_Func(this);
    }

    /// <summary>A hero has touched the item. Only the first one gets it.</summary>
    public void CorrectItem_Func(Hero_Script heroClass)
    {
        if (!circleCol.Enabled) return;
        circleCol.Enabled = false;
        StartRoutine(PickUp_Cor(heroClass));
    }

    public void CollectImmediately_Func() => OnCollect_Func(collecterCharClass);

    /// <summary>Only the lobby's items are worth anything.</summary>
    public void OnCollect_Func(Hero_Script? nearestHeroClass)
    {
        Deactivate_Func();
        if (!FieldSystem_Manager.Instance.IsLobby) return;
        bool isGold = fieldItemType == FieldItemType.Gold;
        if (nearestHeroClass is not null)
            nearestHeroClass.CollectFieldItem_Func(isGold, ItemValue);
        else
            UserSystem_Manager.Instance.item.TryControlItem_Func(
                UserSystem_Manager.ValueControlType.Earn, isGold ? ItemType.Gold : ItemType.Star, ItemValue, true, false, true);
    }

    private IEnumerator AutoCollect_Cor()
    {
        while (true)
        {
            yield return Coroutine_C.GetWaitForSeconds_Cor(DataBase_Manager.Instance.field.fieldItemAutoCollectTime);
            if (FindCollector() is not { } hero) continue;
            var from = Node.Position;
            float rate = 0;
            for (; rate < 1 && hero.IsAlive; rate += Time.Delta)
            {
                Node.Position = Vector2.Lerp(from, hero.GetBonePos_Func(BoneType.Hitted), rate);
                yield return null;
            }
            if (rate < 1) continue;
            OnCollect_Func(hero);
            yield break;
        }
    }

    private Hero_Script? FindCollector()
    {
        if (collecterCharClass is { IsAlive: true }) return collecterCharClass;
        var nearest = SkillData_FocusTarget_Character.GetCharClassArr_Func(
            Node.Position, CharacterType.Hero, SkillData_FocusTarget_Character.TargetConditionType.Nearest, 1, null);
        return nearest is [Hero_Script { IsAlive: true } hero, ..] ? hero : null;
    }

    /// <summary>A dead hero leaves the item hanging, until it flies off by itself.</summary>
    private IEnumerator PickUp_Cor(Hero_Script hero)
    {
        var from = Node.Position;
        for (float rate = 0; rate < 1;)
        {
            bodyRend.Order = Sorting.GetSortingOrder_Func(Node.Position.Y) + FlightOrderOffset;
            if (hero.IsAlive)
            {
                Node.Position = Vector2.Lerp(from, hero.GetBonePos_Func(BoneType.Hitted), rate);
                rate += moveSpeed * Time.Delta;
            }
            yield return null;
        }
        OnCollect_Func(hero);
    }
}
