/*
 * Builds the content in a running game, because pictures, figures and sounds become known only
 * when something asks for them. Check first gathers the pool types of the catalogue, which
 * RequirePool then looks up for heroes, monsters, projectiles and equipment options. The files
 * come last, once everything has made its requests. Work inside Try turns a failure into a
 * problem, and the check goes on.
 */
namespace Driftward.Dev;

/// <summary>Every template builds, and every pool, picture and sound that something relies on exists.</summary>
public sealed class AssetRules : ContentRules
{
    private const string Catalogue = "src/content/core/PoolCatalogue.cs";
    private const string CastFile = "src/content/data/Cast.cs";

    private readonly HashSet<PoolingType> pools = [];

    public override bool NeedsGame => true;

    public override void Check()
    {
        foreach (var entry in PoolCatalogue.Entries)
        {
            // The call also fills the set, and Add is false for a type that is already in it. The
            // type goes in before its template is built, so a template that fails is not reported
            // again as a missing pool.
            Require(pools.Add(entry.poolingType), Catalogue, entry, "is listed twice");
            Try(Catalogue, entry, () =>
            {
                var copy = entry.poolingObj!();
                Require(entry.poolingType.IsKnown(), Catalogue, copy.Name, "has no PoolingType");
                // The other rules that need the game run in this same one, so the copy must not
                // stay behind.
                copy.Destroy();
            });
        }

        foreach (var design in Authored.fieldLevelDesignClassArr)
        {
            // Layout and view are tried apart, so that a failure in one does not hide problems in
            // the other.
            Try("src/content/field", design.name, () => design.monsterLDClass.Build().Destroy());
            Try("src/content/field", design.name, () => design.viewClass.Build().Destroy());
        }

        foreach (var hero in DataBase_Manager.Hero.AllHeroTypeArr)
            Try(CastFile, hero, () => CheckHero(Data.hero.GetHeroData_Func(hero)));
        foreach (var monster in Every.Value<MonsterType>())
            Try(CastFile, monster, () => CheckMonster(monster));
        foreach (var option in Authored.equipOptionDataClass.eodArr)
        {
            foreach (var part in option.Parts)
                RequirePool(part.GetPoolingType, option.name);
        }

        // Has to come before the requested files are listed, or the grounds would go unchecked.
        RequestFieldArt();

        var files = Sprite.Requested.Select(sprite => sprite.File)
            .Concat(Figure.Requested.Select(figure => figure.Still().File))
            .Concat(Sound.Requested.Select(sound => sound.File));
        // Order reads the whole query before the first check. A file that is requested twice is
        // still reported once, since ContentCheck drops repeated problems.
        foreach (var file in files.Order())
            Require(Assets.Exists(file), $"assets/{file}", Path.GetFileNameWithoutExtension(file), "is used, but the file is missing");
        // Missing files are left out, as they have just been reported. Only the reading of the
        // size matters, for what it may throw or log.
        foreach (var sprite in Sprite.Requested.Where(sprite => Assets.Exists(sprite.File)))
            Try($"assets/{sprite.File}", "size", () => _ = sprite.Size);
    }

    /// <summary>A field asks for its ground only when it learns its world.</summary>
    private void RequestFieldArt()
    {
        var islands = Authored.fieldLevelDesignClassArr.Select(design => design.viewClass.Sample).OfType<Field_Stage_Island_View_Script>();
        // The sprites are dropped, because asking is the point: 3 grounds and 5 worlds would make
        // 15 requests.
        foreach (var ground in islands.SelectMany(island => island.groundArr))
            foreach (var world in Every.Value<WorldType>())
                ground.spriteOf(world);
    }

    private void CheckHero(HeroData hero)
    {
        const int levels = DataBase_Manager.Skill.MaxSkillLv;
        Require(hero.actSkillClassArr.Length == levels && hero.psvSkillClassArr.Length == levels, CastFile, hero.heroType,
            "needs both skills at all four levels");
        RequireProjectile(hero.projectileType, hero);
        for (var gradeID = 0; gradeID <= DataBase_Manager.Hero.MaxGradeID; gradeID++)
        {
            var grade = EnumChange.GetHeroGrade_Func(gradeID);
            // A grade without a pool is reported once, and its clips are not looked at.
            if (!RequirePool(PoolingSystem_Manager.GetPoolingType_Func(hero.heroType, grade), hero))
                continue;

            var clips = hero.GetSdaData_Func(grade);
            // The pattern also fails when the clips or one of the arrays are null, so that is
            // reported instead of thrown; the loop below then has nothing to go through.
            Require(clips is { idleAniArr.Length: > 0, moveAniArr.Length: > 0, attackAniArr.Length: > 0, deathAniArr.Length: > 0 },
                Catalogue, $"{hero.heroType} {grade}", "needs clips to idle, move, attack and die");
            foreach (var attack in clips?.attackAniArr ?? [])
                Require(attack.Events.Count > 0, Catalogue, $"{hero.heroType} {grade}", $"the clip '{attack.Name}' has no event to hit on");
        }
    }

    private void CheckMonster(MonsterType type)
    {
        foreach (var monster in new[] { MonsterGrade.Normal, MonsterGrade.Boss }
            .Select(grade => Data.monster.GetMonsterData_Func(type, grade)))
        {
            RequirePool(PoolingSystem_Manager.GetPoolingType_Func(type, monster.monsterGrade), monster);
            RequireProjectile(monster.projectileType, monster);
        }

        // A type without world boss data gives null here and needs no pool for that grade.
        if (Data.monster.GetWorldBossData_Func(type) is { } boss)
            RequirePool(PoolingSystem_Manager.GetPoolingType_Func(type, MonsterGrade.ChapBoss), boss);
    }

    private void RequireProjectile(ProjectileType projectile, DataRow user)
    {
        if (projectile != ProjectileType.None)
            RequirePool(PoolingSystem_Manager.GetPoolingType_Func(projectile), user);
    }

    /// <summary>
    /// Reports a missing pool under its user and also returns the result, so that CheckHero can
    /// skip what depends on it.
    /// </summary>
    private bool RequirePool(PoolingType pool, object user)
    {
        Require(pools.Contains(pool), Catalogue, pool, $"has no pool, but {user} needs one");
        return pools.Contains(pool);
    }
}
