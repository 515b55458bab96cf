/*
 * Pairs each clip and its volume with the enum value that selects it. SoundSystem_Manager indexes
 * both arrays in its first pass, so a record added to them later is not found. World music is
 * looked up by world and grade, all other records by their type alone.
 */
namespace Driftward.Game;

/// <summary>Which clip plays for each piece of music and each effect, and how loud.</summary>
public sealed class SoundDataTable
{
    /// <summary>
    /// A type other than World may appear once, as a second record makes Dictionary.Add throw
    /// during the indexing.
    /// </summary>
    public required BgmData[] bgmRecordArr;
    public required SfxData[] sfxRecordArr;

    public enum BgmType
    {
        None = 0,
        Lobby = 10,
        World = 20,
        Shop = 30,
        Tower = 40,
        Prologue = 50,
        EquipDungeon = 60,
    }

    public enum SfxType
    {
        None = 0,
        UI_Normal = 10,
        UI_MainMenuTap = 20,
        UserLevelUp = 30,
        IdleBox_Open = 40,
        TimeWarp = 50,
        Diamond_Collect = 60,
        HeroDrawSetting = 70,
        HeroDrawStart_Normal = 80,
        HeroDrawStart_Epic = 90,
        HeroStone_Touch = 100,
        WhiteOut = 110,
        NewHero = 120,
        Result_Win = 130,
        Result_Lose = 140,
        HeroStone_UpTier = 150,
        BossIntro = 160,
        WorldClearStamp = 170,
        CommonCollect = 180,
        Ingame_NormalHit = 10000,
        Ingame_CritHit = 10010,
        Skill_Red = 20000,
        Skill_Nana = 20100,
        Skill_Robin = 20200,
        Skill_Thunderer = 20300,
        Skill_Kiba = 20400,
        Skill_Thebe = 20500,
        Skill_Horus = 20600,
        Skill_Anubis = 20700,
        Skill_Hathor = 20800,
        Skill_Sigurd = 20900,
        Skill_Ragnar = 21000,
        Skill_Frigg = 21100,
        Skill_Meteus = 21200,
        Skill_Gunnhild = 21300,
        Skill_Brunhild = 21400,
        Skill_Heimdall = 21500,
        Monster_JumpImpact = 30000,
        Equip_Equipment = 40000,
        Equip_Upgrade_Try = 41000,
        Equip_Upgrade_Success = 41010,
        Equip_Upgrade_Fail = 41020,
    }

    public abstract class Record
    {
        public required Sound clip;
        /// <summary>
        /// Music channels clamp this to between 0 and 1, while effect channels take it as it
        /// stands.
        /// </summary>
        public float volume = 0.5f;
    }

    public sealed class BgmData : Record
    {
        public required BgmType bgmType;
        /// <summary>
        /// Used for indexing when bgmType is World, in which case worldGrade must be set too, as
        /// its default of -1 lies outside the array of grades.
        /// </summary>
        public WorldType worldType;

        /// <summary>0 to 3 for world music.</summary>
        public int worldGrade = -1;
    }

    public sealed class SfxData : Record
    {
        public required SfxType sfxType;

        /// <summary>An effect of the field, which stays silent while a lobby screen covers it.</summary>
        public bool isIngameSfx;
    }
}
