/*
 * Checks the library's collections and random helpers: the round-robin queue, the plain queue,
 * dictionary extensions, random picks, single selection, tag lists and the weighted pick tree.
 * Tests that draw at random or expect a logged error run inside Fresh.Run. Rates are compared as
 * text from Listing.Percentages, while the pick tree is also checked without chance, by asking it
 * for each number in turn.
 */
using Brumwick.Gacha;

namespace Driftward.Tests;

public class CollectionTests
{
    [Fact]
    public void TheRoundRobinMovesBeforeItReadsAndKeepsItsPlaceOnRemoval()
    {
        var queue = new CirculateQueue<char>();
        queue.Enqueue_Func(['A', 'B', 'C']);

        // The place starts at A and moves before reading, giving B, C, A. Passing true steps
        // backwards, from A round to C.
        Assert.Equal("BCAC", string.Concat(queue.Dequeue_Func(), queue.Dequeue_Func(), queue.Dequeue_Func(), queue.Dequeue_Func(true)));
        // Removing an item other than the current one keeps the place on C; removing C itself then
        // leaves B as the next result.
        queue.Remove_Func('A');
        Assert.Equal('C', queue.GetItem);
        queue.Remove_Func('C');
        Assert.Equal('B', queue.Dequeue_Func());

        queue.Enqueue_Func('D');
        queue.Dequeue_Func();
        // The place stands on the second item here, so getting Y afterwards shows that Clear_Func
        // also resets it; an old place would lead to Z.
        queue.Clear_Func();
        queue.Enqueue_Func(['X', 'Y', 'Z']);
        Assert.Equal('Y', queue.Dequeue_Func());
    }

    [Fact]
    public void ADictionaryKeepsAKeysFirstValueAndReportsAMissingKey() => Fresh.Run(() =>
    {
        var prices = new Dictionary<ItemType, int>();
        prices.Add_Func(ItemType.Meat, 1);
        prices.Add_Func(ItemType.Meat, 2);

        // The second Add_Func is ignored, so Meat stays 1. The missing Gold gives 0 and is
        // reported.
        Assert.Equal([1, 0], prices.GetValue_Func([ItemType.Meat, ItemType.Gold]));
        LoggedErrors.Expect("Key 없음 : Gold");
    });

    [Fact]
    public void RandomPicksAreDistinctAndNeverMoreThanThereAre() => Fresh.Run(() =>
    {
        List<int> numbers = [.. Enumerable.Range(0, 20)];

        var picked = numbers.GetRandomPick_Func(20)!;

        // Picking all twenty must change their order, yet sorting them gives the full list again,
        // so none is repeated or lost.
        Assert.NotEqual(numbers, picked);
        Assert.Equal(numbers, picked.Order());
        // Asking for one more than there are gives null and logs both numbers, not a shorter list.
        Assert.Null(numbers.GetRandomPick_Func(21));
        LoggedErrors.Expect("_pickNum : 21");
        LoggedErrors.Expect("_arr.Length : 20");
    });

    [Fact]
    public void ChancesAndRandomItemsComeAtTheirRates() => Fresh.Run(() =>
    {
        // The arguments are the total and the winning share: 3 in 10 gives 30 percent.
        Assert.Equal("False:70 True:30", Listing.Percentages(() => Random_C.CheckPercent_Func(10, 3)));
        Assert.Equal("False:85 True:15", Listing.Percentages(() => .15f.CheckRandom_Func()));

        List<char> letters = [.. "ABCD"];
        const string evenly = "A:25 B:25 C:25 D:25";
        Assert.Equal(evenly, Listing.Percentages(() => letters.GetRandItem_Func()));
        // Looks at the second of two picks, which must be as even as the first would be.
        Assert.Equal(evenly, Listing.Percentages(() => letters.GetRandomPick_Func(2)![1]));
        Assert.Equal("A:50 B:50", Listing.Percentages(() => letters[..2].ToArray().GetRandItem_Func()));
        // Dividing the angle by 90 gives its quarter of the circle; the remainder by 4 folds a
        // full 360 degrees back into quarter 0.
        Assert.Equal("0:25 1:25 2:25 3:25",
            Listing.Percentages(() => (int)(Vector2.Zero.GetAngle_Func(Vector2.Zero.GetCircumferencePos_Func(radius: 1)) / 90) % 4));
        Assert.Equal("A:80 B:20", Listing.Percentages(new GachaSystem<char>([new('A', 4), new('B', 1)], 2).GetGachaResultType_Func));
    });

