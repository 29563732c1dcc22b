using System.Net.NetworkInformation;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>Pings a host. Callers poll <see cref="IsDone"/> each frame.</summary>
public sealed class NetworkPing
{
    private const int TimeoutMilliseconds = 60_000;

    private readonly Task<PingReply> _reply;

    /// <param name="address">The host's IP address, such as "192.0.2.1".</param>
    public NetworkPing(string address)
    {
        Address = address;
        _reply = Task.Run(async () =>
        {
            using var ping = new Ping();
            return await ping.SendPingAsync(address, TimeoutMilliseconds);
        });
    }

    public string Address { get; }

    /// <summary>Whether the host has answered. It stays false if the host cannot be reached.</summary>
    public bool IsDone => _reply is { IsCompletedSuccessfully: true, Result.Status: IPStatus.Success };

    /// <summary>The round-trip time in milliseconds; -1 until the host has answered.</summary>
    public int Time => IsDone ? (int)_reply.Result.RoundtripTime : -1;
}
