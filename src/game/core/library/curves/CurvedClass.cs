namespace Brumwick.CurveSystem;

/// <summary>One flying object's request, built once and used for each of its flights.</summary>
public sealed class CurvedClass(Node curvedTrf, Action? arriveCurveDel, CurveData curveData)
{
    public CurvedClass(Node curvedTrf, Action? arriveCurveDel, CurveSystem_Class curveSystem)
        : this(curvedTrf, arriveCurveDel, curveSystem.GetCurveData_Func()) { }

    public CurvedClass(Node curvedTrf, Action? arriveCurveDel, float curvingTime, float pushPower)
        : this(curvedTrf, arriveCurveDel, new CurveData(curvingTime, pushPower)) { }

    public Node CurvedTrf => curvedTrf;

    public Action? ArriveCurveDel => arriveCurveDel;

    public CurveData CurveData => curveData;

    /// <summary>Degrees to either side of the object's own direction in which the curve may bulge.</summary>
    public float CurveDirectionAngleRange { get; } = 180;
}
