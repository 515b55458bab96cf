/*
 * Keeps saved counters and, beside them, three figures read straight from the player's record, so
 * that these cannot drift from it. Nothing here counts by itself; the fields are plain and are
 * raised from outside.
 */
namespace Driftward.Game;

/// <summary>Lifetime counters. The arrays are indexed by <c>EnumChange.GetEnumID_Func</c> of a grade, element or job.</summary>
public sealed class UserData_Log(UserData userData)
{
    public int enterStage;
    public int clearStage;
    public int takeIdleReward;
    public int timeWarp;
    public int[] killMonsterArr = new int[3];
    public int hireHero;
    public int getHero;
    public int[] getHeroGradeArr = new int[5];
    public int[] getHeroElemArr = new int[3];
    public int evolutionHero;
    /// <summary>
    /// 0 is already an index into the grade arrays, so -1 marks that no grade has been reached.
    /// </summary>
    public int highestHeroGradeID = -1;
    public int lvUpHero;
    public int highestHeroLv;
    public int[] battleWithHeroArr_Elemental = new int[3];
    public int[] battleWithHero2Arr_Elemental = new int[3];
    public int[] battleWithHero3Arr_Elemental = new int[3];
    public int[] battleWithHero4Arr_Elemental = new int[3];
    public int[] battleWithHeroArr_Job = new int[4];
    public int[] battleWithHero2Arr_Job = new int[4];
    public int[] battleWithHero3Arr_Job = new int[4];
    public int[] useElementalHeroStoneArr = new int[3];
    public int useGradeHeroStone;
    public int[] enterTowerArr = new int[3];
    public int[] clearTowerArr = new int[3];
    public int userPower;
    public int higherUserPower;
    public int retention = -1;

    /// <summary>
    /// A record made by WithItemsCopied shares this log, so this still reads the record that the
    /// log was built with.
    /// </summary>
    public int ClearWorld => userData.userAdventureData.currentWorldID;
    public int UnlockHero => userData.haveHeroTypeList.Count;
    public int UserLv => userData.userLv;
}
