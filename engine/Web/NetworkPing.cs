using System.Net.NetworkInformation;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>Pings a host. Callers poll <see cref="IsDone"/> each frame.</summary>
public sealed class NetworkPing
{
    /// <summary>The timeout in milliseconds.</summary>
    private const int LongestWait = 60_000;

    private readonly Task<PingReply> _reply;

    /// <param name="address">The host's IP address, such as "192.0.2.1".</param>
    public NetworkPing(string address)
    {
        Address = address;
        _reply = Task.Run(async () =>
        {
            using var ping = new Ping();
            return await ping.SendPingAsync(address, LongestWait);
        });
    }

    public string Address { get; }

    /// <summary>Whether the machine has answered. One that can't be reached never does.</summary>
    public bool IsDone => _reply is { IsCompletedSuccessfully: true, Result.Status: IPStatus.Success };

    /// <summary>Milliseconds that the answer took; -1 until it is there.</summary>
    public int Time => IsDone ? (int)_reply.Result.RoundtripTime : -1;
}
