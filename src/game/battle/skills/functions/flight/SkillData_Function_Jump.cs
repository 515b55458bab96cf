/*
 * Sends the caster leaping to a point and applies further functions when it lands. Activate_Func
 * fixes the landing point, derives duration and height from the distance, and starts a Flight
 * whose landing callback is OnLanded. The static entry points build the same kind of leap for
 * other callers. Flights started through AddJumpCor_Func are kept in a shared list, so that
 * DeactivateAll_Func can end them together, while a skill's own leap is held in a field and ended
 * by Deactivate_Func.
 */
namespace Driftward.Game;

/// <summary>A leap to the target. The after-functions go to the enemies there, the landing functions to the spot.</summary>
public sealed class SkillData_Function_Jump : SkillData_Function
{
    /// <summary>
    /// Holds only the flights started through AddJumpCor_Func. Those from Jump_Cor and from the
    /// skill itself are not listed and have to be ended by whoever runs them.
    /// </summary>
    private static readonly List<Flight> jumpCorList = [];

    /// <summary>Units a second.</summary>
    public required float jumpSpeed;

    public float landingArea = 1;

    /// <summary>Height of the hop for each second of flight.</summary>
    public float heightRevise = 1;

    public SkillData_ActivateCondition? landtingAfterConditionClass;
    public SkillData_Function[] landingAfterFunctionClassArr = [];
    public FieldSearchableType landingAfterFieldSearchableType = FieldSearchableType.None;
    public EffectType landingEff;
    public CameraSystem_Manager.ShakeType landingShakeType;

    private Flight? leap;

    public override FunctionType GetFunctionType => FunctionType.Jump;

    /// <summary>Starts a leap that outlives its caller; it ends at landing, at the jumper's death or with the field.</summary>
    public static void Jump_Func(
        Character_Script jumpCharClass, Vector2 targetPos, float jumpHeight, float duration, float landingWarningArea,
        Action<List<IFieldSearchable>>? landingCallback, bool isWarningPrint) =>
        AddJumpCor_Func(Leap(jumpCharClass, targetPos, jumpHeight, duration, landingWarningArea, landingCallback, isWarningPrint));

    /// <summary>A leap for a caller that waits for the landing.</summary>
    public static IEnumerator Jump_Cor(
        Character_Script jumpCharClass, Vector2 targetPos, float jumpHeight, float duration, float landingWarningArea,
        Action<List<IFieldSearchable>>? landingCallback, bool isWarningPrint) =>
        Leap(jumpCharClass, targetPos, jumpHeight, duration, landingWarningArea, landingCallback, isWarningPrint).Fly_Cor();

    public static void DeactivateAll_Func()
    {
        // Abort does not touch the list, since a flight is removed only when its coroutine
        // resumes. That later removal finds nothing and does no harm.
        foreach (var flight in jumpCorList) flight.Abort();
        jumpCorList.Clear();
    }

    public SkillData_Function? GetLandingFunction_Func(FunctionType functionType) =>
        FirstOfType(landingAfterFunctionClassArr, functionType);

    public override void Init_Func()
    {
        base.Init_Func();
        // The base knows only the after-functions, so the landing guard and landing functions need
        // this second pass.
        InitAll(landtingAfterConditionClass, landingAfterFunctionClassArr);
    }

    public override bool IsAfterFunctionCallAnother_Func() => true;

    /// <summary>
    /// The target's position is read once, at take-off; the leap does not follow a target that
    /// moves away.
    /// </summary>
    public override void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass) =>
        Activate_Func(subscribedCharClass, targetCharClass.GetPos_Func(), targetCharClass.GetType_Func());

    public override void Activate_Func(Character_Script subscribedCharClass, Vector2 targetPos, FieldSearchableType targetSearchableType)
    {
        base.Activate_Func(subscribedCharClass, targetPos, targetSearchableType);
        // A monster that is still arriving can be over the sea.
        targetPos = FieldSystem_Manager.Instance.GetValidPos_Func(targetPos);
        // Speed is constant, so a longer leap takes longer and goes higher: 6 units at a jumpSpeed
        // of 12 take 0.5 seconds, and a heightRevise of 2 makes the hop 1 high.
        var duration = Vector2.Distance(subscribedCharClass.GetPos_Func(), targetPos) / jumpSpeed;
        leap = Leap(subscribedCharClass, targetPos, duration * heightRevise, duration, landingArea, OnLanded, isWarningPrint: true);
        StartRoutine(leap.Fly_Cor());
    }

    public override void Deactivate_Func()
    {
        // Does nothing to a leap that has already landed. One still in the air ends without
        // OnLanded, so neither the after-functions nor the landing functions run.
        leap?.Abort();
        leap = null;
    }

    internal static void AddJumpCor_Func(Flight flight) => Coroutine_C.StartCoroutine_Func(FlyListed_Cor(flight));

    private static IEnumerator FlyListed_Cor(Flight flight)
    {
        jumpCorList.Add(flight);
        // Waits for the whole flight, landed or aborted, before the entry is removed.
        yield return flight.Fly_Cor();
        jumpCorList.Remove(flight);
    }

    private static Flight Leap(
        Character_Script jumper, Vector2 to, float height, float duration, float radius, Action<List<IFieldSearchable>>? landed,
        bool isWarningPrint) =>
        new(jumper, to, height, duration) { IsLeap = true, WarningRadius = radius, Landed = landed, IsWarningPrint = isWarningPrint };

    private void OnLanded(List<IFieldSearchable> underfoot)
    {
        // Kept in a local so that the whole landing acts for one caster, even if a function
        // started here applies this one again.
        var caster = subscribedCharClass;
        var enemies = EnumChange.GetSearchableType_Func(caster.CharType, TargetAlly.Enemy);
        // Runs backwards so that an entry removed while it is being handled does not shift those
        // still to come.
        for (var i = underfoot.Count - 1; i >= 0; i--)
        {
            if (underfoot[i].GetType_Func() == enemies) ActivateAfter_Func(caster, underfoot[i]);
        }

        // Land has already put the caster on the landing point. The landing functions run once for
        // the spot, behind their own guard, even when no enemy was there.
        var spot = caster.GetPos_Func();
        ActivateAfter_Func(caster, spot, landingAfterFieldSearchableType, landingAfterFunctionClassArr, landtingAfterConditionClass);
        CombatCue.Play(landingEff, spot);
        CombatCue.Shake(landingShakeType);
    }
}
