namespace Driftward.Game;

/// <summary>A slot of a field's layout. It shows the world's own rock, tree or bridge, or nothing where the world has none.</summary>
public class FieldObject_Script : Component
{
    public required ObjectType objectType;
    public required SpriteView mainSrder;
    public NavObstacle_Script[] navObstacleClassArr = [];

    public enum ObjectType
    {
        None = 0,
        BridgeA = 10,
        BridgeB = 20,
        River = 30,
        RockA = 40,
        RockB = 50,
        LocalObjectA = 60,
        LocalObjectB = 70,
        LocalObjectC = 80,
        LocalObjectD = 90,
        Door_Top = 200,
        Door_Bottom = 210,
    }

    public ObjectType GetObjectType => objectType;
    public NavObstacle_Script[] NavObstacleClassArr => navObstacleClassArr;
    public bool IsFieldObjHave { get; private set; }

    public void Init_Func()
    {
        foreach (var obstacle in navObstacleClassArr) obstacle.Init_Func();
    }

    public virtual void SetData_Func(Sprite? look, WorldType worldType, bool isFieldObjHave)
    {
        Node.Shown = IsFieldObjHave = isFieldObjHave;
        mainSrder.Sprite = look;
    }
}
