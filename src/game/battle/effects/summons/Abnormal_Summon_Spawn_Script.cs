/*
 * Moves the unit's node to the given field position before asking for the Spawn clip; when the
 * renderer has no such clip, the unit's SpawnDone_Func already runs inside this call.
 */
namespace Driftward.Game;

/// <summary>Puts a summoned unit on the field.</summary>
public sealed class Abnormal_Summon_Spawn_Script : Component
{
    private Abnormal_Summon_Script abnormalSummonClass = null!;

    public void Init_Func(Abnormal_Summon_Script unit) => abnormalSummonClass = unit;

    public void Spawn_Func(float x, float y)
    {
        abnormalSummonClass.Node.Position = new Vector2(x, y);
        abnormalSummonClass.PlayAni_Func(AnimationType.Spawn);
    }
}
