using DmgEvtCtrlData = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DmgEvtCtrlData;

namespace Driftward.Game;

/// <summary>
/// A status effect that its holder means to end. It lets go when the effect ends in any other way,
/// as the pooled object may by then lie on somebody else.
/// </summary>
public sealed class StatusHold
{
    private Abnormal_Script? held;

    public void Hold(Abnormal_Script? effect)
    {
        End();
        if (effect is not { IsRunning: true }) return;
        held = effect;
        effect.Subscribe_Deactivate_Func(LetGo);
    }

    /// <summary>Keeps the character from flinching until <see cref="End"/>.</summary>
    public void HoldUnflinch(Character_Script character)
    {
        if (held is not null) return;
        var unflinch =
            new DmgEvtCtrlData(isUnstoppable: false, isUnbeatable: false, isUnflinch: true, isUnpushable: false, isIndifference: false);
        Hold(Abnormal_Script.Activate_DmgEvtCtrl_Func(character, 0, unflinch));
    }

    public void End()
    {
        var effect = held;
        held = null;
        effect?.Deactivate_Func(isInit: false, isImmediately: false, isOverLap: false, isByDeath: false, isListOut: true);
    }

    private void LetGo() => held = null;
}
