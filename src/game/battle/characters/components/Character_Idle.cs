namespace Driftward.Game;

/// <summary>Keeps a character breathing when it has nothing to do.</summary>
public sealed class Character_Idle(Character_Script charClass)
{
    public bool IsIdleState => charClass.GetCurrentAniState_Func() == AnimationType.Idle;

    public void OnIdle_Func()
    {
        if (!IsIdleState)
            charClass.PlayAni_Func(AnimationType.Idle, isLoop: true);
    }
}
