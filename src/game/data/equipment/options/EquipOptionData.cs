using System.Diagnostics.CodeAnalysis;
using static Driftward.Game.EquipOptionPartData;

namespace Driftward.Game;

/// <summary>A small battle rule that a weapon can carry: when it is tried, what gates it, what it does and how long that lasts.</summary>
public sealed class EquipOptionData
{
    /// <summary>As a bonus value: describe the range that a roll can give.</summary>
    public const float AnyBonus = -1;

    /// <summary>Stored in saves: renaming an option orphans it on the weapons that players own.</summary>
    public required string name;

    public required string descLczKey;
    public required OptionCategory optionCategory;
    public IEquipOptionPartData_Begin? iBegin;
    public IEquipOptionPartData_Activate? iActivate;
    public IEquipOptionPartData_Function? iFunction;

    /// <summary>Matters only to a stat change.</summary>
    public IEquipOptionPartData_Finish? iFinish;

    public string GetOptionKey => name;
    public OptionCategory OptionCategory => optionCategory;

    /// <summary>The slots that are filled, from begin to finish.</summary>
    public IEnumerable<EquipOptionPartData> Parts => new object?[] { iBegin, iActivate, iFunction, iFinish }.OfType<EquipOptionPartData>();

    public bool TryGetValue_Func(OptionPartType partType, [NotNullWhen(true)] out EquipOptionPartData[]? parts)
    {
        parts = Parts.FirstOrDefault(part => part.GetOptionPartType == partType) is { } found ? [found] : null;
        return parts is not null;
    }

    public string GetLczDesc_Func(float bonusValue, float skillValue) => GetLczDesc_Func(null, bonusValue, skillValue);

    /// <param name="lcz">The template to fill; empty for the option's own.</param>
    public string GetLczDesc_Func(string? lcz, float bonusValue, float skillValue)
    {
        var text = string.IsNullOrEmpty(lcz) ? LocalizationSystem_Manager.Instance.GetLcz_Func(descLczKey) : lcz;
        foreach (var part in Parts.OfType<EquipOptionPartData_ContainData>())
        {
            if (part.GetGenericData is { } values && values.TryGetAutoFormatting_Func(text, bonusValue, skillValue, out var filled))
                text = filled;
        }

        return text;
    }
}
