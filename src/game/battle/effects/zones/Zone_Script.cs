using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

/// <summary>An area of ground that acts for a while on what stands in it.</summary>
public sealed partial class Zone_Script : Component, IPooler
{
    public static readonly List<Zone_Script> ZoneClassList = [];

    public required ZoneType zoneType;
    public required Zone_Collider_Script colliderClass;

    /// <summary>One set of functions for each kind of searchable that the zone cares about.</summary>
    public required InternalZoneData[] internalZoneDataArr;

    /// <summary>The look; a fire wall's goes by its size instead.</summary>
    public EffectType baseZoneEffect;

    private Effect_Script? zoneEffect;

    public enum ZoneType
    {
        None = 0,
        FireWall = 10,
        Sanctuary_1 = 20,
        Sanctuary_2 = 21,
    }

    public enum ZoneSizeType
    {
        None = 0,
        Small = 10,
        Medium = 20,
        Large = 30,
        ExtraLarge = 40,
    }

    public ZoneType GetZoneType => zoneType;
    public ZoneSizeType GetZoneSizeType { get; private set; }
    public InternalZoneData[] InternalZoneDataArr => internalZoneDataArr;

    /// <param name="damagePer">What all the ticks add up to, as a fraction of the caster's damage.</param>
    public static Zone_Script Activate_FireWall_Func(
        Character_Script caster, ZoneSizeType sizeType, Vector2 pos, float durationTime, float damagePer)
    {
        var zone = FieldPool.Take<Zone_Script>(PoolingType.Zone_FireWall);
        var interval = Tuning.Value(GameDataKeys.Define_FIREAREA_INTERVAL);
        zone.SetUpTick<ZoneData_Function_Deal>(0, interval).SetData_Deal_Func((int)(caster.Damage * damagePer * interval / durationTime));
        zone.Activate_Func(caster, sizeType, pos, durationTime);
        return zone;
    }

    public static void DeactiveAll_Func() => FieldPool.Drain(ZoneClassList, static zone => zone.Deactivate_Func(isListOut: false));

    void IPooler.InitializedByPoolingSystem()
    {
        foreach (var set in internalZoneDataArr)
            set.Init_Func(this);
        colliderClass.Init_Func(this);
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func(Character_Script caster, ZoneSizeType sizeType, Vector2 pos, float durationTime)
    {
        (Node.Shown, Node.Position, GetZoneSizeType) = (true, pos, sizeType);
        foreach (var set in internalZoneDataArr)
            set.Activate_Func(caster);
        StartRoutine(Duration_Cor(durationTime));
        colliderClass.Activate_Func(DataBase_Manager.Instance.zone.SetSizeValue_Func(sizeType));

        var look = zoneType == ZoneType.FireWall ? EnumChange.GetZoneEffectType_Func(zoneType, sizeType) : baseZoneEffect;
        zoneEffect = look == EffectType.None ? null : Effect_Script.Activate_Func(look, pos);
        ZoneClassList.AddNewItem_Func(this);
    }

    public void Deactivate_Func(bool isInit = false, bool isListOut = true)
    {
        zoneEffect?.Deactivate_Func();
        zoneEffect = null;
        colliderClass.Deactivate_Func();
        Node.Shown = false;
        if (isInit)
            return;

        FieldPool.Return(PoolingSystem_Manager.GetPoolingType_Func(zoneType), this);
        if (isListOut)
            ZoneClassList.Remove(this);
    }

    public void CallDel_Deactivate_Func() => Deactivate_Func();

    public bool TryGetList_Func(FieldSearchableType type, [NotNullWhen(true)] out List<IFieldSearchable>? list) =>
        colliderClass.TryGetList_Func(type, out list);

    /// <summary>Sets how often a function set's first stay function ticks, and hands that function out to be filled.</summary>
    internal TFunction SetUpTick<TFunction>(int setIndex, float interval) where TFunction : ZoneData_Function
    {
        internalZoneDataArr[setIndex].SetData_Func(0, interval);
        return (TFunction)internalZoneDataArr[setIndex].stayDataArr[0].functionClass;
    }

    private IEnumerator Duration_Cor(float durationTime)
    {
        // The first wait keeps a zone without a duration from closing before it has opened.
        yield return durationTime > 0 ? Coroutine_C.GetWaitForSeconds_Cor(durationTime) : null;
        CallDel_Deactivate_Func();
    }
}
