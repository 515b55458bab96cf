using HeroSkillType = Driftward.Game.Skill_Hero_Script.HeroSkillType;

namespace Driftward.Game;

/// <summary>
/// Reads the numbers for one level's description from the skill's own objects, by class and position. It borrows them from their pools
/// until it is disposed. A skill that is built otherwise throws, which the content check reports.
/// </summary>
internal sealed partial class SkillNumbers(HeroSkillType heroSkillType, HeroData heroData, int levelIndex) : IDisposable
{
    private readonly Dictionary<int, Skill_Hero_Script> borrowed = [];

    /// <summary>The values for {0}, {1} and {2}.</summary>
    public object[] Read(SkillType skillType) => heroSkillType == HeroSkillType.Active ? OfActive(skillType) : OfPassive(skillType);

    public void Dispose()
    {
        foreach (var skill in borrowed.Values) skill.ReturnPool_CallBySkillInfoUI_Func();
    }

    private static int Percent(float fraction) => fraction.GetPercent_Func();

    private static int PercentCutOff(float fraction) => (int)(fraction * 100);

    private static string Tenths(float value) => value.ToString_Func(1);

    private static float Timer(SkillData_Function function) =>
        ((SkillData_Funcition_Abnormal_FinishCondition_Timer)((SkillData_Function_Abnormal)function).finishConditionClass!).durationTime;

    private static float Change(SkillData_Function function, int stat = 0) =>
        ((SkillData_Function_Abnormal_StatChange)function).baseStatDataArr[stat].value;

    private static float Chance(SkillData_ActivateCondition? condition) =>
        ((SkillData_ActivateCondition_Probability)condition!).probabilityValue;

    /// <param name="index">Which object of a passive skill; an active skill has one.</param>
    private Skill_Hero_Script Skill(int index = 0) => borrowed.TryGetValue(index, out var skill)
        ? skill
        : borrowed[index] = UI_HeroInfo_SkillInfo_Script.GetSkillClass_Func(heroSkillType, heroData, levelIndex, index)
            ?? throw new InvalidOperationException($"{heroData.heroType} lacks {heroSkillType} object {index} at level {levelIndex + 1}.");

    private SkillData_Function Fn(int group = 0, int function = 0, int skill = 0) =>
        Skill(skill).aniCallOrderArr[group].functionClassArr[function];

    /// <summary>The first function of an object.</summary>
    private T First<T>(int skill = 0) where T : SkillData_Function => (T)Fn(skill: skill);
}
