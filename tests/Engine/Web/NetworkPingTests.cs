using System.Net.NetworkInformation;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Web;

public sealed class NetworkPingTests
{
    [Fact]
    public void NetworkPingIsDoneOnlyWhenTheMachineHasAnswered()
    {
        var nowhere = new NetworkPing("no address");
        var near = new NetworkPing("127.0.0.1");
        RealTimeWait.Until(() => near.IsDone);
        Assert.InRange(near.Time, 0, 20_000);
        // Once this second ping to the invalid address has failed, the first one has most probably failed, too.
        using var ping = new Ping();
        Assert.Throws<PingException>(() => ping.Send("no address"));
        Assert.False(nowhere.IsDone);
        Assert.Equal(-1, nowhere.Time);
    }
}
