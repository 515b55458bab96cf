/*
 * Tests the random player and the script player, on a plain game and on games with planted faults.
 * One test runs MonkeyCommand and expects exit code 0; another plants a fault, takes the script
 * and command that MonkeyCommand prints, and checks that Script.Play fails with the same message.
 * The theory feeds short scripts to Script.Play one line at a time, with Plant breaking something
 * before the first line, and checks the failure's text and whether it counts as a hang.
 */
using System.Text.Json;

namespace Driftward.Tests;

public class MonkeyTests
{
    /// <summary>
    /// A new member needs a case in Plant and a data row below; without the case, Plant breaks
    /// nothing and there is no failure to find.
    /// </summary>
    public enum Fault
    {
        LoggedError, Hang, Debt, LostObject, ReturnedTwice, UnloadableRecord, UnsavedRecord, Death, LateGoods, UnpaidGoods, EarlyWrite,
    }

    [Fact]
    public void AShortRunBreaksNothing()
    {
        var output = new StringWriter();
        Assert.True(MonkeyCommand.Run(seed: 1, taps: 1500, new GameSetup(), output) == 0, output.ToString());
        // Parsing the whole output as one JSON document also proves that a passing run prints
        // nothing but its summary. The count may run up to five past the 1500 asked for.
        Assert.InRange(JsonDocument.Parse(output.ToString()).RootElement.GetProperty("taps").GetInt32(), 1500, 1505);
    }

    [Fact]
    public void ThePrintedScriptRepeatsTheFailure()
    {
        // It strikes in the second launch, and its text differs unless every step and random number before it was the same.
        var faulty = new GameSetup
        {
            BeforeStart = () =>
            {
                if (Preferences.Get(SaveSystem_Manager.SaveKey) is null) return;
                Tween.Value(0, 1, 20, progress =>
                {
                    if (progress == 1) Log.Error($"Planted {Rng.Value} {Time.Clock.GetUtcNow().Ticks} {Records.Live!.playTime}");
                }).InRealTime();
            },
        };
        var output = new StringWriter();
        Assert.Equal(1, MonkeyCommand.Run(seed: 2, taps: 1500, faulty, output));

        string[] lines = output.ToString().TrimEnd().Split(Environment.NewLine);
        Assert.Contains("\"errors\":1,\"hangs\":0", lines[^1]);
        string[] command = lines[^2].Split(' ');
        // The line before the summary is a command whose third word from the end names the start
        // and whose last word is the seed. Copying the faulty setup keeps BeforeStart, so the
        // replay has the fault too.
        var setup = PlayCommand.From(Enum.Parse<PlayCommand.Start>(command[^3]), faulty with { Seed = int.Parse(command[^1]) });
        string repeated = Script.Play(setup, lines)!.Message;
        Assert.Contains("Planted", repeated);
        // The output carries the message as comment lines, so a line break inside it must become a
        // break and '# ' before the two can match.
        Assert.Contains(repeated.ReplaceLineEndings("\n# "), output.ToString());
    }

    [Theory]
    [InlineData(Fault.LoggedError, "wait 1", "Planted")]
    [InlineData(Fault.Hang, "home", "The lobby could not be reached")]
    [InlineData(Fault.Debt, "check", "itemDataList.quantity is -1")]
    [InlineData(Fault.LostObject, "wait 2;tap Adventure;tap Enter;wait 12", "was lost: Effect_OneShot_Script")]
    [InlineData(Fault.ReturnedTwice, "wait 1", "returned twice")]
    [InlineData(Fault.UnloadableRecord, "check", "would be changed on loading")]
    [InlineData(Fault.UnsavedRecord, "restart 00:00:00", "does not load back equal")]
    [InlineData(Fault.LateGoods, "wait 5;crash 00:00:00", "would lose 70 of Gold")]
    [InlineData(Fault.UnpaidGoods, "settle", "would add 70 of Gold")]
    [InlineData(Fault.EarlyWrite, "wait 1", "written in the middle of a step")]
    [InlineData(Fault.Death, "wait 1", "ended with code 3")]
    public void EachKindOfFaultIsCaught(Fault fault, string script, string expected)
    {
        var lines = new Queue<string>(script.Split(';'));
        int count = lines.Count;
        var failure = Script.Play(new GameSetup(), game =>
        {
            // The queue has its full length just on the first call, so the fault is planted once,
            // before any line is played.
            if (lines.Count == count) Plant(fault, game.Record);
            return lines.TryDequeue(out string? line) ? line : null;
        });

        Assert.Contains(expected, failure?.Message);
        Assert.Equal(fault is Fault.Hang or Fault.Death, failure!.IsHang);
    }

    private static void Plant(Fault fault, UserData record)
    {
        const PoolingType Spark = PoolingType.Effect_Damaged_Common;
        var pools = PoolingSystem_Manager.Instance;
        void WriteNow() => Preferences.Set(SaveSystem_Manager.SaveKey, RecordJson.Write(record));
        switch (fault)
        {
            case Fault.LoggedError: Log.Error("Planted"); break;
            case Fault.Hang: Canvas.Create(Scenes.Lasting, "Blocker", int.MaxValue).Add(new PointerTarget()); break;
            case Fault.Debt: record.SetItem(ItemType.StoneEpic, -1); break;
            case Fault.LostObject: pools.Spawn_Func<Component>(Spark); break;
            case Fault.ReturnedTwice:
                var spark = pools.Spawn_Func<Component>(Spark)!;
                pools.Despawn_Func(Spark, spark);
                pools.Despawn_Func(Spark, spark);
                break;
            case Fault.UnloadableRecord: record.haveHeroDataList[0].level = 9999; break;
            case Fault.UnsavedRecord:
                // The count goes up after the write, so on quitting the stored record is one
                // behind the live one, such as 0 against 1.
                Engine.Quitting += () =>
                {
                    WriteNow();
                    record.gachaCount++;
                };
                break;
            case Fault.LateGoods:
                UI_RewardPopUp_Manager.Instace.Activate_Func(
                    UI_RewardPopUp_Manager.ActiveType.Reward, () => Player.Earn(ItemType.Gold, 70));
                break;
            case Fault.UnpaidGoods: Player.User.ledger.Owe(ItemType.Gold, 70); break;
            case Fault.EarlyWrite:
                // The write falls between two changes: from a count of 0, the store gets 1 while
                // the live record goes on to 2.
                Coroutine_C.Invoke_Func(() =>
                {
                    record.gachaCount++;
                    WriteNow();
                    record.gachaCount++;
                }, .5f);
                break;
            case Fault.Death: Environment.Exit(3); break;
        }
    }
}
