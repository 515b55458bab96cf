namespace Driftward.Game;

/// <summary>Who is alive on one field, and the agents that must avoid each other there.</summary>
internal sealed class FieldRoster
{
    public List<Hero_Script> Heroes { get; } = [];
    public List<Monster_Script> Monsters { get; } = [];
    public List<NavAgent_Script> Agents { get; } = [];

    public void AddAgent(Character_Script character) => Agents.AddNewItem_Func(character.GetNavAgent_Func());
    public void RemoveAgent(Character_Script character) => Agents.Remove(character.GetNavAgent_Func());

    public Hero_Script SpawnHero(int userHeroKey, Vector2 pos)
    {
        var hero = FieldPool.Take<Hero_Script>(PoolingType.Hero_Prefab);
        hero.Spawn_Func(pos, userHeroKey);
        Heroes.AddNewItem_Func(hero);
        AddAgent(hero);
        return hero;
    }

    public Monster_Script SpawnMonster(MonsterType type, int lv, Vector2 pos, MonsterGrade grade, float height)
    {
        var monster = FieldSystem_Manager.Instance.GenerateMonster_Func(type, lv, pos, grade, height);
        Monsters.AddNewItem_Func(monster);
        AddAgent(monster);
        return monster;
    }

    /// <summary>From the last to the first. Each death takes its monster off the list.</summary>
    public void KillMonsters(bool isReward, bool isImmediately)
    {
        for (int i = Monsters.Count - 1; i >= 0; i--)
            if (i < Monsters.Count) Monsters[i].OnDeath_Monster_Func(isReward, null, isImmediately);
    }

    /// <summary>Ends everybody at once and without reward.</summary>
    public void EndAll()
    {
        KillMonsters(isReward: false, isImmediately: true);
        for (int i = Heroes.Count - 1; i >= 0; i--)
            if (i < Heroes.Count) Heroes[i].OnDeath_Immediately_Func();
    }
}
