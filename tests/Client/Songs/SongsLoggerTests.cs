/*
 * Checks that the songs logger passes errors on with a prefix while keeping the plain message, and
 * that it limits how many records it holds.
 */
using Client.Activities.Songs.Timelines;
using Tests.Support;
using Xunit;

namespace Tests.Songs;

public sealed class SongsLoggerTests : FlowTestBase
{
    [Fact]
    public void SongsLoggerForwardsErrors()
    {
        SongsLogger.Log("fine");
        SongsLogger.Log("broken", level: SongsLogger.LoggingLevel.Error);
        Assert.Contains("[Songs] broken", Assert.Single(TakeErrors()));
        Assert.Equal("broken", Assert.Single(SongsLogger.FlushLogs(SongsLogger.LoggingLevel.Error)).Message);
    }

    [Fact]
    public void SongsLoggerForgetsOldRecords()
    {
        for (var i = 0; i < 10_000; i++)
            SongsLogger.Log(i);
        var kept = SongsLogger.FlushLogs(SongsLogger.AllLevels);
        // A log with 4000 records drops the oldest 1000 before it adds another one.
        Assert.InRange(kept.Count, 3000, 4000);
        // Messages are the numbers 0 to 9999, so the first one kept tells how many were dropped:
        // with 4000 records left it is 6000.
        Assert.Equal($"{10_000 - kept.Count}", kept[0].Message);
        Assert.Equal("9999", kept[^1].Message);
    }
}
