/*
 * Checks how observers deliver: the newest subscriber is called first, and callbacks may alter the
 * list while it is being walked. The first test scripts such alterations through short texts; the
 * second covers duplicates, insertion and return values.
 */
namespace Driftward.Tests;

public class ObserverTests
{
    // Subscribers A to D are in the list; when the actor is called it does something to the list.
    [Theory]
    [InlineData('C', "", "DCBA")]
    [InlineData('C', "-C", "DCBA")]
    [InlineData('C', "-D", "DCBA")]
    [InlineData('C', "-A", "DCB")]
    [InlineData('D', "-C -B", "DA")]
    [InlineData('C', "clear", "DC")]
    [InlineData('C', "+E", "DCBA")]
    [InlineData('B', "-B +B", "DCBA")]
    public void NotifiesLastToFirstAndEachAtMostOnceWhateverACallbackDoes(char actor, string changes, string expected)
    {
        // Changes act on those not yet called: when C removes A, the result is DCB, and clearing
        // stops after C. E, added mid-pass, is not called, and B is not called again after
        // removing and re-adding itself.
        var observer = new Observer_Action();
        var heard = "";
        var subscribers = new Dictionary<char, Action>();
        foreach (var name in "ABCDE")
        {
            // Each callback is kept under its letter so that the same delegate can be passed again
            // to unsubscribe it.
            subscribers[name] = () =>
            {
                heard += name;
                foreach (var change in name == actor ? changes.Split(' ', StringSplitOptions.RemoveEmptyEntries) : [])
                {
                    // A minus or plus is followed by a letter; the word clear matches neither and
                    // falls to the last arm.
                    _ = change[0] switch
                    {
                        '-' => observer.Unsubscribe_Func(subscribers[change[1]]),
                        '+' => observer.Subscribe_Func(subscribers[change[1]]),
                        _ => observer.UnsubscribeAll_Func(),
                    };
                }
            };
        }

        foreach (var name in "ABCD")
            observer.Subscribe_Func(subscribers[name]);

        Assert.True(observer.Notify_Func());
        Assert.Equal(expected, heard);
    }

    [Fact]
    public void ASubscriberIsAddedOnceUnlessOverlapIsAskedFor()
    {
        var observer = new Observer_Action<int>();
        var heard = new List<int>();
        Assert.False(observer.Notify_Func(0));

        // The result tells whether the callback was already there. Both heard.Add delegates count
        // as equal because they have the same target and method.
        Assert.False(observer.Subscribe_Func(heard.Add));
        Assert.True(observer.Subscribe_Func(heard.Add));
        observer.Notify_Func(1);
        observer.Subscribe_Func(heard.Add, isEnableOverlap: true);
        // Inserted at the front, this one is called last, so the second pass adds 2 twice and then
        // -2.
        observer.Subscribe_Func(value => heard.Add(-value), insertID: 0);
        observer.Notify_Func(2);

        Assert.Equal([1, 2, 2, -2], heard);
    }
}
