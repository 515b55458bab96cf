using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A stat's name with an arrow: the colour says whether the change is good for the player, the arrow which way it went.</summary>
public sealed class UI_DamagePrint_StatChanger_Script : UI_DamagePrint_Script
{
    public required Image buffImg;

    public static void Activate_StatChanger_Func(Character_Script charClass, CharStatType charStatType, bool isBuff, TargetAlly ally)
    {
        var ui = Data.ui;
        var print = Take<UI_DamagePrint_StatChanger_Script>(DamagePrintType.StatChanger);
        print.printTMP.Color = print.buffImg.Color = isBuff ? ui.buffColor : ui.debuffColor;
        if (ally != TargetAlly.None) print.buffImg.Node.LocalRotation = isBuff == (ally == TargetAlly.Ally) ? 0 : 180;
        print.placementClass.SetBearer_Func(charClass);
        print.ActivateElem_Func(
            charClass.GetBonePos_Func(BoneType.Overhead), Texts.GetLcz_Func(charStatType), isWorldPos: true);
    }
}
