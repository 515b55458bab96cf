/*
 * Lights the room's torches on tower stages and puts them out on others, taking their colours from
 * the table row of the world's element once the base class has dressed the room.
 */
namespace Driftward.Game;

/// <summary>A room whose torches burn in the colours of the tower's element.</summary>
public sealed class Field_Stage_InfiniteTower_View_Script : Field_Stage_View_Script
{
    public required Torch[] torchClassArr;

    public override void SetData_Func(WorldType worldType, StageType stageType, int worldGrade)
    {
        base.SetData_Func(worldType, stageType, worldGrade);
        bool isTower = stageType == StageType.InfiniteTower;
        foreach (var torch in torchClassArr) torch.whiteSrdr.Enabled = torch.gradientClass.Enabled = isTower;
        // Outside the tower the old colours stay on the disabled sprites, and the next tower use
        // overwrites them.
        if (!isTower) return;

        var element = EnumChange.GetElementalType_Func(worldType);
        var colors = DataBase_Manager.Instance.ui.towerDungeonDataArr[EnumChange.GetEnumID_Func(element)];
        foreach (var torch in torchClassArr)
        {
            torch.gradientClass.Gradient = Gradient.Vertical(colors.fireGradientColorArr[0], colors.fireGradientColorArr[1]);
            torch.whiteSrdr.Color = colors.fireWhiteColor;
        }
    }

    /// <summary>A flame's bright core and its coloured body.</summary>
    public sealed record Torch(SpriteView whiteSrdr, SpriteView gradientClass);
}
