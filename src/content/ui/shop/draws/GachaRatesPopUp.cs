/*
 * Builds the pop-up that lists the draw chances: a row for each hero grade, an Okay button, and
 * the manager component that is handed both. Build lays out the frame, lets Row fill the list
 * while the manager is initialised, and wires the closing last because the handler belongs to that
 * manager. From then on FitAround sets the panel's height from the height of the list.
 */
namespace Driftward.Content;

/// <summary>The chances of a draw, a row for each grade.</summary>
public static class GachaRatesPopUp
{
    public static UI_GachaPerInfo_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "GachaRates", height: 1160, ribbon: Tone.Purple);
        var list = Kit.Inset(popUp.Body, 0, 0).TopBand(0, 8);
        list.Add(new ListLayout { Spacing = new(8), Padding = new(24), FitsContent = true });
        popUp.Panel.Add(new FitAround(list));
        var okay = Kit.Button(popUp.Footer, "Okay", Tone.Green, 400);

        // Grade ids run from 0 to MaxGradeID inclusive, hence the + 1: a highest id of 4 gives
        // five rows, at indexes 0 to 4.
        var screen = popUp.Root.Add(new UI_GachaPerInfo_Manager
        {
            groupObj = popUp.Group, anim = popUp.Anim, titleTmp = popUp.Title, btnTmp = okay.Label,
            closeDescTmp = Kit.Hint(popUp.Panel).Bottom(-116),
            epicDescTmp = Kit.InkText(popUp.Body, 36, 0).BottomBand(140, 160),
            elemClassArr = [.. Enumerable.Range(0, DataBase_Manager.Hero.MaxGradeID + 1).Select(_ => Row(list))],
        });
        okay.Clicked += screen.CallBtn_Okay_Func;
        popUp.ClosesBy(screen.CallBtn_Okay_Func, hasCross: false);
        return screen;
    }

    private static UI_HeroGradePerInfoElem_Script Row(Node list)
    {
        var row = Kit.Card(list, 760, 118);
        return row.Add(new UI_HeroGradePerInfoElem_Script
        {
            gradeImg = Kit.Icon(Kit.Box(row, "grade").Left(76, 6), null, 128).Scaled(.7f),
            gradeTmp = Kit.InkText(row, 44, 360).AlignedLeft().Left(144, 6),
            perTmp = Kit.InkText(row, 48, 200).AlignedRight().Right(40, 6).Tinted(Palette.Brown),
        });
    }

    /// <summary>Keeps the panel just tall enough for the grades that are listed.</summary>
    private sealed class FitAround(Node list) : Component, ILateUpdated
    {
        /// <summary>
        /// The panel's height beyond the list itself: a list 400 high gives a panel of 888. It has
        /// to change with the space laid out around the list.
        /// </summary>
        private const float TheRest = 488;

        public void LateUpdate() => Node.Size = Node.Size with { Y = list.Size.Y + TheRest };
    }
}
