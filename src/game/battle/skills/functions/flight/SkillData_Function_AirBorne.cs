namespace Driftward.Game;

/// <summary>Tosses the target into the air where it stands. It plays no cues and runs no after-functions.</summary>
public sealed class SkillData_Function_AirBorne : SkillData_Function
{
    public float height = 1, duration = 1;

    public override FunctionType GetFunctionType => FunctionType.AirBorne;

    public static void AirBorne_Func(
        Character_Script jumpCharClass, Vector2 targetPos, float jumpHeight, float duration,
        Action<List<IFieldSearchable>>? landingCallback, bool isWarningPrint) =>
        SkillData_Function_Jump.AddJumpCor_Func(
            new Flight(jumpCharClass, targetPos, jumpHeight, duration) { Landed = landingCallback, IsWarningPrint = isWarningPrint });

    public override void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass) =>
        targetCharClass.OnAirBorne_Func(height, duration, Vector2.Zero, null);
}
