/*
 * Tests SntpTime against a UDP server on the loopback address, and DeviceClock against a supplied
 * uptime. The test plays the server itself: Restart brings a request, Receive takes it and notes
 * the sender in client, and Answer replies there, so a reply must follow a Receive. A fake time
 * provider stands in for the device's clock, so timeouts and rests need no real waiting.
 */
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using Microsoft.Extensions.Time.Testing;

namespace Driftward.Tests;

public sealed class TimeSourceTests : IDisposable
{
    private static readonly DateTimeOffset DeviceTime = new(2030, 5, 15, 9, 0, 0, TimeSpan.Zero);

    private readonly FakeTimeProvider device = new(DeviceTime);
    /// <summary>
    /// Port 0 lets the system choose a free port, and the timeout turns a missing request into a
    /// failure instead of a hang.
    /// </summary>
    private readonly UdpClient server = new(new IPEndPoint(IPAddress.Loopback, 0)) { Client = { ReceiveTimeout = 30_000 } };
    private readonly SntpTime source;
    private IPEndPoint? client;

    public TimeSourceTests() => source = new SntpTime(server.Client.LocalEndPoint!.ToString()!, device);

    public void Dispose() => server.Dispose();

    [Fact]
    public void TheDeviceClockCountsSleepButNotAChangedDate()
    {
        var uptime = TimeSpan.FromHours(1);
        var clock = new DeviceClock(device, () => uptime);

        // The date jumps 30 days while the uptime grows by 8 hours, and only the 8 hours may show.
        device.AdjustTime(DeviceTime.AddDays(30));
        uptime += TimeSpan.FromHours(8);

        Assert.Equal(DeviceTime.AddHours(8), clock.GetUtcNow());
    }

    /// <summary>
    /// SNTP's 32-bit count of seconds since 1900 wraps in February 2036, so the two years lie on
    /// either side of it.
    /// </summary>
    [Theory]
    [InlineData(2031)]
    [InlineData(2040)]
    public async Task OnlyTheAnswerToTheRequestSetsTheTimeWhichThenRunsOn(int year)
    {
        var trueTime = new DateTimeOffset(year, 1, 1, 0, 0, 0, TimeSpan.Zero);
        source.Restart();
        byte[] request = server.Receive(ref client);
        Assert.Equal(DeviceTime, source.UtcNow);

        // One reply is too short and the next does not echo the request. The second is also a year
        // out, so accepting it would show in the final time.
        server.Send([1, 2, 3], client);
        Answer(new byte[48], trueTime.AddYears(1));
        Answer(request, trueTime);
        await source.Request;
        device.Advance(TimeSpan.FromHours(2));

        Assert.Equal((false, trueTime.AddHours(2)), (source.HasFailed, source.UtcNow));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task AServerThatIsSilentOrRefusesFailsAndIsAskedAgainAfterARest(bool isSilent)
    {
        source.Restart();
        for (int i = 0; i < SntpTime.Attempts; i++)
        {
            byte[] request = server.Receive(ref client);
            // Stratum 0 is how an SNTP server refuses. Either failure must bring the next request
            // until the attempts are used up.
            if (isSilent) device.Advance(SntpTime.Timeout);
            else Answer(request, DeviceTime.AddYears(1), stratum: 0);
        }

        var failed = source.Request;
        await failed;
        // The rest has not passed yet, so this call must leave the finished task in place.
        source.Restart();
        Assert.True(source.HasFailed);
        Assert.Same(failed, source.Request);

        device.Advance(SntpTime.RestAfterFailure);
        source.Restart();
        Answer(server.Receive(ref client), DeviceTime.AddDays(1));
        await source.Request;
        Assert.Equal((false, DeviceTime.AddDays(1)), (source.HasFailed, source.UtcNow));
    }

    [Fact]
    public void AnEmptySettingMeansNoServerAndNonsenseIsRefused()
    {
        Assert.Null(SntpTime.For(" ", device));
        Assert.Throws<StartupException>(() => SntpTime.For("http://time.example", device));
    }

    private void Answer(byte[] request, DateTimeOffset time, byte stratum = 2)
    {
        var answer = new byte[48];
        (answer[0], answer[1]) = (0x24, stratum);
        // The client's send time, at byte 40, goes back at byte 24, which ties the answer to its
        // request.
        request.AsSpan(40, 8).CopyTo(answer.AsSpan(24));
        // Moves the epoch from 1970 to 1900. For the start of 2040 the sum is 4,417,977,600, which
        // the cast wraps to 123,010,304.
        uint seconds = (uint)(time.ToUnixTimeSeconds() + 2_208_988_800);
        BinaryPrimitives.WriteUInt32BigEndian(answer.AsSpan(32), seconds);
        BinaryPrimitives.WriteUInt32BigEndian(answer.AsSpan(40), seconds);
        server.Send(answer, client);
    }
}
