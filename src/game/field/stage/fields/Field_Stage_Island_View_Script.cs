namespace Driftward.Game;

/// <summary>An island in the sea. Its shape is the layout's own, so it has a picture for each kind of world.</summary>
public sealed class Field_Stage_Island_View_Script : Field_Stage_View_Script
{
    public required Visual seaSrder;
    public required Ground[] groundArr;

    public override void SetData_Func(WorldType worldType, StageType stageType, int worldGrade)
    {
        base.SetData_Func(worldType, stageType, worldGrade);
        var look = DataBase_Manager.Instance.world.GetWorldViewData_Func(worldType);
        (seaSrder.Color, fieldStageBgSrder.Color) = (look.seaColor, look.seaWhiteColor);
        foreach (var ground in groundArr) ground.srder.Sprite = ground.spriteOf(worldType);
    }

    /// <summary>A piece of land, and its picture in each kind of world.</summary>
    public sealed record Ground(SpriteView srder, Func<WorldType, Sprite> spriteOf);
}
