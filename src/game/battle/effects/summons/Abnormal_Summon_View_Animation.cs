/*
 * Maps the spawn, damaged and death states to clips and reports whether one exists, so that the
 * base renderer can stand in for the missing end event of a spawn or death.
 */
namespace Driftward.Game;

/// <summary>A unit made of sprites. Its spawn and death clips report their ends through events.</summary>
public sealed class Abnormal_Summon_View_Animation : Abnormal_Summon_View_Script.ViewRenderer
{
    public required SpriteView[] bodyArr;
    public required ClipPlayer anim;
    public Clip? spawnAni, damagedAni, deathAni;

    public override void SetSortingOrder_Func(int layer)
    {
        foreach (var body in bodyArr)
            body.Order = layer + viewClass.LayerOffset;
    }

    protected override bool TryPlay(AnimationType aniType, bool isLoop)
    {
        var clip = aniType switch
        {
            AnimationType.Spawn => spawnAni,
            AnimationType.Damaged => damagedAni,
            AnimationType.Death => deathAni,
            _ => null,
        };
        // The state is recorded even when there is no clip, so GetCurrentAniType_Func can name a
        // state that has none here, such as Idle.
        currentAniState = aniType;
        anim.Play(clip);
        return clip is not null;
    }
}