    [Fact]
    public void AQueueGivesItsOldestItemAndThenNothing()
    {
        var queue = new Queue_C<char>();
        queue.Enqueue_Func('A');
        queue.Enqueue_Func('B');
        Assert.Equal("A B -", Listing.Each([1, 2, 3], _ => queue.Dequeue_Func(out var item) ? item : null));
    }

    /// <summary>
    /// A repeated tap shows as ++. With cancelling on, that repeat also deselects, so a third tap
    /// counts as a fresh selection and shows a single plus.
    /// </summary>
    [Theory]
    [InlineData("XY", false, "X+ X- Y+")]
    [InlineData("XX", false, "X+ X++")]
    [InlineData("XXX", true, "X+ X++ X- X+")]
    public void ASelectionTellsTheOldElementBeforeTheNew(string taps, bool cancelsOnRepeat, string expected)
    {
        var heard = new List<string>();
        // One Tab is made per distinct letter, so tapping a letter twice passes the same object,
        // as a repeat requires.
        var tabs = taps.Distinct().ToDictionary(name => name, name => new Tab(name, heard));
        var selection = new WhichOne<Tab>();

        foreach (var name in taps)
            selection.Selected_Func(tabs[name], cancelsOnRepeat);

        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void AValueIsFiledUnderEachOfItsTags()
    {
        var dictionary = new TagDictionary<char, Tagged>(['A', 'B', 'C']);
        var value = new Tagged("AC");

        dictionary.Add_Func(value);
        // D was never set up as a tag, so its lookup must fail rather than throw.
        Assert.Equal("AC", string.Concat("ABCD".Where(tag => dictionary.TryGetListValue_Func(tag, out var list) && list.Contains(value))));
        dictionary.Remove_Func(value);
        Assert.True(dictionary.IsEmpty_Func());
    }

    [Theory]
    [InlineData(2, new[] { 5, 3, 2 })]
    [InlineData(2, new[] { 1, 2, 3 })]
    [InlineData(3, new[] { 1, 2, 3, 4, 5 })]
    [InlineData(2, new[] { 0, 0, 9, 0, 1, 0 })]
    [InlineData(4, new[] { 1, 1, 100 })]
    [InlineData(2, new[] { 7 })]
    public void ThePickTreeGivesEachResultExactlyItsShareOfTheNumbers(int splitCount, int[] weights)
    {
        var tree = new GachaSystem<int>([.. weights.Select((weight, index) => new GachaResultData<int>(index, weight))], splitCount);

        // Numbers count from 1. Weights 5, 3, 2 give result 0 for 1 to 5, result 1 for 6 to 8 and
        // result 2 for 9 and 10. A zero weight gets no number, and since the lengths must match
        // too, TotalFP has to equal the sum of the weights.
        Assert.Equal(
            weights.SelectMany((weight, index) => Enumerable.Repeat(index, weight)),
            Enumerable.Range(1, tree.TotalFP).Select(tree.GetGachaResultType_Func));
    }

    private sealed class Tab(char name, List<string> heard) : IWhichOne
    {
        public void Selected_Func(bool repeat) => heard.Add(name + (repeat ? "++" : "+"));

        public void SelectCancel_Func() => heard.Add(name + "-");
    }

    private sealed record Tagged(string Tags) : ITagDic<char>
    {
        public char[] GetTagKey_Func() => [.. Tags];
    }
}
