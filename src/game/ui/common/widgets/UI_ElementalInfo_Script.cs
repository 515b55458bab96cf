using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The badge that shows the element of a hero, a stage or a dungeon.</summary>
public sealed class UI_ElementalInfo_Script : Component
{
    public required Image elementalImg, elementalBgImg;

    public void Activate_Func(ElementalType elementalType)
    {
        var ui = Data.ui;
        elementalImg.SetNativeSize_Func(ui.GetElementalSprite_Func(elementalType));
        elementalBgImg.Color = ui.GetElementalColor_Func(elementalType, DataBase_Manager.UI.ElementalColorData.ColorType.Main);
    }

    public void SetGray_Func(bool isOn) => elementalImg.Greyscale = elementalBgImg.Greyscale = isOn;
}
