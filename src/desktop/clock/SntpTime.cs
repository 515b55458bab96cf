using System.Buffers.Binary;
using System.Net.Sockets;
using System.Security.Cryptography;

namespace Driftward.Desktop;

/// <summary>Asks a time server over SNTP (RFC 4330) off the main thread, and keeps how far the device's clock is from its answer.</summary>
public sealed class SntpTime : INetworkTime
{
    public const int Attempts = 3;

    public static readonly TimeSpan Timeout = TimeSpan.FromSeconds(1);

    /// <summary>The game asks to start over at every reading of a failed source, which must not flood the server.</summary>
    public static readonly TimeSpan RestAfterFailure = TimeSpan.FromSeconds(30);

    private const int DefaultPort = 123;
    private const int PacketLength = 48;
    private const int OriginateAt = 24, ReceiveAt = 32, TransmitAt = 40;
    private const byte Version4Client = 0x23;
    private const int ServerMode = 4, Unsynchronised = 3;

    private static readonly DateTimeOffset Epoch = new(1900, 1, 1, 0, 0, 0, TimeSpan.Zero);

    private readonly Uri address;
    private readonly TimeProvider device;
    private volatile Outcome? outcome;

    /// <param name="server">A host, with or without a port.</param>
    /// <exception cref="StartupException">It is neither.</exception>
    public SntpTime(string server, TimeProvider device)
    {
        this.device = device;
        address = Uri.TryCreate($"ntp://{server.Trim()}", UriKind.Absolute, out var parsed)
            && parsed is { IdnHost: not "", AbsolutePath: "/" }
            ? parsed
            : throw new StartupException($"The time server \"{server}\" in the settings is not a host or host:port.");
    }

    /// <summary>Ends when the latest round of requests has been answered or given up.</summary>
    public Task Request { get; private set; } = Task.CompletedTask;

    public bool IsUndecided => outcome is null;

    public bool HasFailed => outcome?.FailedAt is not null;

    public DateTimeOffset UtcNow => device.GetUtcNow() + Offset;

    private TimeSpan Offset => outcome?.Offset ?? TimeSpan.Zero;

    /// <summary>Null when no server is set.</summary>
    public static SntpTime? For(string server, TimeProvider device) =>
        string.IsNullOrWhiteSpace(server) ? null : new SntpTime(server, device);

    public void Restart()
    {
        bool isResting = device.GetUtcNow() < outcome?.FailedAt + RestAfterFailure;
        if (Request.IsCompleted && !isResting) Request = Task.Run(SynchroniseAsync);
    }

    /// <summary>An answer repeats the request's transmit field, which is random here so that nobody else can answer in its place.</summary>
    private static bool IsAnswerTo(byte[] request, byte[] packet) =>
        packet.Length >= PacketLength
        && packet.AsSpan(OriginateAt, 8).SequenceEqual(request.AsSpan(TransmitAt, 8))
        && (packet[0] & 7) == ServerMode;

    /// <summary>Stratum 0 is a refusal, and 16 a server that has lost its own source.</summary>
    private static bool IsTrustworthy(byte[] answer) =>
        answer[0] >> 6 != Unsynchronised && answer[1] is >= 1 and <= 15 && answer.AsSpan(TransmitAt, 8).ContainsAnyExcept((byte)0);

    private static DateTimeOffset ReadTime(byte[] packet, int at)
    {
        double seconds = BinaryPrimitives.ReadUInt64BigEndian(packet.AsSpan(at)) / Math.Pow(2, 32);

        // The count of seconds wraps in 2036; its lower half stands for the years after that.
        return Epoch.AddSeconds(seconds < Math.Pow(2, 31) ? seconds + Math.Pow(2, 32) : seconds);
    }

    private async Task SynchroniseAsync()
    {
        for (int attempt = 0; attempt < Attempts; attempt++)
        {
            if (await TryMeasureOffsetAsync() is not { } offset) continue;
            outcome = new Outcome(offset, FailedAt: null);
            return;
        }

        outcome = new Outcome(Offset, FailedAt: device.GetUtcNow());
    }

    private async Task<TimeSpan?> TryMeasureOffsetAsync()
    {
        var request = new byte[PacketLength];
        request[0] = Version4Client;
        RandomNumberGenerator.Fill(request.AsSpan(TransmitAt));

        try
        {
            using var patience = new CancellationTokenSource(Timeout, device);
            using var socket = new Socket(SocketType.Dgram, ProtocolType.Udp);
            // Looking up a name cannot be called off on every system, so it is left behind instead.
            await socket.ConnectAsync(address.IdnHost, address.Port > 0 ? address.Port : DefaultPort).WaitAsync(patience.Token);
            var sent = device.GetUtcNow();
            await socket.SendAsync(request, patience.Token);

            byte[] buffer = new byte[1024], answer;
            do answer = buffer[..await socket.ReceiveAsync(buffer, patience.Token)];
            while (!IsAnswerTo(request, answer));

            if (!IsTrustworthy(answer)) return null;
            return (ReadTime(answer, ReceiveAt) - sent + (ReadTime(answer, TransmitAt) - device.GetUtcNow())) / 2;
        }
        catch (Exception error) when (error is SocketException or OperationCanceledException or ArgumentException)
        {
            return null;
        }
    }

    private sealed record Outcome(TimeSpan Offset, DateTimeOffset? FailedAt);
}
