namespace Driftward.Game;

/// <summary>A river, whose water and banks take the colours of the world's sea.</summary>
public sealed class FieldObject_River_Script : FieldObject_Script
{
    public required Visual riverSrder, cliffSurfaceSrder;

    public override void SetData_Func(FieldObject_Script? fieldObjectClass, WorldType worldType, bool isFieldObjHave)
    {
        base.SetData_Func(fieldObjectClass, worldType, isFieldObjHave);
        if (!isFieldObjHave) return;
        var look = DataBase_Manager.Instance.world.GetWorldViewData_Func(worldType);
        (riverSrder.Color, cliffSurfaceSrder.Color) = (look.seaColor, look.seaWhiteColor);
    }
}
