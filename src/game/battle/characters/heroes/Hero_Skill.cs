/*
 * Turns the hero's level into skill instances at spawn and drops them again at death.
 * SpawnDone_Func looks up the unlocked levels, spawns the active skill and the passives, then
 * listens for mana charge. OnDeath_Func undoes all of this, so each spawn needs its death: a
 * second spawn without one would add to the old passives.
 */
namespace Driftward.Game;

/// <summary>The active and passive skills that a hero's level has unlocked, for one life.</summary>
public sealed class Hero_Skill : HeroComponent
{
    internal readonly Observer_Action killBySkillObsClass = new();

    private readonly List<Skill_Hero_Passive_Script> passiveSkillClassList = [];

    public Skill_Hero_Active_Script? ActiveSkillClass { get; private set; }

    public IReadOnlyList<Skill_Hero_Passive_Script> PassiveSkillClassList => passiveSkillClassList;

    public void SpawnDone_Func()
    {
        DataBase_Manager.Instance.skill.GetSkillLv_Func(heroClass.CharLv, out var activeLv, out var passiveLv);
        var row = DataBase_Manager.Instance.hero.GetHeroData_Func(heroClass.HeroType);
        // At active level 0, or with a blank ID, nothing is spawned and ActiveSkillClass is left
        // as it was.
        if (activeLv > 0 && row.GetActSkillID_Func(activeLv) is var activeID && !string.IsNullOrWhiteSpace(activeID))
            ActiveSkillClass = Skill_Hero_Active_Script.Spawn_Func(activeID, heroClass);

        // Blank IDs and spawns that return null add no entry, so the list can be shorter than the
        // row's count.
        for (var i = 0; i < row.GetPsvSkillNum_Func(passiveLv); i++)
        {
            var passiveID = row.GetPsvSkillID_Func(passiveLv, i);
            if (!string.IsNullOrWhiteSpace(passiveID) && Skill_Hero_Passive_Script.Spawn_Func(passiveID, heroClass) is { } passive)
                passiveSkillClassList.AddNewItem_Func(passive);
        }

        heroClass.Subscribe_ManaChargeState_Func(CallDel_ManaChargeState_Func, isCallback: true);
    }

    public void OnDeath_Func()
    {
        ActiveSkillClass?.Deactivate_Func(false);
        ActiveSkillClass = null;
        foreach (var passive in passiveSkillClassList)
            passive.Deactivate_Func(false);
        passiveSkillClassList.Clear();
        heroClass.Unsubscribe_ManaChargeState_Func(CallDel_ManaChargeState_Func);
        killBySkillObsClass.UnsubscribeAll_Func();
    }

    private void CallDel_ManaChargeState_Func(bool isCharged)
    {
        // Without an active skill, a full charge has no effect here.
        if (isCharged)
            ActiveSkillClass?.ManaCharged_Func();
    }
}
