/*
 * Binds a card to a hero by subscribing four handlers to the hero's events. From then on the hero
 * drives the gauges, the ready signs and the death look, while a tap runs the other way, to the
 * hero's active skill. Activate_Func makes the binding, and UnsubscribeFieldHero_Func ends it,
 * either when the card is closed or when the hero dies. The handlers, the tap and the tutorial
 * routine share heroClass, and null there means that no hero is bound.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>One hero's card in battle: its health, its mana, and the button that fires its active skill.</summary>
public sealed class UI_HeroSkillController_Script : Component
{
    public required UI_HeroCard_Script heroCardClass;
    public required Image hpImg, coolTimeImg;
    public required ParticleEmitter ps;
    public required ClipPlayer anim, deathAnim;
    public required Clip skillActivateAniClip, skillUseFailAniClip, skillOnAniClip;

    /// <summary>These play while the skill waits for a tap.</summary>
    public required ClipPlayer[] skillReadyAniArr;

    public required UI_Button_Script btnClass;

    /// <summary>
    /// The clip that PlayAni_Func started last, or null before its first call.
    /// </summary>
    private Clip? currentAniClip;
    private Hero_Script? heroClass;

    /// <summary>None while no living hero is bound.</summary>
    public HeroType GetHeroType => heroClass?.HeroType ?? HeroType.None;

    private static DataBase_Manager.Battle Battle => Data.battle;

    /// <summary>
    /// The hero is stored before the subscriptions, because the handlers and the tutorial routine
    /// read heroClass. Earlier subscriptions are not dropped here, so a card that is bound to
    /// another hero has to be unbound first.
    /// </summary>
    public void Activate_Func(Hero_Script hero)
    {
        Node.Shown = true;
        heroClass = hero;
        heroCardClass.Activate_Func(hero);
        heroCardClass.SetGray_Func(false);
        hero.Subscribe_HpChanged_Func(CallDel_HealthPointChanged_Func, isCallback: true);
        hero.Subscribe_ManaChanged_Func(CallDel_ManaChanged_Func, isCallback: true);
        hero.Subscribe_ManaChargeState_Func(CallDel_ManaChargeState_Func, isCallback: true);
        hero.Subscribe_Death_Func(CallDel_HeroDie_Func);
        PlayAni_Func(skillActivateAniClip);
    }

    public void Deactivate_Func()
    {
        UnsubscribeFieldHero_Func();
        // Takes back the death animation so that the card can serve another hero. The grey of a
        // dead hero stays until Activate_Func clears it.
        deathAnim.Rewind();
        StopReadySigns();
        Node.Shown = false;
    }

    /// <summary>
    /// Clearing heroClass makes a second call return at once, so a death followed by
    /// Deactivate_Func unsubscribes a single time.
    /// </summary>
    public void UnsubscribeFieldHero_Func()
    {
        if (heroClass is null) return;
        heroClass.Unsubscribe_HpChanged_Func(CallDel_HealthPointChanged_Func);
        heroClass.Unsubscribe_ManaChanged_Func(CallDel_ManaChanged_Func);
        heroClass.Unsubscribe_ManaChargeState_Func(CallDel_ManaChargeState_Func);
        heroClass.Unsubscribe_Death_Func(CallDel_HeroDie_Func);
        heroClass = null;
    }

    /// <summary>
    /// The previous clip is played again with isImmediatly set, and then the new one is started and
    /// recorded. Recording the new clip any earlier would lose the previous one.
    /// </summary>
    public void PlayAni_Func(Clip clip)
    {
        anim.Play_Func(currentAniClip, isImmediatly: true);
        anim.Play_Func(currentAniClip = clip);
    }

    public void SkillAutoToggle_Func(bool isAuto) => heroClass?.GetHeroActiveSkill_Func()?.SetAutoSkillUseState_Func(isAuto);

    public void CallBtn_Use_Func()
    {
        // This clip also plays when a hero is bound and when the gauge fills under automatic use,
        // so taps are ignored then too, for as long as it is the current clip.
        if (anim.Current == skillActivateAniClip) return;
        // The field state is tested first, so outside Playing the skill is not even tried.
        // Comparing with true turns a missing hero or skill into a failed tap.
        bool isFired = FieldSystem_Manager.Instance.GetFieldState == FieldSystem_Manager.FieldState.Playing
            && heroClass?.GetHeroActiveSkill_Func()?.TryActivateManual_Func() == true;
        PlayAni_Func(isFired ? skillActivateAniClip : skillUseFailAniClip);
        // A failed tap leaves the signs running, since the skill is still waiting.
        if (isFired) StopReadySigns();
    }

    /// <summary>A hero who is held for a lesson can take no target, so this one is let go first.</summary>
    public void CallTuto_SelectTarget_Func()
    {
        heroClass?.SetOrder_OrderCancel_Func();
        btnClass.OnPointerClick_Func(isInvokeBtn: true);
    }

    private void CallDel_HealthPointChanged_Func(int hp, int maxHp)
    {
        hpImg.FillAmount_Func(hp, maxHp);
        // The colour is chosen from the fill that the line above has just set, so the two must
        // keep this order.
        hpImg.Color = Battle.GetFieldCharHpBarColor_Func(hpImg.Fill);
    }

    /// <summary>
    /// The gauge is measured against one maximum from the tuning data, not against a value of the
    /// hero.
    /// </summary>
    private void CallDel_ManaChanged_Func(float mana) => coolTimeImg.FillAmount_Func(mana, Tuning.Value(GameDataKeys.Define_HERO_MP_MAX));

    private void CallDel_ManaChargeState_Func(bool isOn)
    {
        coolTimeImg.Color = isOn ? Battle.heroManaGaguePreparedColor : Battle.heroManaGagueChargingColor;
        if (!isOn)
        {
            // A skill that was waiting for a tap also fires when automatic use is switched on.
            StopReadySigns();
            return;
        }

        // Under automatic use nobody has to tap, so the ready signs stay off.
        if (UI_HeroSkillController_Manager.Instance.GetAutoSkillState_Func()) PlayAni_Func(skillActivateAniClip);
        else ShowReadySigns();
        if (!UI_TutorialSystem_Manager.Instance.IsTutoAllClear) StartRoutine(TellTutorial_Cor());
    }

    /// <summary>The blow that fills the gauge is often a killing one, so a lesson waits for a fight to use the skill in.</summary>
    private IEnumerator TellTutorial_Cor()
    {
        // The hero is read again on each pass, so the wait ends without a lesson once the mana is
        // spent or the card is unbound.
        while (heroClass is { } hero && hero.IsManaCharged_Func())
        {
            if (hero.TryGetTarget_Func(out var target) && hero.attackClass.CheckAttackRange_Func(target)
                && hero.GetHeroActiveSkill_Func()?.CheckActivateManual_Func() == true)
            {
                UI_TutorialSystem_Manager.Instance.OnBegin_HeroEnergyCharge_Func(hero.HeroType);
                yield break;
            }

            yield return null;
        }
    }

    private void CallDel_HeroDie_Func(IFieldSearchable target)
    {
        if (target != heroClass) return;
        // Unbinding comes before the gauges are emptied, so that no later health or mana event can
        // fill them again.
        UnsubscribeFieldHero_Func();
        hpImg.Fill = coolTimeImg.Fill = 0;
        deathAnim.Play_Func();
        heroCardClass.SetGray_Func(true);
        StopReadySigns();
    }

    private void ShowReadySigns()
    {
        PlayAni_Func(skillOnAniClip);
        foreach (var sign in skillReadyAniArr) sign.Play_Func();
        ps.Play_Func();
        // Shows a full gauge whatever amount of mana was reported last.
        coolTimeImg.Fill = 1;
    }

    /// <summary>
    /// Leaves anim alone: skillOnAniClip stays the recorded clip until PlayAni_Func is given
    /// another.
    /// </summary>
    private void StopReadySigns()
    {
        foreach (var sign in skillReadyAniArr) sign.Rewind();
        ps.Stop_Func();
    }
}
