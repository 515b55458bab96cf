namespace Driftward.Game;

/// <summary>The texts and the icon of one level of a hero skill.</summary>
public sealed class SkillData : SkillRow
{
    public new readonly SkillType skillType;

    /// <summary>Shared by all levels of the skill.</summary>
    public SpriteData spriteData = SpriteData.EmptyData;

    public SkillData(string key) : base(key) => skillType = ReadEnum<SkillType>(nameof(skillType));

    public sealed class SpriteData(Sprite? sprite, ElementalType elementalType)
    {
        /// <summary>Stands for the absence of a skill.</summary>
        public static readonly SpriteData EmptyData = new(null, ElementalType.None);

        public readonly Sprite? sprite = sprite;
        public readonly ElementalType elementalType = elementalType;

        public Color GetBgColor =>
            DataBase_Manager.Instance.ui.GetElementalColor_Func(elementalType, DataBase_Manager.UI.ElementalColorData.ColorType.Main);
    }
}
