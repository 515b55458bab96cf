namespace Driftward.Game;

/// <summary>A river, whose water and banks take the colours of the world's sea.</summary>
public sealed class FieldObject_River_Script : FieldObject_Script
{
    public required Visual riverSrder, cliffSurfaceSrder;

    public override void SetData_Func(Sprite? look, WorldType worldType, bool isFieldObjHave)
    {
        base.SetData_Func(look, worldType, isFieldObjHave);
        if (!isFieldObjHave) return;
        var sea = DataBase_Manager.Instance.world.GetWorldViewData_Func(worldType);
        (riverSrder.Color, cliffSurfaceSrder.Color) = (sea.seaColor, sea.seaWhiteColor);
    }
}
