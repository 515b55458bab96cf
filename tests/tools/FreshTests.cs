/*
 * Checks that hash tables keyed by tuple, Type and bare object still find their entries inside a
 * function given to Fresh.Run, and that both the change to a captured set and the returned set
 * reach the caller.
 */
namespace Driftward.Tests;

public class FreshTests
{
    [Fact]
    public void HashTablesFindTheirKeysInBothProcesses()
    {
        var key = new object();
        var pairs = new HashSet<(int, string)> { (1, "one") };
        var (types, objects) = (new Dictionary<Type, int> { [typeof(string)] = 2 }, new Dictionary<object, int> { [key] = 3 });

        var answer = Fresh.Run(() =>
        {
            Assert.Contains((1, "one"), pairs);
            Assert.Equal((2, 3), (types[typeof(string)], objects[key]));
            pairs.Add((4, "four"));
            return new HashSet<(int, string)> { (5, "five") };
        });

        Assert.Contains((4, "four"), pairs);
        Assert.Contains((5, "five"), answer);
    }
}
