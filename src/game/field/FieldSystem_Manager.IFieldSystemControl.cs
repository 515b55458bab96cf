namespace Driftward.Game;

public sealed partial class FieldSystem_Manager
{
    /// <summary>What the lobby and a stage both offer to those who stand on them. The arrays are copies; the lists are live.</summary>
    public interface IFieldSystemControl
    {
        FieldSystem_Script.FieldType GetFieldType { get; }

        void AddAgent_Func(Character_Script charClass);
        void RemoveAgent_Func(Character_Script charClass);
        Vector2 GetRandPosInFieldArea_Func(bool isCheckValidPos);
        Vector2 GetFieldCenterPos_Func();
        FieldSystem_Script.FieldSizeData GetFieldSizeData_Func();
        List<NavAgent_Script> GetAllAgentList_Func();
        NavMap2D_Script GetNavMapClass_Func();
        void KilledMonster_Func(Monster_Script monsterClass, bool isLog);
        Monster_Script[] GetMonsterClassArr_Func();
        List<Monster_Script> GetMonsterList_Func();
        Hero_Script PlacementUserHero_Func(int userHeroKey, int partyOrderID);
        void KilledUserHero_Func(Hero_Script heroClass);
        Hero_Script[] GetHeroClassArr_Func();
        List<Hero_Script> GetHeroClassList_Func();
    }
}
