/*
 * Applies a status whose effect is a summoned unit. summonTypeClass says which unit it is and
 * holds its numbers, and it is activated and deactivated together with this class.
 */
namespace Driftward.Game;

/// <summary>Summons a unit that belongs to the target.</summary>
public sealed class SkillData_Function_Abnormal_Summon : SkillData_Function_Abnormal
{
    public required SkillData_Abnormal_Summon_Type summonTypeClass;
    public BoneType spawnPosByCallerCharBoneType;

    /// <summary>The corners of a random offset from that bone.</summary>
    public Vector2 spawnPosRandRange_Min, spawnPosRandRange_Max;

    public override AbnormalType GetAbnormalType => AbnormalType.Summon;
    public SkillData_Abnormal_Summon_Type SummonTypeClass => summonTypeClass;

    public override void Activate_Func(Character_Script subscribedCharClass)
    {
        base.Activate_Func(subscribedCharClass);
        // The unit's numbers are shares of this character's damage, so they can't be worked out
        // before this call.
        summonTypeClass.Activate_Func(subscribedCharClass);
    }

    public override void Deactivate_Func() => summonTypeClass.Deactivate_Func();

    /// <summary>
    /// The pool follows the kind of summon, because AbnormalType.Summon is the same for them all.
    /// </summary>
    public override PoolingType GetPoolingType_Func() => PoolingSystem_Manager.GetPoolingType_Func(summonTypeClass.GetSummonType);

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target)
    {
        // The bone is read from the target, whatever the field's name says.
        var spot = target.GetBonePos_Func(spawnPosByCallerCharBoneType);
        Abnormal_Summon_Script.SetSummonAbnormal_Func(effect, spot, summonTypeClass, spawnPosRandRange_Min, spawnPosRandRange_Max);
    }
}
