using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Web;

public sealed class NetworkPingTests
{
    [Fact]
    public void NetworkPingIsDoneOnlyWhenTheMachineHasAnswered()
    {
        var near = new NetworkPing("127.0.0.1");
        var nowhere = new NetworkPing("no address");
        RealTimeWait.Until(() => near.IsDone);
        Assert.InRange(near.Time, 0, 20_000);
        Assert.False(nowhere.IsDone);
        Assert.Equal(-1, nowhere.Time);
    }
}
