namespace Driftward.Game;

/// <summary>Starts each of its owner's shots from the next point of a fan.</summary>
public sealed class Abnormal_Function_DisperseProjectile_Script : Abnormal_Function_Script
{
    public required float disperseValue, startAngle, nextAngle;

    private float angle;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.DisperseProjectile;

    public DisperseData GetDisperseData_Func()
    {
        var data = new DisperseData(disperseValue, angle);
        angle += nextAngle;
        return data;
    }

    protected override void Apply(Character_Script owner) => angle = startAngle;

    /// <summary>How far from the fire bone a shot starts, and in which direction; an angle of 0 means a random one.</summary>
    public struct DisperseData(float space, float angle)
    {
        public float space = space, angle = angle;
    }
}
