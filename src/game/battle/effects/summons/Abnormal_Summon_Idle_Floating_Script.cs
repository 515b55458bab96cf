/*
 * Moves the unit in a steady rise and fall between its position at Spawn_Func and floatingRange
 * above it. Init_Func must supply the unit first.
 */
namespace Driftward.Game;

/// <summary>Bobs a summoned unit up and down above the place where it appeared.</summary>
public sealed class Abnormal_Summon_Idle_Floating_Script : Component
{
    public float floatingRange = 0.5f, floatingSpeed = 0.5f;

    private Abnormal_Summon_Script abnormalSummonClass = null!;

    public void Init_Func(Abnormal_Summon_Script unit) => abnormalSummonClass = unit;

    public void Spawn_Func() => StartRoutine(Floating_Cor(abnormalSummonClass.Node));

    public void Death_Func() => StopRoutines();

    private IEnumerator Floating_Cor(Node unit)
    {
        var rest = unit.LocalPosition;
        for (var time = 0f; ;)
        {
            time = (time + Time.Delta * floatingSpeed) % (2 * floatingRange);
            // With a range of 0.5, time runs from 0 to 1: 0.25 lifts by 0.25, 0.5 by the full 0.5,
            // and 0.75 by 0.25 again.
            unit.LocalPosition = rest.GetUp_Func(floatingRange - MathF.Abs(time - floatingRange));
            yield return null;
        }
    }
}
