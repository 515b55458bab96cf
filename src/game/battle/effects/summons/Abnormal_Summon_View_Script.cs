/*
 * Links the unit with its renderer: the unit's calls go down to the renderer, and the ends of
 * clips come back up through CallAni_Func as string keys. Init_Func must run first, as it sets the
 * unit that those keys are passed on to. A key arrives from a clip's end or, if the clip is
 * missing, directly from PlayAni_Func.
 */
namespace Driftward.Game;

/// <summary>The look of a summoned unit. It tells the unit when its spawn and death clips have ended.</summary>
public sealed partial class Abnormal_Summon_View_Script : Component
{
    public const string SpawnDone = "SpawnDone", DeactivateDone = "DeactivateDone";

    public required ViewRenderer viewRendererClass;

    /// <summary>The visuals that clip events can ask for.</summary>
    public EffectData[] effectDataArr = [];

    public int layerOffset;

    private Abnormal_Summon_Script abnormalSummonClass = null!;

    public ViewRenderer ViewRendererClass => viewRendererClass;
    public int LayerOffset => layerOffset;
    public Abnormal_Summon_Script.SummonType GetSummonType => abnormalSummonClass.GetSummonType;

    public void Init_Func(Abnormal_Summon_Script unit)
    {
        abnormalSummonClass = unit;
        viewRendererClass.Init_Func(this);
    }

    public void Spawn_Func() => viewRendererClass.Spawn_Func();

    public void DeactivateDone_Func() => viewRendererClass.DeactivateDone_Func();

    /// <summary>Only a skeletal renderer has one.</summary>
    public Skeleton? GetAnimationState_Func() => (viewRendererClass as Abnormal_Summon_View_Skeleton)?.skeletonAnimation;

    public void CallAni_Func(string key)
    {
        if (key == SpawnDone)
        {
            // The unit's handler runs first, so IsSpawnDone is still false while the unit starts
            // its work.
            abnormalSummonClass.SpawnDone_Func();
            viewRendererClass.SetSpawnDone_Func();
        }
        else if (key == DeactivateDone)
        {
            abnormalSummonClass.DeactivateDone_Func(isListOut: true);
        }
    }

    /// <summary>
    /// Array.Find does not throw for a key that is not in the array: it gives a default EffectData,
    /// whose effectType is the enum's zero value.
    /// </summary>
    public void CallAni_Effect_Func(string effectKey) =>
        CombatCue.Play(Array.Find(effectDataArr, data => data.effectKey == effectKey).effectType, Node.Position);

    public readonly record struct EffectData(string effectKey, EffectType effectType);
}
