/*
 * Reads and stores two battle options in the adventure data of the record, and asks the battle
 * tables which buff a party's elements earn.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>The two battle options, and the buff that a party earns from its elements.</summary>
    public sealed class Battle
    {
        public bool GetIsSpeedDouble => Record.userAdventureData.isIngameOption_SpeedDouble;

        public bool GetIsAutoSkillUse => Record.userAdventureData.isIngameOption_AutoSkillUse;

        /// <summary>
        /// The save is requested even when the value stays the same.
        /// </summary>
        public void SetOption_SpeedDouble_Func(bool isOn)
        {
            Record.userAdventureData.isIngameOption_SpeedDouble = isOn;
            Saving.Soon();
        }

        public void SetOption_AutoSkillUse_Func(bool isOn)
        {
            Record.userAdventureData.isIngameOption_AutoSkillUse = isOn;
            Saving.Soon();
        }

        /// <summary>The buff of the party for normal stages.</summary>
        public bool TryGetPartyBuff_Func(out int buffID) =>
            TryGetPartyBuff_Func(out buffID, Record.userAdventureData.deploiedHeroData_normalStage);

        /// <summary>
        /// Passes one element per member with repeats kept, so two heroes of the same element
        /// appear twice. The overload for normal stages ends up here too.
        /// </summary>
        public bool TryGetPartyBuff_Func(out int buffID, Hero.DeploiedHeroData deployHeroKeyArr) =>
            Tables.battle.TryGetPartyBuff_Func(out buffID, deployHeroKeyArr.Heroes().Select(member => member.GetElementalType).ToArray());
    }
}
