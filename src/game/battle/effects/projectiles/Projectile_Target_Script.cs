namespace Driftward.Game;

/// <summary>Finds whom a projectile hits. A result is valid until that projectile's next search.</summary>
public sealed class Projectile_Target_Script : Component
{
    public const int HitColArrMaxNum = 10;

    private static readonly Collider[] HitColArr = new Collider[HitColArrMaxNum];

    /// <summary>Whether an area search takes up to <see cref="targetNum"/> targets, rather than one.</summary>
    public bool isRangeDeal;

    /// <summary>Whether every hit on the way widens into an area search, rather than the last one only.</summary>
    public bool isFindNearTargetAlways;

    public FieldSearchableType baseTargetType = FieldSearchableType.None;
    public int targetNum = 10;
    public float hitRange = 0.1f;

    /// <summary>Above 0, the area lies on the ground and is this flat, and it hits those who stand in it.</summary>
    public float groundSlant;

    private readonly List<IFieldSearchable> targetList = [];
    private FieldSearchableType targetType;

    public float HitRange => hitRange;

    public void Activate_Func(FieldSearchableType targetType) =>
        this.targetType = targetType == FieldSearchableType.None ? baseTargetType : targetType;

    public bool TryOnDamage_Func(IFieldSearchable iTarget, out List<IFieldSearchable> list, bool isFindNearTarget)
    {
        list = targetList;
        list.Clear();
        if (iTarget.GetType_Func() != targetType || !iTarget.IsAlive_Func())
            return false;
        if ((isFindNearTarget || isFindNearTargetAlways) && targetNum > 1)
            return TryOnDamage_Func(groundSlant > 0 ? iTarget.GetPos_Func() : iTarget.GetBonePos_Func(BoneType.Hitted), out list);

        list.Add(iTarget);
        return true;
    }

    /// <summary>Summoned units are in the way of either side's shots.</summary>
    public bool TryOnDamage_Func(Vector2 checkPos, out List<IFieldSearchable> list)
    {
        list = targetList;
        list.Clear();
        var limit = isRangeDeal ? targetNum : 1;
        var count = groundSlant > 0
            ? Triggers.OverlapEllipse(
                Rect.Around(checkPos, 2 * hitRange * new Vector2(1, groundSlant)), DataBase_Manager.Field.LayerMask_Feet, HitColArr)
            : Triggers.OverlapCircle(checkPos, hitRange, DataBase_Manager.Field.LayerMask_FieldSearchable, HitColArr);
        for (var i = 0; i < count && list.Count < limit; i++)
        {
            var found = HitColArr[i].Node.Get<IFieldSearchable>();
            if (found is not null && (found.GetType_Func() == targetType || found.GetType_Func() == FieldSearchableType.AbnormalSummon))
                list.AddNewItem_Func(found);
        }

        return list.Count > 0;
    }
}
