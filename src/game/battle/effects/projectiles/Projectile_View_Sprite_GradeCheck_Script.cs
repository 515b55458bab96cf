namespace Driftward.Game;

/// <summary>A projectile whose picture goes with the grade of the hero who fires it.</summary>
public sealed class Projectile_View_Sprite_GradeCheck_Script : Projectile_View_Sprite_Script
{
    /// <summary>From Normal to Myth.</summary>
    public required Sprite[] spriteArr;

    public override void Activate_Func()
    {
        base.Activate_Func();
        bodySrder.Sprite = spriteArr[projectileClass.ShooterCharClass is Hero_Script hero ? EnumChange.GetEnumID_Func(hero.HeroGrade) : 0];
    }
}
