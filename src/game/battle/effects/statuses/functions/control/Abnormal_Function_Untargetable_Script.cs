namespace Driftward.Game;

/// <summary>Makes the other side drop its owner as a target and keeps them from taking it again.</summary>
public sealed class Abnormal_Function_Untargetable_Script : Abnormal_Function_Script
{
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.Untargetable;

    protected override void Apply(Character_Script owner)
    {
        var field = FieldSystem_Manager.Instance;
        IEnumerable<Character_Script> enemies =
            owner.CharType == CharacterType.Hero ? field.GetMonsterClassArr_Func() : field.GetHeroClassArr_Func();
        foreach (var enemy in enemies)
            enemy.ClearTarget_Func(owner);
    }
}
