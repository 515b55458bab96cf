/*
 * Prepares the fields that stages are made of and looks up their art. Init_Func must run first: it
 * files each design under its name as a MainLdData record and makes the object pools that the
 * record's two keys refer to, so the pooling system has to exist by then. The view getters build
 * on each other, from world to stage type to world grade to sprite, and a world or stage type
 * without a view ends the chain with null.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The fields that stages are made of, and how they look in each world.</summary>
    public sealed class LevelDesign
    {
        private Dictionary<string, MainLdData> mainLdDataDic = [];
        private Dictionary<string, LevelDesignRow> levelDesignRowDic = [];
        private DataTool_FieldViewData_Script fieldViewDataClass = null!;

        public void Init_Func(DataTool_Manager_Script dataToolManagerClass)
        {
            fieldViewDataClass = dataToolManagerClass.fieldViewDataClass;
            mainLdDataDic = [];
            // The name becomes the key by which stage, tower and dungeon rows refer to a field.
            foreach (var design in dataToolManagerClass.fieldLevelDesignClassArr)
                mainLdDataDic.Add_Func(design.name, new MainLdData(design.stageType, Pool(design.monsterLDClass), Pool(design.viewClass)));
            // Each row lists field names, from which a floor of the equipment dungeon draws one.
            levelDesignRowDic = RowIndex.ByKey(LevelDesignRow.Schema, key => new LevelDesignRow(key));
        }

        public MainLdData GetMainLd_Func(string mainLdKey) => mainLdDataDic.Required(mainLdKey);

        public LevelDesignRow GetLevelDesignRow_Func(string key) => levelDesignRowDic.Required(key);

        public DataTool_FieldViewData_World_Script? GetFieldViewData_World_Func(WorldType worldType) =>
            fieldViewDataClass.viewLdDataDic.GetValue_Func(worldType);

        public DataTool_FieldViewData_Stage_Script? GetFieldViewData_Stage_Func(WorldType worldType, StageType stageType) =>
            GetFieldViewData_World_Func(worldType)?.fieldViewDataDic.GetValue_Func(stageType);

        public DataTool_FieldViewData_WorldGrade_Script? GetFielViewData_WorldGrade_Func(
            WorldType worldType, StageType stageType, int worldGrade) =>
            GetFieldViewData_Stage_Func(worldType, stageType)?.worldGradeArr.GetItem_Func(worldGrade);

        public Sprite? GetFielViewData_FieldSprite_Func(WorldType worldType, StageType stageType, int worldGrade) =>
            GetFielViewData_WorldGrade_Func(worldType, stageType, worldGrade)?.fieldBgSprite;

        public bool TryGetFielViewData_FieldObj_Func(WorldType worldType, StageType stageType, int worldGrade,
            FieldObject_Script.ObjectType objType, [NotNullWhen(true)] out Sprite? fieldObj)
        {
            // A missing view and an object type without a sprite both end as null here, so the
            // caller sees the same false for either.
            fieldObj = GetFielViewData_WorldGrade_Func(worldType, stageType, worldGrade)?.fieldObjClassDic.GetValueOrDefault(objType);
            return fieldObj is not null;
        }

        /// <summary>Makes sure that the template has a pool, and gives its key.</summary>
        private static string Pool<T>(Template<T> template) where T : Component, IPooler
        {
            var pools = PoolingSystem_Manager.Instance;
            var key = template.Sample.Node.Name;
            // Designs may share a template; the pool made for the first one then serves the
            // others.
            if (!pools.IsGeneratePool_Func<T>(key))
                pools.TryGeneratePool_Func<T>(key, template.Build, pools.FieldGroupTrf);
            return key;
        }
    }
}
