/*
 * Draws a fan from two ring sectors: one marks the whole area, the other grows over it with the
 * progress. Init_Func must run first, since it gives both their radii, arc and colour;
 * Activate_Func then only turns and shows them. Deactivate_Func just hides the group, without the
 * base class's pool handling.
 */
namespace Driftward.Game;

/// <summary>A fan that fills from its inner edge outwards.</summary>
public sealed class Skill_ChapBoss_Warning_Static_FanShape : Skill_ChapBoss_Warning_Static
{
    private static readonly Color Red = new(1, 0, 0);

    public required float attackRange_Min, attackRange_Max;

    /// <summary>Degrees of arc.</summary>
    public required float attackAngle;

    public required Node groupTrf;
    public required RingSector warningAreaShaper, progressShaper;

    public override WarningType GetWarningType_Func() => WarningType.Static_FanShape;

    public override void Init_Func()
    {
        Init_CatchingData_Func(warningAreaShaper, warningAlphaDefault);
        Init_CatchingData_Func(progressShaper, .5f);
        Deactivate_Func();
    }

    public override void Activate_Func(Vector2 targetPos)
    {
        // Turns the direction round and shifts it a quarter turn: 0 becomes 90, 90 becomes 0, 180
        // becomes 270. Starting from 450 rather than 90 keeps the result from going negative.
        warningAreaShaper.Rotation = progressShaper.Rotation = (450 - Node.GetAngle_Func(targetPos)) % 360;
        groupTrf.Shown = true;
    }

    public override void SetWarningProgress_Func(float progressRate, float warningAlpha)
    {
        progressShaper.OuterRadius = float.Lerp(attackRange_Min, attackRange_Max, progressRate);
        warningAreaShaper.InnerColor = warningAreaShaper.OuterColor = Red.WithAlpha(warningAlpha);
    }

    public override void Deactivate_Func() => groupTrf.Shown = false;

    private void Init_CatchingData_Func(RingSector shape, float alpha)
    {
        shape.InnerColor = shape.OuterColor = Red.WithAlpha(alpha);
        (shape.InnerRadius, shape.OuterRadius, shape.Arc) = (attackRange_Min, attackRange_Max, attackAngle);
    }
}
