using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Game;

/// <summary>Puts a status effect on its target. Each kind names the effect and fills in its numbers.</summary>
public abstract class SkillData_Function_Abnormal : SkillData_Function
{
    /// <summary>Only an equipment option leaves this open, to bring its own.</summary>
    public SkillData_Funcition_Abnormal_FinishCondition? finishConditionClass;

    /// <summary>Applied to the same character when this status finishes.</summary>
    public SkillData_Function_Abnormal? afterAbnormalClass;

    public bool isActivateTxt = true, isActivateIcon = true;

    public override FunctionType GetFunctionType => FunctionType.Abnormal;
    public abstract AbnormalType GetAbnormalType { get; }

    public override void Init_Func()
    {
        base.Init_Func();
        isDontLookAt = true;
        finishConditionClass?.Init_Func();
    }

    public override void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass)
    {
        base.Activate_Func(subscribedCharClass, targetCharClass);
        if (IsActivate_Func(targetCharClass)) Activate_Abnormal_Func(targetCharClass);
    }

    /// <summary>Applies the status alone, without cues or after-functions.</summary>
    public void Activate_Abnormal_Func(Character_Script targetCharClass)
    {
        var effect = FieldPool.Take<Abnormal_Script>(GetPoolingType_Func());
        var finishCondition = finishConditionClass?.Spawn_Func();
        SetAbnormal_Func(effect, targetCharClass);
        effect.Activate_Func(targetCharClass, finishCondition, isActivateIcon, isActivateTxt, afterAbnormalClass);
    }

    public void SetData_EquipOption_Finish_Func(
        EquipOptionPartData.IEquipOptionPartData_Finish iFinishData, float bonusValue, Node parentTrf) =>
        finishConditionClass = SkillData_Funcition_Abnormal_FinishCondition.Activate_Func(iFinishData, bonusValue, parentTrf);

    /// <summary>Gives back the finish part that an equipment option brought.</summary>
    public void SetData_ReturnPool_Func(PoolingType poolingType)
    {
        if (finishConditionClass is not null) FieldPool.Return(poolingType, finishConditionClass);
        finishConditionClass = null;
    }

    public virtual PoolingType GetPoolingType_Func() => PoolingSystem_Manager.GetPoolingType_Func(GetAbnormalType);

    protected virtual void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) { }

    protected virtual bool IsActivate_Func(Character_Script target) => true;

    protected static void SetStats(Abnormal_Script effect, params StatData[] stats) =>
        effect.GetFunctionClass_Func<Abnormal_Function_StatChanger_Script>().SetData_Func(stats);

    protected static void SetStat(Abnormal_Script effect, CharStatType stat, float value) => SetStats(effect, new StatData(stat, value));

    protected int OfCasterDamage(float share) => (int)(share * subscribedCharClass.Damage);
}
