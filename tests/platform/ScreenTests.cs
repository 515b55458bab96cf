/*
 * Checks pointer input, scrolling, sliders, grids and the setting of text. Press, Release and
 * Swipe report to Pointer and then run steps, because input takes effect in a step. Buttons write
 * their names into a shared list, so the list tells both who was clicked and in what order.
 * Without further layout, boxes lie centred on their parent, which is why Middle hits them.
 */
namespace Driftward.Tests;

public class ScreenTests
{
    private static readonly Vector2 Middle = Canvas.Size / 2;

    [Fact]
    public void TheLaterSiblingTakesTheTapAndABlockerSwallowsIt() => Fresh.Run(() =>
    {
        List<string> clicks = [];
        var canvas = NewCanvas();
        var under = AddButton(canvas, "under", clicks);
        AddButton(canvas, "over", clicks);
        Swipe(Middle, Middle);
        under.BringToFront();
        Swipe(Middle, Middle);
        Kit.Blocker(canvas);
        Swipe(Middle, Middle);
        Assert.Equal(["over", "under"], clicks);
    });

    /// <summary>
    /// Ten rows of 200 make 2000 in a view of 400, which leaves 1600 to scroll. Position runs from
    /// 1 at the top to 0 at the bottom.
    /// </summary>
    [Fact]
    public void ADragScrollsInsteadOfClickingAndWhatIsClippedCannotBeHit() => Fresh.Run(() =>
    {
        List<string> clicks = [];
        var scroll = Kit.ScrollList(Kit.Box(NewCanvas(), "view", 400, 400), gap: 0, padding: 0);
        for (int i = 0; i < 10; i++) AddButton(scroll.Content, $"row {i}", clicks);
        Steps.Run();
        Assert.Equal(1, scroll.Position);
        // A row does lie 300 below the middle, but the view ends at 200.
        Assert.Null(Pointer.HitTest(Middle - new Vector2(0, 300)));

        Swipe(Middle - new Vector2(0, 150), Middle - new Vector2(0, 50));
        Steps.Seconds(3);
        Assert.Empty(clicks);
        // The drag of 100 alone moves the list by 100 / 1600; gliding on may only add to that.
        Assert.InRange(scroll.Position, 0, 1 - 100f / 1600);

        scroll.Position = 0;
        Swipe(Middle - new Vector2(0, 150), Middle - new Vector2(0, 150));
        Pointer.ReportWheel(Middle, 1);
        Steps.Seconds(1);
        Assert.Equal(["row 9"], clicks);
        // One notch of the wheel moves more than 80 units, .05 of the 1600.
        Assert.True(scroll.Position > .05f);
    });

    /// <summary>
    /// A quick second press in the same place belongs to the thing pressed first, so whatever has
    /// just appeared there does not get it. Waiting half a second or pressing 100 aside makes it a
    /// new press, whereas 20 aside does not. A button that stays takes it once its RestTime is
    /// over. A row that moves up within the same list takes it as well, so rows can be worked off
    /// quickly.
    /// </summary>
    [Theory]
    [InlineData("opened", .1, 0, false)]
    [InlineData("opened", .45, 20, false)]
    [InlineData("opened", .5, 0, true)]
    [InlineData("opened", .1, 100, true)]
    [InlineData("the field", .25, 0, false)]
    [InlineData("the field", .5, 0, true)]
    [InlineData("button", .1, 0, true)]
    [InlineData("switch", .1, 0, false)]
    [InlineData("switch", .5, 0, true)]
    [InlineData("page", .25, 0, false)]
    [InlineData("page", .35, 0, true)]
    [InlineData("next row", .25, 0, true)]
    public void ADoubleClickIsForWhatItsFirstHalfHit(string next, double pause, float aside, bool isTaken) => Fresh.Run(() =>
    {
        List<string> clicks = [];
        var parent = NewCanvas();
        if (next == "next row") parent = Kit.ScrollList(Kit.Box(parent, "view", 400, 200), gap: 0, padding: 0).Content;
        var opened = AddButton(parent, next, clicks);
        var button = AddButton(parent, "button", clicks);
        // Puts the button above the other row; when it hides, the list closes the gap and the next
        // row comes to lie under the pointer.
        if (next == "next row") button.SiblingIndex = 0;
        button.Get<Button>()!.RestTime = next switch { "page" => .3f, "switch" => .5f, _ => 0 };
        // Runs after the handler that notes the click. For "the field" both buttons vanish and the
        // second press meets nothing.
        button.Get<Button>()!.Clicked += () =>
            (button.Shown, opened.Shown) = (next is "button" or "switch" or "page", next is "opened" or "next row");
        Steps.Run();
        Press(Middle);
        Release(Middle);
        Steps.Seconds(pause);

        var point = Middle + new Vector2(aside, 0);
        Press(point);
        // Has to be read between press and release. For "the field" it is the only sign that the
        // press counted, as no button is there to note it.
        Assert.Equal(isTaken, Pointer.IsDown);
        Release(point);
        string[] second = next switch { "the field" => [], "switch" or "page" => ["button"], _ => [next] };
        Assert.Equal(["button", .. isTaken ? second : []], clicks);
    });

