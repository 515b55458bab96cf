/*
 * Scales a sight from activatedSize down to targetedSize while the base class's routine moves it
 * to the followed bone every frame. Activation there starts the routine first and then calls the
 * parameterless Activate_Func here, which shows the sight at its starting size.
 */
namespace Driftward.Game;

/// <summary>A sight over a hero's head that closes in as it fills.</summary>
public sealed class Skill_ChapBoss_Warning_Dynamic_Target : Skill_ChapBoss_Warning_Dynamic
{
    public float activatedSize = 2, targetedSize = 1;
    public required Node pivotTrf;
    public required Visual warningSRend;

    public override WarningType GetWarningType_Func() => WarningType.Dynamic_Target;

    public override void Init_Func() => Deactivate_Func();

    public override void SetWarningProgress_Func(float progressRate, float warningAlpha)
    {
        warningSRend.Color = warningSRend.Color.WithAlpha(warningAlpha);
        pivotTrf.LocalScale = new Vector2(float.Lerp(activatedSize, targetedSize, progressRate));
    }

    /// <summary>
    /// Skips the base method, whose path for a live warning ends in ReturnPool_Func, which throws
    /// for this type.
    /// </summary>
    public override void Deactivate_Func() => pivotTrf.Shown = false;

    protected override void Activate_Func()
    {
        pivotTrf.Shown = true;
        OnWarningProgress_Func(0);
    }

    protected override void SetFollow_Func(Vector2 followPos) => pivotTrf.Position = followPos;
}
