/*
 * Waits baseTime seconds in a routine started when activation is done, then deactivates itself, so
 * SetData_Func must set the time before that routine reads it.
 */
namespace Driftward.Game;

/// <summary>An effect that ends after some seconds of game time.</summary>
public sealed class Effect_Timer_Script : Effect_Script
{
    public required float baseTime;

    public override EffectActivateType GetEffectActivateType => EffectActivateType.Timer;

    public void SetData_Func(float time) => baseTime = time;

    protected override void ActivateDone_Func()
    {
        base.ActivateDone_Func();
        StartRoutine(Timer_Cor());
    }

    private IEnumerator Timer_Cor()
    {
        yield return Coroutine_C.GetWaitForSeconds_Cor(baseTime);
        Deactivate_Func();
    }
}
