/*
 * Turns game values into the sprites, colours and sizes that screens draw. Init_Func has to run
 * first: it takes three dictionaries from the data tool and builds two more from arrays, and until
 * then all five are empty. Elsewhere a value becomes an array index through EnumChange, a switch
 * or one of the two order tables, or an array is searched for it. The order of the indexed arrays
 * is therefore a rule of its own: moving an entry changes what a screen shows without raising an
 * error.
 */
using ConfirmType = Driftward.Game.UI_ConfirmPopUp_Manager.ConfirmType;
using MenuType = Driftward.Game.UI_BottomMenu_Manager.MenuType;
using PhysiqueGrade = Driftward.Game.Character_View_Script.PhysiqueGrade;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The pictures and colours that screens look up by game value.</summary>
    public sealed partial class UI
    {
        /// <summary>
        /// A type's place here is its index in confirmIconSpriteArr, so the two must change
        /// together. TimeWarp stands fourth and takes the sprite at index 3.
        /// </summary>
        private static readonly ConfirmType[] ConfirmIconOrder =
        [
            ConfirmType.HeroGatcha_1, ConfirmType.HeroGatcha_10, ConfirmType.BattlePassLvUp, ConfirmType.TimeWarp, ConfirmType.HeroLvReset,
            ConfirmType.HeroSlotUp, ConfirmType.GoldBox_2, ConfirmType.GoldBox_6, ConfirmType.GoldBox_24,
        ];

        /// <summary>
        /// Runs parallel to bottomTapIconSpriteArr, from Shop at 0 to Dungeon at 4.
        /// </summary>
        private static readonly MenuType[] TabIconOrder =
            [MenuType.Shop, MenuType.Evolution, MenuType.MainLobby, MenuType.HeroManagement, MenuType.Dungeon];

        private Dictionary<ItemType, Sprite> itemIconSpriteDic = [];
        private Dictionary<ItemGrade, Sprite> itemElemBgSpriteDic = [];
        private Dictionary<EquipmentType, Sprite> equipitemIconSpriteDic = [];
        private Dictionary<CharStatType, StatIconSpriteData> statIconSpriteDataDic = [];
        private Dictionary<PackageBgType, PackageBgData> packageBgDataDic = [];

        public Color HighlightColor => skillInfo_PassiveColor;

        public void Init_Func(DataTool_Manager_Script dataTool)
        {
            // These three are held as the data tool hands them over. No copy is made here, so a
            // later change to the same dictionary shows up in the look-ups too.
            itemIconSpriteDic = dataTool.itemIconSpriteDic;
            itemElemBgSpriteDic = dataTool.itemElemBgSpriteDic;
            equipitemIconSpriteDic = dataTool.equipitemIconSpriteDic;
            // This index and the next are built once from the arrays, which must be filled by now;
            // an entry put into an array afterwards is not found until Init_Func runs again.
            statIconSpriteDataDic = statIconSpriteDataArr.IndexBy(icon => icon.charStatType);
            packageBgDataDic = packageBgDataArr.IndexBy(background => background.packageBgType);
        }

        public Sprite? GetItemSprite_Func(ItemType itemType) => itemIconSpriteDic.GetValue_Func(itemType);

        public Sprite? GetItemElemBgSprite_Func(ItemGrade itemGrade) => itemElemBgSpriteDic.GetValue_Func(itemGrade);

        public Sprite? GetEquipIconSprite_Func(EquipmentType equipType) => equipitemIconSpriteDic.GetValue_Func(equipType);

        public Sprite? GetStatIconSprite_Func(CharStatType charStatType) => statIconSpriteDataDic.GetValue_Func(charStatType).sprite;

        public Sprite? GetPackageBgSprite_Func(PackageBgType bgType) => packageBgDataDic.GetValue_Func(bgType).packageBgSprite;

        /// <summary>
        /// The IsKnown test comes first because the id is used as an index unchecked; a grade that
        /// fails it gives null instead of reaching the array.
        /// </summary>
        public Sprite? GetPortraitBgSprite_Func(HeroGrade heroGrade) =>
            heroGrade.IsKnown() ? bgImgSpriteArr[EnumChange.GetEnumID_Func(heroGrade)] : null;

        public bool TryGetPortraitPlusSprite_Func(HeroGrade heroGrade, out Sprite? sprite)
        {
            // The plus grades share two pictures: Normal, Rare and Epic use index 0, Legend and
            // Myth index 1. A grade without a plus falls through to null, which makes the method
            // return false.
            sprite = heroGrade switch
            {
                HeroGrade.Normal_Plus or HeroGrade.Rare_Plus or HeroGrade.Epic_Plus => plusImgSpriteArr[0],
                HeroGrade.Legend_Plus or HeroGrade.Myth_Plus => plusImgSpriteArr[1],
                _ => null,
            };
            return sprite is not null;
        }

        /// <summary>
        /// Indexed by the detail id, not by the enum id that the portrait background and the grade
        /// colour use, so this array follows a different order from theirs.
        /// </summary>
        public Sprite? GetHeroGradeIconSprite_Func(HeroGrade heroGrade) =>
            heroGrade.IsKnown() ? heroGradeIconSpriteArr[EnumChange.GetHeroGradeDetailID_Func(heroGrade)] : null;

        /// <summary>
        /// A colour has no null to fall back on and no IsKnown test is made, so the caller must
        /// pass a grade whose id lies within the array.
        /// </summary>
        public Color GetHeroGradeColor_Func(HeroGrade heroGrade) => heroGradeColorArr[EnumChange.GetEnumID_Func(heroGrade)];

        public Sprite? GetJobSprite_Func(HeroJob heroJob) =>
            heroJob.IsKnown() ? heroJobSpriteArr[EnumChange.GetEnumID_Func(heroJob)] : null;

        /// <summary>An element has one icon for both icon types.</summary>
        public Sprite? GetElementalSprite_Func(
            ElementalType elementalType, ElementalIconData.IconType iconType = ElementalIconData.IconType.Simple) =>
            ByElement(elementalIconSpriteArr, elementalType);

        /// <summary>
        /// An element that is not known has no colour data, and white stands in for it.
        /// </summary>
        public Color GetElementalColor_Func(
            ElementalType elementalType, ElementalColorData.ColorType colorType = ElementalColorData.ColorType.Main) =>
            ByElement(elementalColorDataArr, elementalType)?.GetColor_Func(colorType) ?? Color.White;

        public Color[]? GetGradationColorArr_Func(ElementalType elementalType) =>
            ByElement(elementalColorDataArr, elementalType)?.GetGradationColorArr_Func();

        /// <summary>
        /// Indexes without the IsKnown test of ByElement, as the next two look-ups do, so the
        /// element's id must lie within the array.
        /// </summary>
        public HeroInfoBgColorData GetHeroInfoBgColorData_Func(ElementalType elementalType) =>
            heroInfoBgColorDataArr[EnumChange.GetEnumID_Func(elementalType)];

        public CollectionElemColorData GetCollectionElemColorData_Func(ElementalType elementalType) =>
            collectionElemColorDataArr[EnumChange.GetEnumID_Func(elementalType)];

        public DungeonResourceData_Tower GetInfiniteTowerColorData_Func(ElementalType elementalType) =>
            towerDungeonDataArr[EnumChange.GetEnumID_Func(elementalType)];

        /// <summary>
        /// The element matters just for the tower. The equipment dungeon has a single set of data,
        /// so ElementalType.None is fine there; other stage types give null.
        /// </summary>
        public DungeonResourceData? GetInfiniteTowerColorData_Func(StageType stageType, ElementalType elementalType) => stageType switch
        {
            StageType.EquipDungeon => equipDungeonData,
            StageType.InfiniteTower => GetInfiniteTowerColorData_Func(elementalType),
            _ => null,
        };

        public DungeonResourceData? GetInfiniteTowerColorData_Func(Stage.BaseStageData dungeon) =>
            GetInfiniteTowerColorData_Func(dungeon.stageType, dungeon.elementalType);

        public Sprite GetWorldMapIslandSprite_Func(WorldType worldType) => worldMapIslandSpriteArr[EnumChange.GetEnumID_Func(worldType)];

        public EquipDungeonBgColorData GetEquipDungeonBgColorData_Func(WorldType worldType) =>
            equipDungeonBgColorDataArr[EnumChange.GetEnumID_Func(worldType)];

        /// <summary>
        /// Index 0 holds the locked look and index 1 the unlocked one.
        /// </summary>
        public EquipDungeonElemData GetEquipDungeonElemData_Func(bool isUnlocked) => equipDungeonElemDataArr[isUnlocked ? 1 : 0];

        /// <summary>
        /// A grade outside the three listed gets 1, which leaves the icon's size as it is when
        /// multiplied.
        /// </summary>
        public float GetAbnormalIconScale_Func(PhysiqueGrade physiqueGrade) => physiqueGrade switch
        {
            PhysiqueGrade.Small => abnormalIconScaleArr[0],
            PhysiqueGrade.Medium => abnormalIconScaleArr[1],
            PhysiqueGrade.Large => abnormalIconScaleArr[2],
            _ => 1,
        };

        /// <summary>
        /// Button types count from 1 and the array from 0, so type 1 takes index 0. Type 0 becomes
        /// -1, and ElementAtOrDefault answers that, or an index past the end, with null instead of
        /// throwing.
        /// </summary>
        public Sprite? GetBtnSprite_Func(BtnType btnType) => btnSpriteArr.ElementAtOrDefault((int)btnType - 1);

        /// <summary>
        /// Searches the array from the start on each call, so the first entry wins if a type is
        /// listed twice, and a type without an entry gives null. The overload for stats works the
        /// same way on its own array.
        /// </summary>
        public Sprite? GetAbnormalIcon_Func(AbnormalFunctionType functionType) =>
            Array.Find(abnormalIconDataArr, icon => icon.abnormalFunctionType == functionType)?.iconSprite;

        public Sprite? GetAbnormalIcon_Func(CharStatType charStatType) =>
            Array.Find(statChangerIconDataArr, icon => icon.charStatType == charStatType)?.iconSprite;

        public Sprite? GetAbnormalBuffArrowSprite_Func(BuffType buffType) => buffType switch
        {
            BuffType.Buff => abnormalIconBuffArrowSpriteArr[0],
            BuffType.Debuff => abnormalIconBuffArrowSpriteArr[1],
            _ => null,
        };

        /// <summary>
        /// This and the four quest and achievement look-ups below share one index per state, so
        /// their arrays must keep the same order of states and have an entry for each state passed
        /// in.
        /// </summary>
        public Sprite GetQuestRewardBoxSprite_Func(QuestState state) => questRewardBoxSpriteArr[EnumChange.GetEnumID_Func(state)];

        public Color GetQuestBoxPointBgColor_Func(QuestState state) => rewardBoxBgColorArr[EnumChange.GetEnumID_Func(state)];

        public Sprite GetQuestElemBgSprite_Func(QuestState state) => questElemBgSpriteArr[EnumChange.GetEnumID_Func(state)];

        public Sprite GetAchieveElemBgSprite_Func(QuestState state) => achieveElemBgSpriteArr[EnumChange.GetEnumID_Func(state)];

        public Color GetQuestElemProgressColor_Func(QuestState state) => questElemProgressColorArr[EnumChange.GetEnumID_Func(state)];

        /// <summary>
        /// IndexOf gives -1 for a type missing from the order table, and ElementAtOrDefault turns
        /// that into null, so such a pop-up simply has no icon.
        /// </summary>
        public Sprite? GetConfirmIconSprite_Func(ConfirmType confirmType) =>
            confirmIconSpriteArr.ElementAtOrDefault(Array.IndexOf(ConfirmIconOrder, confirmType));

        /// <summary>
        /// A menu missing from the order table gives -1, which Max raises to 0. It therefore shows
        /// the Shop tab's icon, and the result needs no null check.
        /// </summary>
        public Sprite GetBottomTapIconSprite_Func(MenuType menuType) =>
            bottomTapIconSpriteArr[Math.Max(0, Array.IndexOf(TabIconOrder, menuType))];

        /// <summary>
        /// A category other than these two is drawn in a fully transparent colour, so it stays
        /// unseen.
        /// </summary>
        public Color GetOptionCategoryColor_Func(OptionCategory optionCategory) => optionCategory switch
        {
            OptionCategory.Common => optionCategoryColorArr[0],
            OptionCategory.Conditional => optionCategoryColorArr[1],
            _ => Color.Clear,
        };

        /// <summary>How many icons fly to the counter for a gain.</summary>
        public int GetCurveElemNum_Func(int quantity) => quantity <= curveElemNumRelateMaxNum ? quantity : curveElemNum;

        public float GetCanvasWidth_Func() => Canvas.Size.X;

        /// <summary>
        /// Holds the guard shared by the element look-ups that may return null. It is limited to
        /// classes so that null can mean that the element is not known, which callers test with ?.
        /// and ??.
        /// </summary>
        private static T? ByElement<T>(T[] values, ElementalType elementalType) where T : class =>
            elementalType.IsKnown() ? values[EnumChange.GetEnumID_Func(elementalType)] : null;
    }
}
