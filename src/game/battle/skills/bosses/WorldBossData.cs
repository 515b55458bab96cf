namespace Driftward.Game;

/// <summary>A chapter boss's stats, its rotation of patterns and its picture on the warning banner.</summary>
public sealed class WorldBossData : WorldBossRow
{
    public new readonly MonsterType monsterType;
    public readonly PatternBaseData[] patternBaseDataArr;
    public readonly Sprite? monsterSprite;
    public readonly Vector2 chapBossWarningPos, chapBossWarningSize;

    public WorldBossData(string key, DataTool_Monster_Script.PortraitData portraitData) : base(key)
    {
        monsterType = ReadEnum<MonsterType>(nameof(monsterType));
        patternBaseDataArr = ReadList(nameof(patternList), ParsePattern);
        var portrait = portraitData.chapBossWarningImg;
        (monsterSprite, chapBossWarningPos, chapBossWarningSize) = (portrait.Sprite, portrait.Position, portrait.Scale);
    }

    public void SetChapBossWarningPortrait_Func(Image portraitImg)
    {
        portraitImg.Sprite = monsterSprite;
        portraitImg.SetNativeSize();
        portraitImg.Node.LocalPosition = chapBossWarningPos;
        portraitImg.Node.LocalScale = chapBossWarningSize;
    }

    private static PatternBaseData ParsePattern(string entry)
    {
        var fields = Split(entry, 3, '/');
        return new PatternBaseData(fields[0], fields[1].ToFloat(), fields[2].ToInt());
    }

    /// <param name="hpRateCondition">The pattern fires at or below this share of hit points.</param>
    /// <param name="skillDelay">The turns that it sits out before each firing; negative fires it once only.</param>
    public readonly record struct PatternBaseData(string skillID, float hpRateCondition, int skillDelay);
}
