/*
 * Keeps the worlds as an array for access by position and as an index by key, both over the same
 * objects, and the looks apart from them by theme. Init_Func fills all three and must run before
 * the getters.
 */
namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The worlds in play order, and the look of each theme.</summary>
    public sealed class World
    {
        private WorldData[] worldDataArr = [];
        private Dictionary<string, WorldData> worldDataDic = [];
        private Dictionary<WorldType, WorldViewData> worldViewDataDic = [];

        public void Init_Func(Dictionary<WorldType, DataTool_World_Script> worldDataArrToolDic)
        {
            // The order of the rows is the play order, and a world's id is its place in it,
            // starting at 0.
            worldDataArr = GameData.Rows(WorldRow.Schema, key => new WorldData(key));
            worldDataDic = worldDataArr.IndexBy(row => row.key);
            worldViewDataDic = worldDataArrToolDic.ToDictionary(look => look.Key, look => new WorldViewData(look.Value));
        }

        public WorldData GetWorldData_Func(int worldID) => worldDataArr[worldID];

        public WorldData GetWorldData_Func(string key) => worldDataDic.Required(key);

        public WorldViewData GetWorldViewData_Func(WorldType worldType) => worldViewDataDic.Required(worldType);

        /// <summary>
        /// Hands out the array itself, so a caller that changes it changes the worlds for everyone.
        /// </summary>
        public WorldData[] GetWorldDataArr_Func() => worldDataArr;

        public int GetWorldDataNum_Func() => worldDataArr.Length;

        public int GetWorldOrder_Func(WorldData worldData) => worldDataArr.GetIndex_Func(worldData);
    }
}
