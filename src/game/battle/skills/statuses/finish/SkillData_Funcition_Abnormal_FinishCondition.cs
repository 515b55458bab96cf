namespace Driftward.Game;

/// <summary>Says when the status that a skill applies ends. Each application gets a finish condition of its own from this.</summary>
public abstract class SkillData_Funcition_Abnormal_FinishCondition : Component, IPooler
{
    public abstract FinishCondition GetFinishCondition { get; }

    /// <summary>Builds the finish part of an equipment option.</summary>
    public static SkillData_Funcition_Abnormal_FinishCondition Activate_Func(
        EquipOptionPartData.IEquipOptionPartData_Finish iFinishData, float bonusValue, Node parentTrf)
    {
        var data = Equipment_Option_Script.TakePart<SkillData_Funcition_Abnormal_FinishCondition>(iFinishData.GetPoolingType, parentTrf);
        data.Init_Func();
        data.SetData_EquipOption_Func(iFinishData, bonusValue);
        return data;
    }

    public void InitializedByPoolingSystem() => Init_Func();

    public virtual void Init_Func() { }

    public virtual void SetData_EquipOption_Func(EquipOptionPartData.IEquipOptionPartData_Finish iFinishData, float bonusValue) { }

    /// <summary>Takes the matching finish condition from its pool and gives it these values.</summary>
    public Abnormal_FinishCondition_Script Spawn_Func()
    {
        var pool = PoolingSystem_Manager.GetPoolingType_Func(GetFinishCondition);
        var condition = FieldPool.Take<Abnormal_FinishCondition_Script>(pool);
        Fill(condition);
        return condition;
    }

    protected virtual void Fill(Abnormal_FinishCondition_Script condition) { }
}
