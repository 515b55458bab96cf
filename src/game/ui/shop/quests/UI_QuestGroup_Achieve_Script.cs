/*
 * Hands its achievement rows to the base class, where a row's array index becomes its slot.
 */
namespace Driftward.Game;

/// <summary>The achievements.</summary>
public sealed class UI_QuestGroup_Achieve_Script : UI_QuestGroup_Script
{
    public required UI_QuestElem_Achieve_Script[] achieveElemClassArr;

    protected override IReadOnlyList<UI_QuestElem_Script> Rows => achieveElemClassArr;
}
