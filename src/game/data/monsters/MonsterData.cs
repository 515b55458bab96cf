/*
 * Parses a monster row into typed fields and picks the portrait for its form. The constructor's
 * order matters: the skills are read before the projectile, which depends on them, and the grade
 * before the portrait.
 */
namespace Driftward.Game;

/// <summary>A monster in its normal or its elite form.</summary>
public sealed class MonsterData : MonsterRow
{
    public new readonly MonsterType monsterType;
    public new readonly MonsterGrade monsterGrade;
    public new readonly ElementalType elementalType;
    public new readonly ProjectileType projectileType;
    public new readonly bool isFallBackAttackRange, isStandingToNextSide;
    public readonly SkillType[] skillTypeArr;
    public readonly Sprite portraitSprite;

    public MonsterData(string key, DataTool_Monster_Script.PortraitData portraitData) : base(key)
    {
        monsterType = ReadEnum<MonsterType>(nameof(monsterType));
        monsterGrade = ReadEnum<MonsterGrade>(nameof(monsterGrade));
        elementalType = ReadEnum<ElementalType>(nameof(elementalType));
        isFallBackAttackRange = base.isFallBackAttackRange.ToBool();
        // An empty cell means true here; only a filled one is parsed.
        isStandingToNextSide = base.isStandingToNextSide == "" || base.isStandingToNextSide.ToBool();
        skillTypeArr = ReadList(nameof(haveSkillTypeList), ParseEnum<SkillType>);
        // The projectile column is read only for a monster with the ranged normal attack. For
        // others the field keeps the enum's default, so their cell may be blank.
        if (skillTypeArr.Contains(SkillType.NormalAttack_Range))
            projectileType = ReadEnum<ProjectileType>(nameof(projectileType));
        // Also the check on the grade: a ChapBoss or None row throws at load, so no MonsterData
        // exists with a grade beyond the two slots kept for each type.
        portraitSprite = monsterGrade switch
        {
            MonsterGrade.Normal => portraitData.normalImg,
            MonsterGrade.Boss => portraitData.eliteImg,
            _ => throw Damaged(nameof(monsterGrade), "A monster is Normal or Boss."),
        };
    }
}
