/*
 * Checks the figures of heroes and monsters, grade by grade, against what a fight asks of them.
 * Check pairs each figure with the hits that its attack must carry, normalAttackCount for a hero
 * and one for a monster, and CheckFigure examines bones, clips, events and skin.
 */
namespace Driftward.Dev;

/// <summary>Every figure has the bones, clips and hit events that a fight relies on, and something to show for each grade.</summary>
public sealed class FigureRules : ContentRules
{
    private static readonly string[] CommonClips = [ClipNames.Idle, ClipNames.Move, ClipNames.Attack, ClipNames.Damaged, ClipNames.Death];

    public override void Check()
    {
        foreach (var (hero, grade) in Figures.Heroes)
            CheckFigure(Figures.Of(hero, grade), Data.hero.GetHeroData_Func(hero).normalAttackCount);
        foreach (var (monster, grade) in Figures.Monsters)
            CheckFigure(Figures.Of(monster, grade), hits: 1);
    }

    private void CheckFigure(SkeletonData data, int hits)
    {
        var figure = data.Figure!;
        // A figure named "a/b" is reported under art/a/b.svg with the key "b".
        var (file, key) = ($"art/{figure.Name}.svg", Path.GetFileName(figure.Name));
        void Need(bool holds, string what) => Require(holds, $"assets/{file}", key, $"needs {what}");

        // A bone that is absent and one with a negative Part both fail the pattern.
        foreach (var bone in DataBase_Manager.Battle.BoneNameDic.Keys)
            Need(figure.Bones.GetValueOrDefault(bone) is { Part: >= 0 }, $"the bone {bone} on one of its parts");
        foreach (var name in CommonClips)
            Need(data.Clips.Any(clip => clip.Name == name), $"the clip {name}");
        // Each attack clip is counted by itself and must match exactly: with 3 hits due, 2 or 4
        // events fail.
        foreach (var attack in data.Clips.Where(clip => clip.Name == ClipNames.Attack))
            Need(
                attack.Events.Count(hit => hit.Value == DataBase_Manager.Battle.OnAttackEvent) == hits, $"{hits} hit events in its attack");
        Need(data.Skin is null || Assets.ReadText(file).Contains($"class=\"{data.Skin}\""), $"a group of class {data.Skin}");
    }
}
