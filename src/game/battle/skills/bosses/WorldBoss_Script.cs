/*
 * Ties a boss's life cycle to its WorldBoss_SkillPattern, which holds the state of the rotation.
 * Init_Func binds the two, Spawn_Func tells the pattern class which monster it serves, and
 * OnActivatePattern_Func sets it going. Each finished Skill_ChapBoss_Script reports back through
 * SkillPatternDone_Func, and a death is passed on as well.
 */
using DmgEvtCtrlData = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DmgEvtCtrlData;

namespace Driftward.Game;

/// <summary>The monster at the end of a world. It has no normal attack and fights with a rotation of patterns.</summary>
public sealed class WorldBoss_Script : Monster_Script
{
    public required WorldBoss_SkillPattern skillPatternClass;

    public override void Init_Func(int layer)
    {
        base.Init_Func(layer);
        skillPatternClass.Init_Func(this);
    }

    public override void Spawn_Func(MonsterType monsterType, int lv, Vector2 spawnPos, MonsterGrade monsterGrade, float height)
    {
        base.Spawn_Func(monsterType, lv, spawnPos, monsterGrade, height);
        // Only pushing is ruled out here. Protection from flinching comes and goes with the phases
        // of the running pattern, which Skill_ChapBoss_Script holds by itself.
        var unpushable =
            new DmgEvtCtrlData(isUnstoppable: false, isUnbeatable: false, isUnflinch: false, isUnpushable: true, isIndifference: false);
        Abnormal_Script.Activate_DmgEvtCtrl_Func(this, 0, unpushable);
        skillPatternClass.Spawn_Func(monsterType);
    }

    public void OnActivatePattern_Func() => skillPatternClass.Activate_Func();

    /// <summary>
    /// Skill_ChapBoss_Script calls this once its wait after the Finish phase is over. A pattern cut
    /// short by Deactivate_Func does not schedule the call.
    /// </summary>
    public void SkillPatternDone_Func() => skillPatternClass.PatternDone_Func(isCallDeath: false);

    public WorldBoss_SkillPattern.PatternState GetCurrentPatternState_Func() => skillPatternClass.CurrentPatternState;

    public WorldBoss_SkillPattern GetSkillPatternClass_Func() => skillPatternClass;

    /// <summary>The boss screen shows the hit points instead.</summary>
    public override void ShowFieldCharHpBar_Func(bool isDie) { }

    public override void OnDeath_Func(IFieldSearchable? killer, bool isImmediately, bool isListOut)
    {
        // The pattern class hears of the death first, so it still finds the boss as it was before
        // the base class handles the death.
        skillPatternClass.OnDeath_Func(isImmediately);
        base.OnDeath_Func(killer, isImmediately, isListOut);
    }
}
