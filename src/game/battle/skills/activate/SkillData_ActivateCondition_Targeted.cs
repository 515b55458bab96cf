namespace Driftward.Game;

/// <summary>Holds while the owner has a target; it may give the owner the nearest enemy to make that so.</summary>
public sealed class SkillData_ActivateCondition_Targeted : SkillData_ActivateCondition
{
    public bool isSearchingWhenTargetedNobody = true;

    public override ActivateCondition GetActivateCondition => ActivateCondition.Targeted;

    public override bool CheckCondition_Func()
    {
        if (Owner.CheckTargetHave_Func()) return true;
        if (!isSearchingWhenTargetedNobody || !FieldSystem_Manager.Instance.TryGetMonsterList_Func(out _)) return false;
        var found = SkillData_FocusTarget_Character.GetCharClassArr_Func(
            Owner.GetPos_Func(), Owner.CharType, TargetAlly.Enemy, SkillData_FocusTarget_Character.TargetConditionType.Nearest, 1);
        if (found is not [var nearest]) return false;
        Owner.AddTarget_Func(nearest, false);
        return true;
    }
}
