/*
 * Shows a round mark whose node scale carries the radius, with an inner node scaled by the
 * progress. The base class takes it from the pool, calls Activate_Func and lets its timer drive
 * SetWarningProgress_Func. Deactivate_Func hides it, and the base returns it to the pool only if
 * it was still live.
 */
namespace Driftward.Game;

/// <summary>The pooled round warning. Its collider is the hit area of what lands on it.</summary>
public sealed class SkillData_Warning_CircleArea : SkillData_Warning
{
    public required CapsuleCollider capsuleCol;
    public required Node warningGroupTrf, warningProgressTrf;
    public required Visual warningAreaSRend, rimSRend;

    public CapsuleCollider CapsuleCol => capsuleCol;

    public override WarningType GetWarningType_Func() => WarningType.Static_CircleArea;

    public override void Init_Func() => warningGroupTrf.Shown = false;

    /// <param name="areaRadius">Already revised: it becomes the scale.</param>
    public void Activate_Func(float areaRadius, Vector2 targetPos)
    {
        Node.Shown = warningGroupTrf.Shown = true;
        Node.LocalScale = new Vector2(areaRadius);
        Node.Position = targetPos;
        SetWarningProgress_Func(.001f, .25f);
    }

    public override void SetWarningProgress_Func(float progressRate, float warningAlpha)
    {
        warningProgressTrf.LocalScale = new Vector2(progressRate);
        warningAreaSRend.Color = warningAreaSRend.Color.WithAlpha(warningAlpha);
        // The rim stays stronger than the area: alpha .1 gives sqrt(.25) = .5, and from .4 upwards
        // the cap holds it at 1.
        rimSRend.Color = rimSRend.Color.WithAlpha(MathF.Sqrt(Math.Min(warningAlpha / warningAlphaMax, 1)));
    }

    public override void Deactivate_Func()
    {
        warningGroupTrf.Shown = false;
        base.Deactivate_Func();
    }

    public override void ReturnPool_Func() => FieldPool.Return(PoolingType.Warning_CircleArea, this);
}
