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
            foreach (var design in dataToolManagerClass.fieldLevelDesignClassArr)
            {
                Pool<MonsterLevelDesign_Script>(design.monsterLDClass);
                Pool<Field_Stage_View_Script>(design.viewClass);
                mainLdDataDic.Add_Func(design.name, new MainLdData(design.stageType, design.monsterLDClass.name, design.viewClass.name));
            }

            levelDesignRowDic = Tables.ByKey(LevelDesignRow.Schema, key => new LevelDesignRow(key));
        }

        public MainLdData GetMainLd_Func(string mainLdKey) => mainLdDataDic.GetValue_Func(mainLdKey)!;

        public LevelDesignRow GetLevelDesignRow_Func(string key) => levelDesignRowDic.GetValue_Func(key)!;

        public DataTool_FieldViewData_World_Script GetFieldViewData_World_Func(WorldType worldType) =>
            fieldViewDataClass.viewLdDataDic.GetValue_Func(worldType)!;

        public DataTool_FieldViewData_Stage_Script GetFieldViewData_Stage_Func(WorldType worldType, StageType stageType) =>
            GetFieldViewData_World_Func(worldType)?.fieldViewDataDic.GetValue_Func(stageType)!;

        public DataTool_FieldViewData_WorldGrade_Script? GetFielViewData_WorldGrade_Func(
            WorldType worldType, StageType stageType, int worldGrade) =>
            GetFieldViewData_Stage_Func(worldType, stageType)?.worldGradeArr.GetItem_Func(worldGrade);

        public Sprite? GetFielViewData_FieldSprite_Func(WorldType worldType, StageType stageType, int worldGrade) =>
            GetFielViewData_WorldGrade_Func(worldType, stageType, worldGrade)?.fieldBgSprite;

        public bool TryGetFielViewData_FieldObj_Func(WorldType worldType, StageType stageType, int worldGrade,
            FieldObject_Script.ObjectType objType, [NotNullWhen(true)] out Sprite? fieldObj)
        {
            fieldObj = GetFielViewData_WorldGrade_Func(worldType, stageType, worldGrade)?.fieldObjClassDic.GetValueOrDefault(objType);
            return fieldObj is not null;
        }

        private static void Pool<T>(LevelDesignData_Script.Template template) where T : class, IPooler
        {
            var pools = PoolingSystem_Manager.Instance;
            if (!pools.IsGeneratePool_Func<T>(template.name))
                pools.TryGeneratePool_Func<T>(template.name, template.build, pools.FieldGroupTrf);
        }
    }
}
