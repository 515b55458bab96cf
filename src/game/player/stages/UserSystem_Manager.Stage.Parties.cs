/*
 * Stores which heroes are sent where: a party for normal stages, one for each dungeon, three
 * presets and the most recent party. Normal stages use the adventure data, while the other types
 * find their entry through DungeonOf. The overload of SetDeployHero_Func that takes only a party
 * fills the recent slot and leaves the stage's own party alone.
 */
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;
using DeploiedHeroData = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;

namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    public sealed partial class Stage
    {
        /// <summary>
        /// The presets have IDs 0 to 2, each with its own field and case below, so a larger number
        /// needs new ones in both the getter and the setter.
        /// </summary>
        public const int PresetPartyNum = 3;

        public enum DeployType { None, NormalStage, InfiniteTower, Party }

        /// <summary>
        /// The element is ignored for normal stages. A dungeon without an entry gives the default
        /// party.
        /// </summary>
        public DeploiedHeroData GetDeployHeroData_Func(StageType stageType, ElementalType elementalType = ElementalType.None) =>
            stageType == StageType.Normal
                ? GetAdvUserData.deploiedHeroData_normalStage
                : DungeonOf(BaseStageData.Generate_Func(stageType, elementalType))?.deploiedHeroData ?? default;

        public void SetDeployHero_Func(StageType stageType, ElementalType elementalType, DeploiedHeroData party, bool isSave = true) =>
            SetDeployHero_Func(BaseStageData.Generate_Func(stageType, elementalType), party, isSave);

        public void SetDeployHero_Func(BaseStageData baseDungeonData, DeploiedHeroData party, bool isSave = true)
        {
            // A dungeon without an entry stores nothing, though the save is still requested.
            if (baseDungeonData.stageType == StageType.Normal) GetAdvUserData.deploiedHeroData_normalStage = party;
            else if (DungeonOf(baseDungeonData) is { } dungeon) dungeon.deploiedHeroData = party;
            Saving.Soon(isSave);
        }

        /// <summary>Stores the party that is being sent into a stage, with its power at this moment.</summary>
        public void SetDeployHero_Func(DeploiedHeroData party)
        {
            GetAdvUserData.deploiedHeroData_Recent = party;
            GetAdvUserData.recentPartyPower = party.GetPartyPower_Func();
            Saving.Soon();
        }

        public DeploiedHeroData GetDeployHeroData_Recent_Func() => GetAdvUserData.deploiedHeroData_Recent;

        /// <summary>
        /// Not worked out again: heroes that have grown since the party was sent leave this number
        /// as it was.
        /// </summary>
        public int GetRecentDeployHeroPower_Func() => GetAdvUserData.recentPartyPower;

        /// <summary>
        /// An ID outside 0 to 2 gives a newly initialized party.
        /// </summary>
        public DeploiedHeroData GetDeployHeroData_Party_Func(int partyID) => partyID switch
        {
            0 => GetAdvUserData.deploiedHeroData_Party0,
            1 => GetAdvUserData.deploiedHeroData_Party1,
            2 => GetAdvUserData.deploiedHeroData_Party2,
            _ => DeploiedHeroData.Initialize(),
        };

        public void SetDeployHero_Party_Func(int partyID, DeploiedHeroData party, bool isSave = true)
        {
            // An ID such as 3 matches no case and leaves all presets untouched.
            if (partyID == 0) GetAdvUserData.deploiedHeroData_Party0 = party;
            else if (partyID == 1) GetAdvUserData.deploiedHeroData_Party1 = party;
            else if (partyID == 2) GetAdvUserData.deploiedHeroData_Party2 = party;
            Saving.Soon(isSave);
        }
    }
}
