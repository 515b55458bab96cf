namespace Driftward.Game;

/// <summary>A bar from the boss to a point. It lies in a group squashed to half height, which its angle and length make up for.</summary>
public sealed class Skill_ChapBoss_Warning_Static_Line : Skill_ChapBoss_Warning_Static
{
    /// <summary>The bar's picture is 1 / this long.</summary>
    public const float LengthFactor = 2.5f;

    /// <summary>The angle to draw for every 5 degrees of direction.</summary>
    private static readonly float[] modifyRangeArr =
    [
        0, 2.5f, 5, 7.625f, 10.29f, 13.12f, 16.05f, 19.3f, 22.7f, 26.6f, 30.8f, 35.5f, 40.8f, 46.9f, 54, 61.8f, 70.4f, 80, 90,
        100, 109.6f, 118.2f, 126, 133.1f, 139.2f, 144.5f, 149.2f, 153.4f, 157.3f, 160.7f, 163.95f, 166.88f, 169.71f, 172.375f, 175, 177.5f,
        180, 182.5f, 185, 187.625f, 190.29f, 193.12f, 196.05f, 199.3f, 202.7f, 206.6f, 210.8f, 215.5f, 220.8f, 226.9f, 234, 241.8f, 250.4f,
        260, 270, 280, 289.6f, 298.2f, 306, 313.1f, 319.2f, 324.5f, 329.2f, 333.4f, 337.3f, 340.7f, 343.95f, 346.88f, 349.71f, 352.375f,
        355, 357.5f, 360,
    ];

    /// <summary>The stretch for every 10 degrees of direction; the second half turn repeats the first.</summary>
    private static readonly float[] ModifyScaleArr =
        [2, 1.98f, 1.9f, 1.8f, 1.65f, 1.5f, 1.3f, 1.2f, 1.05f, 1, 1.05f, 1.2f, 1.3f, 1.5f, 1.65f, 1.8f, 1.9f, 1.98f];

    public required Node groupTrf, sizeGroupTrf, progressSrend;
    public required Visual warningSrend;
    public float lineWidth = 5;

    public static float GetModifyAngle_Func(float angle) => LookUp(modifyRangeArr, angle / 5, beforeFirst: -2.5f);

    public static float GetModifyScale_Func(float angle) => LookUp(ModifyScaleArr, angle / 10, ModifyScaleArr[^1]) * LengthFactor;

    public override WarningType GetWarningType_Func() => WarningType.Static_Line;

    public override void Init_Func()
    {
        sizeGroupTrf.LocalScale = new Vector2(lineWidth, 0);
        groupTrf.Shown = false;
    }

    public override void Activate_Func(Vector2 targetPos)
    {
        // The bar stays behind when the boss rushes along it.
        groupTrf.SetParent(null);
        groupTrf.Position = Node.Position;
        groupTrf.Shown = true;
        var direction = Node.GetAngle_Func(targetPos, isRelativeToRotate: true);
        sizeGroupTrf.LocalRotation = GetModifyAngle_Func(direction);
        sizeGroupTrf.LocalScale = new Vector2(lineWidth, Node.GetDistance_Func(targetPos) * GetModifyScale_Func(direction));
        SetWarningProgress_Func(.01f, warningAlphaDefault);
    }

    public override void SetWarningProgress_Func(float progressRate, float warningAlpha)
    {
        warningSrend.Color = warningSrend.Color.WithAlpha(warningAlpha);
        progressSrend.LocalScale = new Vector2(1, progressRate);
    }

    public override void Deactivate_Func()
    {
        groupTrf.SetParent(Node);
        groupTrf.Shown = false;
    }

    /// <summary>Reads a table round and round, going on from an entry with the slope of the step before it.</summary>
    private static float LookUp(float[] table, float position, float beforeFirst)
    {
        var whole = (int)position;
        var index = Math_C.Case_Func(whole, 0, table.Length - 1);
        return table[index] + (position - whole) * (table[index] - (index == 0 ? beforeFirst : table[index - 1]));
    }
}
