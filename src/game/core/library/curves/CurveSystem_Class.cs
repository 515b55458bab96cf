namespace Brumwick.CurveSystem;

/// <summary>Flies objects along curves that bulge to a random side. Hiding it ends every flight without its callback.</summary>
public class CurveSystem_Class : Component
{
    public const int RandNum = 10;

    private readonly CirculateQueue<CurveData> circulateQueue = new();
    private Vector2 curvePivotPos;

    public virtual float CurveTime_min => 1;

    public virtual float CurveTime_max => 2;

    public virtual float PushPower_min => 5;

    public virtual float PushPower_max => 10;

    public virtual void Init_Func()
    {
        circulateQueue.Clear_Func();
        for (var i = 0; i < RandNum; i++)
            circulateQueue.Enqueue_Func(GetDataByManager_Func());
    }

    /// <summary>A new random preset.</summary>
    public CurveData GetDataByManager_Func() =>
        new(Random_C.Random_Func(CurveTime_min, CurveTime_max), Random_C.Random_Func(PushPower_min, PushPower_max));

    /// <summary>The next of the presets, in turn.</summary>
    public CurveData GetCurveData_Func() => circulateQueue.Dequeue_Func();

    /// <summary>A control point around the start of the flight launched last.</summary>
    public Vector2 GetCurvePos_Func(float pushPower, float angleMin, float angleMax) =>
        Math_C.GetCircumferencePos_Func(curvePivotPos, pushPower, Random_C.Random_Func(angleMin, angleMax));

    public void OnCurve_Func(CurvedClass request, Vector2 arrivePos)
    {
        var flyer = request.CurvedTrf;
        var range = request.CurveDirectionAngleRange;
        curvePivotPos = flyer.Position;
        var curvePos = GetCurvePos_Func(request.CurveData.PushPower, flyer.LocalRotation - range, flyer.LocalRotation + range);
        StartRoutine(Curve_Cor(flyer, curvePos, arrivePos, request.CurveData.CurveTime, request.ArriveCurveDel));
    }

    /// <summary>The flight stops up to one step short of its goal; the owner finishes it in the callback.</summary>
    public IEnumerator Curve_Cor(Node flyer, Vector2 curvePos, Vector2 arrivePos, float curveTime, Action? arriveDel)
    {
        if (flyer.IsDestroyed)
            yield break;

        var startPos = flyer.Position;
        yield return Coroutine_C.GetWaitForSeconds_Cor(
            elapsed => flyer.Position = Math_C.GetBezier_Func(startPos, curvePos, arrivePos, elapsed / curveTime), curveTime);
        arriveDel?.Invoke();
    }
}
