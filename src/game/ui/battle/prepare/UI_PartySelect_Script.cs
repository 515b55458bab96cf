using static Driftward.Game.ScreenServices;
using Party = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;

namespace Driftward.Game;

/// <summary>The buttons of the three party presets. The selected one follows every change to the plates.</summary>
public sealed class UI_PartySelect_Script : Component
{
    private const int NoPreset = -1;

    public required BtnElem[] btnElemClassArr;

    public int GetSelectedPartyID { get; private set; } = NoPreset;

    public void Init_Func() => Deactivate_Func();

    /// <summary>Selects the first preset that holds this very party, unless the party is empty.</summary>
    public void Activate_Func(Party party) => Select(party.Heroes().Any()
        ? Enumerable.Range(0, btnElemClassArr.Length).FirstOrDefault(id => Preset(id).Equals(party), NoPreset)
        : NoPreset);

    public void Deactivate_Func() => Select(NoPreset);

    public void CallBtn_Selected_Func(int partyID)
    {
        if (partyID == GetSelectedPartyID) return;
        Select(partyID);
        UI_BattlePrepare_Manager.Instance.OnDeployHero_Func(Preset(partyID));
    }

    private static Party Preset(int partyID) => User.stage.GetDeployHeroData_Party_Func(partyID);

    private void Select(int partyID)
    {
        GetSelectedPartyID = partyID;
        foreach (var (id, button) in btnElemClassArr.Index()) (button.onObj.Shown, button.offObj.Shown) = (id == partyID, id != partyID);
    }

    /// <summary>The two looks of a preset's button.</summary>
    public sealed record BtnElem(Node offObj, Node onObj);
}
