using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>
/// A health bar with a shield bar. It follows its target for a while after each change, then fades and returns to its pool.
/// </summary>
public sealed class UI_FieldCharHpBar_Script : Component, IPooler, ILateUpdated
{
    public required Gauge hpGaugeClass, shieldGaugeClass;

    private IFieldSearchable iTarget = null!;

    /// <summary>Seconds left in full view, and then of fading.</summary>
    private float lastTime, fadeTime;

    private static DataBase_Manager.Battle Battle => Data.battle;

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Activate_Func(IFieldSearchable target, bool isDie)
    {
        iTarget = target;
        if (isDie) Die_Func();
        else SetContinue_Func();
        Follow();
    }

    void ILateUpdated.LateUpdate()
    {
        // The clean-up of a field ends its characters without a word to their bars.
        if (!iTarget.IsAlive_Func()) lastTime = 0;
        if (lastTime > 0) lastTime -= Time.Delta;
        else fadeTime -= Time.Delta;

        if (lastTime <= 0 && fadeTime <= 0) UI_FieldCharHpBar_Manager.Instance.Deactivate_Func(iTarget, this);
        else Follow();
    }

    private void SetContinue_Func()
    {
        (lastTime, fadeTime) = (Battle.lastTime, Battle.fadeTime);
        hpGaugeClass.fillImg.Fill = iTarget.HealthPointPer;
        hpGaugeClass.fillImg.Color = Battle.GetFieldCharHpBarColor_Func(iTarget.HealthPointPer);
    }

    /// <summary>The emptied bar starts to fade at once.</summary>
    private void Die_Func() => (lastTime, fadeTime, hpGaugeClass.fillImg.Fill) = (0, Battle.fadeTime, 0);

    private void Follow()
    {
        Node.Opacity = lastTime > 0 ? 1 : fadeTime / Battle.fadeTime;
        Node.PlaceOver(iTarget.GetPos_Func());
        shieldGaugeClass.groupObj.Shown = ProtectShieldManager.TryGetRemainPer_Func(iTarget, out float shield);
        shieldGaugeClass.fillImg.Fill = shield;
    }

    /// <summary>One of the two bars.</summary>
    public sealed record Gauge(Node groupObj, Image fillImg);
}