    [Fact]
    public void ASliderIsHeldAnywhereOnItsHandleAndFollowsAtOnce() => Fresh.Run(() =>
    {
        // The tuple assigns from left to right, so Max is 100 before the value of 50 is set.
        var slider = Kit.Gauge(NewCanvas(), Color.White, 410, 50).AsSlider(hasHandle: true);
        (slider.WholeNumbers, slider.Max, slider.Value) = (true, 100, 50);
        // A point on the handle that sticks out beyond the slider's own rectangle. Pressing there
        // must keep the value instead of jumping to the pointer.
        var edge = slider.Handle!.WorldRect.Max - new Vector2(2);
        Assert.False(slider.Node.WorldRect.Contains(edge));

        Press(edge);
        Assert.Equal(50, slider.Value);
        // The track is 400 long.
        Pointer.ReportMove(edge + new Vector2(8, 0));
        // With 400 units for 100 whole numbers, a move of 8 is worth 2. Releasing at the starting
        // point brings the value back to 50, so the release counts as a move too.
        Steps.Run();
        Assert.Equal(52, slider.Value);
        Release(edge);
        Assert.Equal(50, slider.Value);
    });

    [Fact]
    public void AGlidingListStopsUnderAPressThatClicksNothing() => Fresh.Run(() =>
    {
        List<string> clicks = [];
        var scroll = Kit.ScrollList(Kit.Box(NewCanvas(), "view", 400, 400), gap: 0, padding: 0);
        for (int i = 0; i < 10; i++) AddButton(scroll.Content, $"row {i}", clicks);
        Steps.Run();
        Press(Middle);
        // A drag spread over several steps gives the list a speed to glide on with; the assert on
        // Velocity makes sure that it still glides when the press comes.
        for (int i = 1; i <= 6; i++)
        {
            Pointer.ReportMove(Middle + new Vector2(0, 30 * i));
            Steps.Run();
        }
        Release(Middle + new Vector2(0, 180));
        Steps.Run(5);
        Assert.True(scroll.Velocity > 200);

        // The second half of a double click is not for what has come to rest under it either.
        for (int half = 0; half < 2; half++)
        {
            Press(Middle);
            Release(Middle);
            Steps.Run(5);
        }
        float stopped = scroll.Position;
        Steps.Seconds(1);
        Assert.Equal(stopped, scroll.Position);
        Assert.Empty(clicks);
        // By now the list is at rest and the double click is over, so the same tap clicks again.
        Swipe(Middle, Middle);
        Assert.Single(clicks);
    });

    [Fact]
    public void AGridFollowsSiblingOrderSkipsHiddenChildrenAndLaysOutOnDemand() => Fresh.Run(() =>
    {
        // Two cells of 100 fit into the width of 200. The order is now 2, 3, 0, as 1 is hidden, so
        // 0 starts the second row. Arrange works at once, even though the grid itself is hidden
        // and no step has run.
        var grid = Kit.Box(NewCanvas(), "grid", 200, 0).Hidden().Add(new GridLayout { CellSize = new Vector2(100), FitsContent = true });
        Node[] cells = [.. Enumerable.Range(0, 4).Select(i => grid.Node.AddChild($"{i}"))];
        cells[1].Shown = false;
        cells[0].BringToFront();
        grid.Arrange();
        Assert.Equal(
            [new(-50, 50), new(50, 50), new Vector2(-50, -50)],
            [cells[2].LocalPosition, cells[3].LocalPosition, cells[0].LocalPosition]);
    });

