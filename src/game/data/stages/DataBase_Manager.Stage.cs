/*
 * Holds the rows of stages, tower floors and equipment dungeon floors, which Init_Func builds from
 * the tables and which can't be found before it has run. A tower floor can be reached by element
 * and floor id or by its key, and both ways lead to the same object. The floors only name their
 * fields, and ask the level designs for them when a field is needed. BaseStageData tells the
 * dungeons apart by value, so two of them with the same stage type and element are equal.
 */
namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The stages of the adventure and the floors of the towers and the equipment dungeon.</summary>
    public sealed class Stage
    {
        /// <summary>Dungeon keys: what an advertisement earns, and what entering costs.</summary>
        public required int equipDungeon_KeyEarnAD, equipDungeon_EnterCost;

        public int towerKeyCost = 1;

        private Dictionary<string, StageData> stageDataDic = [];
        private Dictionary<ElementalType, InfiniteTowerData[]> towerDataArrDic = [];
        private Dictionary<string, InfiniteTowerData> towerDataDic = [];
        private Dictionary<string, EquipDungeonData> equipDungeonDataDic = [];
        private EquipDungeonData[] equipDungeonDataArr = [];

        public void Init_Func()
        {
            // A floor's place in its array is the floor id that GetTowerData_Func takes, so the
            // order of the table's rows matters.
            static InfiniteTowerData[] Floors(string schema) => GameData.Rows(schema, key => new InfiniteTowerData(key));

            stageDataDic = RowIndex.ByKey(StageRow.Schema, key => new StageData(key));
            towerDataArrDic = new()
            {
                [ElementalType.Ice] = Floors(TowerIceRow.Schema),
                [ElementalType.Fire] = Floors(TowerFireRow.Schema),
                [ElementalType.Grass] = Floors(TowerGrassRow.Schema),
            };
            // The floors of the three towers share one index, so a key must be unique across all
            // of them, not just within its own tower.
            towerDataDic = towerDataArrDic.Values.SelectMany(floors => floors).IndexBy(floor => floor.key);
            // The position in the table becomes the floor id: the first row is floor 0, the second
            // floor 1. Moving a row therefore renumbers the floors after it.
            equipDungeonDataArr = [.. GameData.Keys(DungeonEquipRow.Schema).Select((key, floorID) => new EquipDungeonData(key, floorID))];
            equipDungeonDataDic = equipDungeonDataArr.IndexBy(floor => floor.key);
        }

        public StageData GetStageData_Func(string stageDataKey) => stageDataDic.Required(stageDataKey);

        /// <summary>
        /// The id must lie from 0 to GetTowerFloorNum_Func - 1, or the array access throws.
        /// </summary>
        public InfiniteTowerData GetTowerData_Func(ElementalType elementalType, int floorID) =>
            towerDataArrDic.Required(elementalType)[floorID];

        public InfiniteTowerData GetTowerData_Func(string towerKey) => towerDataDic.Required(towerKey);

        public int GetTowerFloorNum_Func(ElementalType elementalType) => towerDataArrDic.GetValue_Func(elementalType)?.Length ?? 0;

        public EquipDungeonData GetEquipDungeonData_Func(int floorID) => equipDungeonDataArr[floorID];

        public EquipDungeonData GetEquipDungeonData_Func(string key) => equipDungeonDataDic.Required(key);

        /// <summary>The number of floors, which is one more than the last floor's id.</summary>
        public int GetEquipDungeonHighestFloorID_Func() => equipDungeonDataArr.Length;

        /// <summary>Draws the factor by which an advertisement multiplies a victory's reward.</summary>
        public int GetVictoryAdMultiple_Func() => Random_C.Random_Func(
            Tuning.Count(GameDataKeys.Define_WINADS_MULTIPLE_MIN), Tuning.Count(GameDataKeys.Define_WINADS_MULTIPLE_MAX) + 1);

        /// <summary>Which dungeon is meant. Only a tower has an element.</summary>
        public record struct BaseStageData(StageType stageType, ElementalType elementalType)
        {
            public static BaseStageData Generate_Func(StageType stageType, ElementalType elemType = ElementalType.None) =>
                new(stageType, elemType);

            /// <summary>
            /// Reads the choice off a dungeon's UI element. Only the tower's element carries an
            /// elemental type; for another kind it is None.
            /// </summary>
            public static BaseStageData Generate_Func(UI_DungeonElem_Script dungeonElemClass) => new(
                dungeonElemClass.GetStageType,
                dungeonElemClass is UI_DungeonElem_InfiniteTower_Script tower ? tower.GetElementalType : ElementalType.None);
        }
    }
}
