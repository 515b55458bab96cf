namespace Brumwick.CurveSystem;

/// <summary>How long a flight takes, in seconds of game time, and how far from its start its control point lies.</summary>
public readonly record struct CurveData(float CurveTime, float PushPower);
