using DmgEvtCtrlData = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DmgEvtCtrlData;

namespace Driftward.Game;

/// <summary>Keeps a battle as it is during a lesson: nobody acts, and blows that are already under way do no harm.</summary>
internal sealed class BattleHold
{
    private readonly Dictionary<Character_Script, StatusHold> guards = [];
    private Routine? holdCor;
    private Hero_Script? caster;

    private static FieldSystem_Manager Field => FieldSystem_Manager.Instance;

    public void Begin()
    {
        StageSystem_Manager.Instance.SetTimerOn_Func(false);
        holdCor ??= Coroutine_C.StartCoroutine_Func(Hold_Cor());
    }

    /// <summary>A skill that the lesson has just fired strikes first, or a comrade might take its monster during the wind-up.</summary>
    public void End()
    {
        StageSystem_Manager.Instance.SetTimerOn_Func(true);
        caster = Field.GetHeroClassList_Func().Find(IsCasting);
        if (caster is null) Release();
        else caster.Subscribe_OnSkill_Func(Release);
    }

    private static bool IsCasting(Hero_Script hero) => hero.GetHeroActiveSkill_Func() is { IsRunning: true };

    // In every step, as a wave may still arrive and the player's last order may lapse.
    private IEnumerator Hold_Cor()
    {
        while (caster is null || IsCasting(caster))
        {
            foreach (var hero in Field.GetHeroClassList_Func())
            {
                if (hero != caster) hero.SetOrder_OnEvent_Func();
                Guard(hero);
            }

            foreach (var monster in Field.GetMonsterList_Func())
            {
                monster.SetOrder_OnEvent_Func(isClearTarget: true);
                Guard(monster);
            }

            yield return null;
        }

        Release();
    }

    private void Release()
    {
        holdCor?.Stop();
        caster?.Unsubscribe_OnSkill_Func(Release);
        (holdCor, caster) = (null, null);
        foreach (var guard in guards.Values) guard.End();
        guards.Clear();
        foreach (var hero in Field.GetHeroClassList_Func()) hero.SetOrder_OrderCancel_Func();
        foreach (var monster in Field.GetMonsterList_Func()) monster.SetOrder_OrderCancel_Func();
    }

    private void Guard(Character_Script character)
    {
        if (guards.ContainsKey(character)) return;
        guards.GetOrNew(character).Hold(Abnormal_Script.Activate_DmgEvtCtrl_Func(character, 0, DmgEvtCtrlData.GetAllActivate_Func()));
    }
}
