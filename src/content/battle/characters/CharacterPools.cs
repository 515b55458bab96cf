/*
 * Pairs every pooling type used by characters with a factory that builds a node for it: the
 * bodiless characters, the two normal attacks, and one view for each hero and monster at each
 * grade that Figures lists.
 */
namespace Driftward.Content;

/// <summary>The pools of the characters, their views and their normal attacks.</summary>
public static class CharacterPools
{
    /// <summary>
    /// Views are passed as lambdas that capture their own type and grade, so listing the entries
    /// here builds no view by itself.
    /// </summary>
    public static IEnumerable<PoolingData> Entries =>
    [
        PoolCatalogue.Entry(PoolingType.Hero_Prefab, CharacterTemplates.Hero, preload: 4),
        PoolCatalogue.Entry(PoolingType.Monster_Normal_Prefab, CharacterTemplates.Monster, preload: 12),
        PoolCatalogue.Entry(PoolingType.Monster_ChapBoss_Prefab, CharacterTemplates.ChapterBoss),
        PoolCatalogue.Entry(PoolingType.Skill_NormalAttack_Melee, NormalAttack<Skill_NormalMeleeAttack_Script>),
        PoolCatalogue.Entry(PoolingType.Skill_NormalAttack_Range, NormalAttack<Skill_NormalRangeAttack_Script>),
        .. Figures.Heroes.Select(hero => PoolCatalogue.Entry(
            PoolingSystem_Manager.GetPoolingType_Func(hero.Type, hero.Grade), () => CharacterViews.Hero(hero.Type, hero.Grade))),
        .. Figures.Monsters.Select(monster => PoolCatalogue.Entry(
            PoolingSystem_Manager.GetPoolingType_Func(monster.Type, monster.Grade),
            () => CharacterViews.Monster(monster.Type, monster.Grade))),
    ];

    /// <summary>
    /// Add returns the component, so the trailing Node steps back to the node.
    /// </summary>
    private static Node NormalAttack<T>() where T : Skill_NormalAttack_Script, new() => new Node("NormalAttack").Add(new T()).Node;
}
