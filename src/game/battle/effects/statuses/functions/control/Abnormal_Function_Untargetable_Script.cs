namespace Driftward.Game;

/// <summary>Makes the other side drop its owner as a target and keeps them from taking it again.</summary>
public sealed class Abnormal_Function_Untargetable_Script : Abnormal_Function_Script
{
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.Untargetable;

    protected override void Apply(Character_Script owner)
    {
        foreach (var enemy in FieldSystem_Manager.Instance.GetCharClassArr_Func(EnumChange.GetTargetAlly_Func(owner, TargetAlly.Enemy)))
            enemy.ClearTarget_Func(owner);
    }
}
