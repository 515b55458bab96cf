namespace Driftward.Game;

/// <summary>A skill's description of a zone: a part of its template, or a pooled copy that rides on a projectile.</summary>
public abstract class ExternalZoneData : Component, IPooler
{
    public Zone_Script.ZoneSizeType sizeType;
    public float durationTime = 1;

    public abstract Zone_Script.ZoneType GetZoneType { get; }
    public Zone_Script.ZoneSizeType SizeType => sizeType;
    public float DurationTime => durationTime;

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    /// <summary>Blanks a pooled copy.</summary>
    public void Init_Func() => (sizeType, durationTime) = (Zone_Script.ZoneSizeType.None, 0);

    public virtual void SetData_Func(ExternalZoneData template) => (sizeType, durationTime) = (template.sizeType, template.durationTime);

    public void Activate_Func(Character_Script caster, IFieldSearchable iTarget, bool isReturnPool) =>
        Activate_Func(caster, iTarget.GetPos_Func(), isReturnPool);

    public void Activate_Func(Character_Script caster, Vector2 pos, bool isReturnPool)
    {
        Activate_Func(caster, pos);
        if (isReturnPool)
            ReturnPool_Func();
    }

    /// <summary>Opens the zone.</summary>
    public abstract void Activate_Func(Character_Script caster, Vector2 pos);

    public abstract PoolingType GetPoolingType_Func();

    public void ReturnPool_Func() => FieldPool.Return(GetPoolingType_Func(), this);
}
