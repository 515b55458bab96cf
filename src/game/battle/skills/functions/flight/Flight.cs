/*
 * Carries one character through the air by a coroutine that moves it a little each frame. TakeOff
 * puts the flight's statuses on the jumper and listens for its death, Place sets position and
 * height, and Land runs the landing callback and restores the jumper. Abort can cut in between
 * frames, and isFlying tells the coroutine so. Landing and abort both finish in End, which lifts
 * the statuses.
 */
using DmgEvtCtrlData = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DmgEvtCtrlData;

namespace Driftward.Game;

/// <summary>One hop of a character to a landing point. The jumper's death ends it where it is, without a landing.</summary>
internal sealed class Flight(Character_Script jumper, Vector2 landingPos, float height, float duration)
{
    private static readonly DmgEvtCtrlData Tossed =
        new(isUnstoppable: true, isUnbeatable: false, isUnflinch: false, isUnpushable: true, isIndifference: false);

    private readonly StatusHold untargetable = new(), unattackable = new(), reactions = new();
    private SkillData_Warning_CircleArea? warning;
    private bool isFlying;

    /// <summary>A leaper is out of reach and out of harm's way; somebody who is tossed is neither.</summary>
    public bool IsLeap { get; init; }

    public float WarningRadius { get; init; }
    public bool IsWarningPrint { get; init; }

    /// <summary>Is given what stands in the landing area.</summary>
    public Action<List<IFieldSearchable>>? Landed { get; init; }

    public IEnumerator Fly_Cor()
    {
        if (!jumper.IsAlive) yield break;
        TakeOff();
        var (from, fromHeight) = (jumper.GetPos_Func(), jumper.BodyHeight);
        // A duration of zero skips the loop and lands at once, which also keeps the division below
        // from dividing by zero.
        for (var elapsed = 0f; elapsed < duration; elapsed += Time.Delta)
        {
            Place(from, fromHeight, elapsed / duration);
            yield return null;
            // Abort may have run during the wait, and an aborted flight must not go on to Land.
            if (!isFlying) yield break;
        }

        Land();
    }

    /// <summary>Ends the flight in mid-air.</summary>
    public void Abort()
    {
        // Makes a repeated call, or one after the landing, do nothing.
        if (!isFlying) return;
        warning?.Deactivate_Func();
        End();
    }

    private void TakeOff()
    {
        isFlying = true;
        jumper.Subscribe_Death_Func(OnDeath);
        jumper.OnShadowResize_Func(true);
        if (landingPos != Vector2.Zero) jumper.SetDirection_Func(landingPos);
        // A landing callback needs the area even when it is not shown, because Land searches it
        // for targets.
        if (Landed is not null || IsWarningPrint)
            warning = SkillData_Warning.Announce(WarningRadius, landingPos, duration, isShown: IsWarningPrint);
        if (IsLeap)
        {
            jumper.SetCollderEnable_Func(false);
            untargetable.Hold(Abnormal_Script.Activate_Untargetable_Func(jumper, duration));
        }

        unattackable.Hold(Abnormal_Script.Activate_Unattackable_Func(jumper, duration));
        reactions.Hold(Abnormal_Script.Activate_DmgEvtCtrl_Func(jumper, duration, IsLeap ? DmgEvtCtrlData.GetAllActivate_Func() : Tossed));
        jumper.PlayAni_Func(AnimationType.Idle, false, 1);
    }

    private void Place(Vector2 from, float fromHeight, float progress)
    {
        jumper.GetTrf_Func().Position = Vector2.Lerp(from, landingPos, progress);
        var curve = DataBase_Manager.Instance.skill.jumpCurve;
        // Scaling by the curve's own duration fits a curve of any length to the flight: halfway
        // through, a curve of 2 seconds is read at 1. The height then follows hop; with height 2
        // and a start from the ground, hop 0.25 gives 1.5, 0.5 gives the peak of 2, and 1 gives 0.
        var hop = curve.At(progress * curve.Duration);
        if (landingPos != Vector2.Zero) jumper.SetBodyHeight_Func(fromHeight * (1 - hop) + 4 * height * hop * (1 - hop));
    }

    private void Land()
    {
        jumper.GetTrf_Func().Position = landingPos;
        Effect_Script.Activate_Landing_Func(jumper.GetPhysiqueGrade_Func(), landingPos, true);
        if (Landed is not null)
        {
            SkillData_FocusTarget.TryGetEffectedTarget_Func(warning!, out var underfoot);
            Landed(underfoot);
        }

        // The callback can itself end the flight, for example when the jumper dies in it and
        // OnDeath aborts. End has then already run.
        if (!isFlying) return;
        jumper.SetBodyHeight_Func(0);
        jumper.OnShadowResize_Func(false);
        if (IsLeap) jumper.SetCollderEnable_Func(true);
        End();
    }

    private void End()
    {
        isFlying = false;
        jumper.Unsubscribe_Death_Func(OnDeath);
        reactions.End();
        unattackable.End();
        // Also called after a toss, which never held this status.
        untargetable.End();
    }

    private void OnDeath(IFieldSearchable dead) => Abort();
}
