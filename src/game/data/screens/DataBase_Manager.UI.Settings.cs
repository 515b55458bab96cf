namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    // What content sets. Times are seconds.
    public sealed partial class UI
    {
        public const float BtnPunchTime = 0.4f;
        public const float BtnTouchScaleDown = 0.1f;
        public const float BtnTouchScaleDownTime = 0.1f;

        /// <summary>In the order of <see cref="BtnType"/>, from Gray on.</summary>
        public required Sprite[] btnSpriteArr;

        /// <summary>One for each of the ten grades.</summary>
        public required Sprite[] heroGradeIconSpriteArr;

        // By base grade.
        public required Color[] heroGradeColorArr;
        public required Sprite[] bgImgSpriteArr;

        /// <summary>Up to Epic, then from Legend on.</summary>
        public required Sprite[] plusImgSpriteArr;

        /// <summary>Melee, Ranged, Tank, Support.</summary>
        public required Sprite[] heroJobSpriteArr;

        public required StatIconSpriteData[] statIconSpriteDataArr;

        // Fire, Ice, Grass.
        public required Sprite[] elementalIconSpriteArr;
        public required ElementalColorData[] elementalColorDataArr;
        public required HeroInfoBgColorData[] heroInfoBgColorDataArr;
        public required CollectionElemColorData[] collectionElemColorDataArr;
        public required DungeonResourceData_Tower[] towerDungeonDataArr;

        // Grass, Desert, Snow, Volcano.
        public required Sprite[] worldMapIslandSpriteArr;
        public required EquipDungeonBgColorData[] equipDungeonBgColorDataArr;

        public required Color skillDesc_unlockColor, skillDesc_LockColor, skillInfo_ActiveColor, skillInfo_PassiveColor;
        public required Sprite eliteFieldIcon, bossFieldIcon;
        public required Color buffColor, debuffColor;
        public float dmgPrintStatChangerInterval = 0.5f;

        /// <summary>Up, then down.</summary>
        public required Sprite[] abnormalIconBuffArrowSpriteArr;

        public required AbnormalIconData[] abnormalIconDataArr;
        public required StatChangerIconData[] statChangerIconDataArr;

        /// <summary>For small, medium and large bodies.</summary>
        public required float[] abnormalIconScaleArr;

        public required Color partyBuffIconActiveColor, partyBuffIconDeactiveColor;
        public required int heroStoneTouchCnt;
        public required float toastDefaultDuration, toastAdditionDuration;
        public required DungeonResourceData equipDungeonData;

        /// <summary>Locked, then unlocked.</summary>
        public required EquipDungeonElemData[] equipDungeonElemDataArr;

        // A button that repeats while it is held: not so soon that a slow click counts twice, and then at once faster than anybody clicks.
        public float continuousBtn_BeginDelay = 0.6f, continuousBtn_DecreaseInterval = 0.6f, continuousBtn_MaxInterval = 0.05f;
        public float continuousBtn_StackDelay = 1;
        public int continuousBtn_stackCount = 3;

        // Progress, Reward, Collected.
        public required Sprite[] questRewardBoxSpriteArr, questElemBgSpriteArr, achieveElemBgSpriteArr;
        public required Color[] rewardBoxBgColorArr, questElemProgressColorArr;

        public required Sprite questElemCollectedBtnSprite;
        public float battlePassRewardElemSize = 1.3f;
        public int battlePassValueMultiple = 50;
        public int curveElemNumRelateMaxNum = 5, curveElemNum = 20;

        /// <summary>In the order of <see cref="ConfirmIconOrder"/>.</summary>
        public required Sprite[] confirmIconSpriteArr;

        public float ingame_resultDelay = 0.5f, ingame_resultRewardElemScale = 1.3f;
        public float ingame_resultRewardElemActivateInterval = 0.1f, ingame_resultTouchDelay = 1;

        /// <summary>Seconds for which the death that ends a stage stays in view before the result covers it.</summary>
        public float ingame_resultDeathTime = 1.5f;
        public required PackageBgData[] packageBgDataArr;
        public required AnimationType frontPackageAniType;
        public float package_rewardElemScale = 1.6f;

        /// <summary>From left to right.</summary>
        public required Sprite[] bottomTapIconSpriteArr;

        public required Sprite bottomTapLockIconSprite;

        /// <summary>Common, then Conditional.</summary>
        public required Color[] optionCategoryColorArr;
    }
}
