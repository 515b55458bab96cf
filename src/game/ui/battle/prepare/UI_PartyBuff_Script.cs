namespace Driftward.Game;

/// <summary>The pop-up that explains the party bonus and ticks what the party has reached.</summary>
public sealed class UI_PartyBuff_Script : Component
{
    public required Node groupObj;
    public required Label titleTmp, descTmp;

    /// <summary>One row for each grade of the bonus.</summary>
    public required UI_ElementalElem_Script[] elemClassArr;

    public void Init_Func() => Deactivate_Func();

    /// <param name="buffGrade">-1 for a party without a bonus.</param>
    public void Activate_Func(int buffGrade)
    {
        groupObj.Shown = true;
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UIPartyBuffTitle);
        descTmp.SetLcz_Func(GameDataKeys.Localize_UIPartyBuffDesc);
        foreach (var (grade, row) in elemClassArr.Index())
        {
            row.Init_Func(grade);
            row.Activate_Func(buffGrade >= grade);
        }
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_Close_Func() => Deactivate_Func();
}
