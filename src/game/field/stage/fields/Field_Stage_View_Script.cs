/*
 * Prepares a pooled layout for each use. The pool initialises its locks and field objects;
 * SetData_Func then dresses the objects from the level design tables, and Activate_Func puts the
 * obstacles of those present into the navigation map. The two SetBridgeLock methods show or hide
 * the locks and leave the map to their callers.
 */
namespace Driftward.Game;

/// <summary>The layout of a stage field, which is dressed anew for the world of each use.</summary>
public class Field_Stage_View_Script : Field_View_Script, IPooler
{
    public required FieldObject_Script[] fieldObjectClassArr, doorFieldObjArr;

    /// <summary>The exit's lock, then the entry's.</summary>
    public required NavObstacle_Script[] bridgeLockObstcArr;

    /// <summary>The walkable area while the party walks over: this field and the one below it.</summary>
    public required BoxCollider crossingCol;

    public required SpriteView fieldStageBgSrder;

    private IEnumerable<FieldObject_Script> Objects => fieldObjectClassArr.Concat(doorFieldObjArr);

    void IPooler.InitializedByPoolingSystem()
    {
        foreach (var bridgeLock in bridgeLockObstcArr) bridgeLock.Init_Func();
        foreach (var fieldObject in Objects) fieldObject.Init_Func();
        Init_Func();
    }

    public virtual void SetData_Func(WorldType worldType, StageType stageType, int worldGrade)
    {
        var levelDesign = DataBase_Manager.Instance.levelDesign;
        // Objects that the tables leave out are passed on too, with isPresent false, because a
        // pooled object may have been present in its last use.
        foreach (var fieldObject in Objects)
        {
            bool isPresent = levelDesign.TryGetFielViewData_FieldObj_Func(
                worldType, stageType, worldGrade, fieldObject.GetObjectType, out var look);
            fieldObject.SetData_Func(look, worldType, isPresent);
        }
        fieldStageBgSrder.Sprite = levelDesign.GetFielViewData_FieldSprite_Func(worldType, stageType, worldGrade);
    }

    public override void Activate_Func(Node fieldTrf, NavMap2D_Script navMap)
    {
        // Only objects that are present may block the way, and their obstacles go in before the
        // base activation, without a rebuild.
        foreach (var obstacle in Objects.Where(fieldObject => fieldObject.IsFieldObjHave)
            .SelectMany(present => present.NavObstacleClassArr))
            navMap.AddObstacle_Func(obstacle, isGenerateMap: false);
        base.Activate_Func(fieldTrf, navMap);
    }

    public virtual NavObstacle_Script SetBridgeLock_Enter_Func(bool isLock) => SetLock(bridgeLockObstcArr[1], isLock);
    public virtual NavObstacle_Script SetBridgeLock_Exit_Func(bool isLock) => SetLock(bridgeLockObstcArr[0], isLock);

    /// <summary>
    /// Changes only whether the lock is shown. The obstacle is returned so that the caller can add
    /// it to the navigation map or remove it.
    /// </summary>
    private static NavObstacle_Script SetLock(NavObstacle_Script bridgeLock, bool isLock)
    {
        bridgeLock.Node.Shown = isLock;
        return bridgeLock;
    }
}
