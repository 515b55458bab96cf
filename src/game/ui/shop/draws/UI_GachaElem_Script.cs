/*
 * Carries a card through Back, Opening and OpenDone, and to None in the pool. A subclass spawns
 * the card and passes its content to Activate_Func; Open_Func starts the turn, and
 * CallAni_OpenDone_Func ends it and reports to UI_Gacha_Manager. Grade is read from the content
 * and picks clip, particles and sounds, so the content has to stay set until Deactivate_Func
 * releases it.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A pooled card that hides one result of a draw until it is turned over.</summary>
public abstract class UI_GachaElem_Script : Component, IPooler
{
    public required Node elemTrf;
    public required ClipPlayer anim;
    /// <summary>The second is for Epic cards. The first frame of the first shows the card's back.</summary>
    public required Clip openAni, openAni2;
    /// <summary>A grade without an entry plays nothing.</summary>
    public required Dictionary<HeroGrade, ParticleEmitter> backPsDic, openPsDic, openDonePsDic;

    private IGachaElem? iGachaElem;

    public enum ElemState { None = 0, Back = 10, Opening = 20, OpenDone = 30 }

    /// <summary>What a card can show.</summary>
    public interface IGachaElem
    {
        HeroGrade GetElemGrade { get; }

        void Deactivate_Func();
    }

    public ElemState GetElemState { get; private set; }

    public HeroGrade Grade => iGachaElem?.GetElemGrade ?? HeroGrade.None;

    public abstract PoolingType GetPoolingType { get; }

    /// <summary>
    /// The pool's own setup takes the isInit path: there is no content to release, and the card
    /// must not be despawned.
    /// </summary>
    void IPooler.InitializedByPoolingSystem() => Deactivate_Func(isInit: true);

    public void Open_Func()
    {
        // Makes a second tap, or an open-all pass over a turned card, do nothing.
        if (GetElemState != ElemState.Back) return;

        GetElemState = ElemState.Opening;
        anim.Play(Grade == HeroGrade.Epic ? openAni2 : openAni);
        Play(backPsDic);
        Play(openPsDic);
        if (Grade >= HeroGrade.Epic) PlaySfx(SoundDataTable.SfxType.HeroDrawStart_Epic);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit)
        {
            // The content is released and forgotten before the card enters the pool, so a reused
            // card cannot keep an old result.
            iGachaElem?.Deactivate_Func();
            iGachaElem = null;
            PoolingSystem_Manager.Instance.Despawn_Func(GetPoolingType, this);
        }

        GetElemState = ElemState.None;
        backPsDic.Values.Concat(openPsDic.Values).Concat(openDonePsDic.Values).Stop_Func();
        Node.Shown = false;
    }

    public void CallAni_OpenStart_Func()
    {
        if (Grade >= HeroGrade.Epic) Play(openDonePsDic);
        else PlaySfx(SoundDataTable.SfxType.HeroDrawStart_Normal);
    }

    public virtual void CallAni_OpenDone_Func()
    {
        GetElemState = ElemState.OpenDone;
        UI_Gacha_Manager.Instance.CardOpen_Func();
    }

    public virtual void CallBtn_Func() => Open_Func();

    protected void Activate_Func(IGachaElem content)
    {
        (iGachaElem, GetElemState, Node.Shown) = (content, ElemState.Back, true);
        // Speed 0 holds the first frame. Epic cards wait on this clip too and change to openAni2
        // only in Open_Func.
        anim.Play(openAni, speed: 0);
    }

    private void Play(Dictionary<HeroGrade, ParticleEmitter> byGrade) => byGrade.GetValueOrDefault(Grade)?.Play_Func();
}