    /// <summary>
    /// A closing tag returns to the colour outside it, so d is red again after c. Bold leaves no
    /// trace in the letters, and a bracket that opens no known tag stays as text.
    /// </summary>
    [Theory]
    [InlineData("a<COLOR=#FF0000>b<#00FF0080>c</color>d</Color>e", "a b:FF0000FF c:00FF0080 d:FF0000FF e")]
    [InlineData("<b><size=20>a</size></b>b", "a@20 b")]
    [InlineData("1<2>", "1 < 2 >")]
    public void TagsNestInAnyLetterCaseAndAnythingElseIsText(string text, string expected)
    {
        List<RichText.Letter> letters = [];
        RichText.Parse(text, 40, letters);
        Assert.Equal(expected, string.Join(' ', letters.Select(letter =>
            (char)letter.CodePoint
            + (letter.Size is { } size ? $"@{size}" : "")
            + (letter.Color is { } color ? $":{color.ToHex()}" : ""))));
    }

    /// <summary>
    /// The label starts with letters of 60 in a box of 240 by 80 and shrinks as needed. A number
    /// stays on one line at any size, and when even the smallest allowed size is too wide,
    /// Overflows says so.
    /// </summary>
    [Theory]
    [InlineData("Sail", 1, false)]
    [InlineData("Set sail for the isles", 2, false)]
    [InlineData("2,147,483,647,000", 1, false)]
    [InlineData("1,512,147,483,647,000", 1, true)]
    public void ALabelWrapsAndShrinksButBreaksNoNumberAndAdmitsWhenItCannotFit(string text, int lines, bool overflows) => Fresh.Run(() =>
    {
        var label = Kit.Text(NewCanvas(), 60, 240, 80).Showing(text);
        // A line is 1.2 times as high as its letters, so a single line of size 60 gives 72 / 60 /
        // 1.2 = 1.
        Assert.Equal((lines, overflows), ((int)MathF.Round(label.TextSize.Y / label.SmallestLetter / 1.2f), label.Overflows));
    });

    /// <summary>
    /// The bar marks where a line may end. A space stays with the word before it, no-break spaces
    /// hold a number together, and a minus stays with its digits, while the hyphen in Level-Up
    /// allows a break after it.
    /// </summary>
    [Theory]
    [InlineData("ゴールドの箱（24時間）", "ゴールドの|箱|（24時間）")]
    [InlineData("4倍お得", "4倍|お得")]
    [InlineData("放置報酬を3回受け取る。レベル20", "放置報酬を|3回受け取る。|レベル20")]
    [InlineData("等級上限，只有獲勝才會消耗", "等級上限，|只|有|獲|勝|才|會|消|耗")]
    [InlineData("Gold: 1\u202F340\u00A0500 -5 1-3 Level-Up", "Gold: 1\u202F340\u00A0500 |-5 |1-3 |Level-|Up")]
    [InlineData("9,000~12,000 1,200/30", "9,000|~12,000 |1,200/|30")]
    public void ALineEndsOnlyBetweenWords(string text, string expected)
    {
        List<RichText.Letter> letters = [];
        RichText.Parse(text, 40, letters);
        // The index serves both the text and the letters, which holds only because these texts
        // contain no tags.
        Assert.Equal(expected, string.Concat(text.Select((letter, i) =>
            i > 0 && LineBreaks.MayBreakBefore(letters, i) ? $"|{letter}" : $"{letter}")));
    }

    private static Node NewCanvas() => Canvas.Create(Scenes.Active, "canvas", 0);

    private static Node AddButton(Node parent, string name, List<string> clicks)
    {
        var button = Kit.Box(parent, name, 400, 200).Add(new Button());
        button.Clicked += () => clicks.Add(name);
        return button.Node;
    }

    private static void Swipe(Vector2 from, Vector2 to)
    {
        Press(from);
        Pointer.ReportMove(to);
        Release(to);
        // Or the next would pass for the second half of a double click.
        Steps.Seconds(.5);
    }

    private static void Press(Vector2 point)
    {
        // The step lets the interface react before the caller looks.
        Pointer.ReportPress(point);
        Steps.Run();
    }

    private static void Release(Vector2 point)
    {
        Pointer.ReportRelease(point);
        Steps.Run();
    }
}
