namespace Driftward.Tests;

public class FreshTests
{
    [Fact]
    public void HashTablesFindTheirKeysInBothProcesses()
    {
        var key = new object();
        var (pairs, types, objects) = (new HashSet<(int, string)> { (1, "one") }, new Dictionary<Type, int>(), new Dictionary<object, int>());
        (types[typeof(string)], objects[key]) = (2, 3);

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
