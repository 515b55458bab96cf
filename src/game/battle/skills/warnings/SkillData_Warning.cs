namespace Driftward.Game;

/// <summary>A mark on the ground that fills up until something lands there.</summary>
public abstract class SkillData_Warning : Component, IPooler
{
    /// <summary>From a radius in field units to the scale of the circle's template.</summary>
    public const float WarningAreaRevisionValue = 4.545f;

    public const float warningAlphaDefault = .1f, warningAlphaMax = .4f;

    /// <summary>How long a warning stays after the blow has landed.</summary>
    public const float LingerSeconds = .25f;

    private static readonly List<SkillData_Warning> warningClassList = [];
    private static readonly Dictionary<SkillData_Warning, Routine> warningCorDic = [];

    public enum WarningType
    {
        None = 0,
        Static_CircleArea = 1,
        Static_FanShape = 2,
        Static_Line = 3,
        Dynamic_Target = 4,
    }

    public static float GetCircleRadius_Func(float radius) => radius * WarningAreaRevisionValue;

    /// <param name="time">With 0 the circle stays until it is ended; otherwise it fills, goes and calls <paramref name="del"/>.</param>
    /// <param name="isRevision">The radius has been through <see cref="GetCircleRadius_Func"/> already.</param>
    public static SkillData_Warning_CircleArea Activate_CircleArea_Func(
        float areaRadius, Vector2 targetPos, float time = 0, bool isRevision = false, Action? del = null)
    {
        var warning = FieldPool.Take<SkillData_Warning_CircleArea>(PoolingType.Warning_CircleArea);
        warning.Activate_Func(isRevision ? areaRadius : GetCircleRadius_Func(areaRadius), targetPos);
        warningClassList.Add(warning);
        if (time > 0) warning.StartTimer(warning.Fill_Cor(time), linger: 0, del);
        return warning;
    }

    /// <summary>A circle that fills over <paramref name="time"/>, stays a little longer and goes by itself.</summary>
    /// <param name="isShown">An unseen circle still gives its hit area.</param>
    public static SkillData_Warning_CircleArea Announce(
        float radius, Vector2 point, float time, float linger = LingerSeconds, bool isShown = true)
    {
        var warning = Activate_CircleArea_Func(radius, point);
        if (!isShown) warning.SetWarningProgress_Func(0, 0);
        warning.StartTimer(isShown ? warning.Fill_Cor(time) : Coroutine_C.GetWaitForSeconds_Cor(time), linger, null);
        return warning;
    }

    /// <returns>Whether the warning was live.</returns>
    public static bool DeactivateWarning_Func(SkillData_Warning warningClass)
    {
        if (warningCorDic.Remove(warningClass, out var timer)) timer.Stop();
        return warningClassList.Remove(warningClass);
    }

    public static void WarningAllClear_Func()
    {
        while (warningClassList is [.., var last]) last.Deactivate_Func();
    }

    public void InitializedByPoolingSystem() => Init_Func();

    public abstract void Init_Func();

    /// <param name="alphaValue">-1 lets the opacity rise with the progress.</param>
    public void OnWarningProgress_Func(float progressRate, float alphaValue = -1) =>
        SetWarningProgress_Func(
            progressRate, alphaValue == -1 ? float.Lerp(warningAlphaDefault, warningAlphaMax, progressRate) : alphaValue);

    public IEnumerator Fill_Cor(float time) => Coroutine_C.GetWaitForSeconds_Cor(elapsed => OnWarningProgress_Func(elapsed / time), time);

    public abstract void SetWarningProgress_Func(float progressRate, float warningAlpha);

    public virtual void Deactivate_Func()
    {
        if (DeactivateWarning_Func(this)) ReturnPool_Func();
    }

    public abstract WarningType GetWarningType_Func();

    public abstract void ReturnPool_Func();

    private void StartTimer(IEnumerator fill, float linger, Action? done)
    {
        if (Coroutine_C.StartCoroutine_Func(Activate_Warning_Cor(fill, linger, done)) is { } timer) warningCorDic[this] = timer;
    }

    private IEnumerator Activate_Warning_Cor(IEnumerator fill, float linger, Action? done)
    {
        yield return fill;
        yield return Coroutine_C.GetWaitForSeconds_Cor(linger);
        Deactivate_Func();
        done?.Invoke();
    }
}
