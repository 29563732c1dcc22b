// Warnings and lower levels are conditional on this symbol: without it, the compiler drops their calls.
#define FALSE
using System;
using System.Linq;
using System.Threading;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class LogTests : FlowTestBase
{
    /// <summary>
    /// The number of entries the log holds before it drops the oldest.
    /// </summary>
    private const int KeptMessages = 500;

    [Fact]
    public void LogKeepsTheLatestErrorsAndShortensLongOnes()
    {
        const int LongestMessage = 25_000;
        var tooLong = new string('x', LongestMessage + 1);
        // With 498 numbered entries, a null and the long text, this makes 501, so "first" is
        // pushed out and "Error: 0" leads.
        Log.Error("first");
        for (var i = 0; i < KeptMessages - 2; i++)
            Log.Error("{0}", i);
        Log.Error(null as object);
        Log.Error(tooLong);

        // TakeErrors yields the full text, whereas Log.Messages cuts it to 25,000 characters, not
        // counting the "Error: " prefix.
        Assert.Equal(tooLong, TakeErrors()[^1]);
        Assert.Equal(KeptMessages, Log.Messages.Count);
        Assert.Equal("Error: 0", Log.Messages[0]);
        Assert.Equal(["Error: (Null)", "Error: " + tooLong[..LongestMessage]], Log.Messages.Skip(KeptMessages - 2));
    }

    [Fact]
    public void LogKeepsWholeEntriesFromSeveralThreads()
    {
        const int ThreadCount = 2;
        const int EntriesPerThread = 10_000;
        // The barrier lets both threads begin writing together, so that their calls overlap.
        using var start = new Barrier(ThreadCount);
        var threads = Enumerable.Range(0, ThreadCount).Select(number => new Thread(() => Write(number))).ToList();
        threads.ForEach(static thread => thread.Start());
        threads.ForEach(static thread => thread.Join());
        Assert.Equal(ThreadCount * EntriesPerThread, TakeErrors().Count);
        Assert.Equal(KeptMessages, Log.Messages.Count);
        // An entry mixed from two threads, or a null left by a race, would not match the pattern.
        Assert.All(Log.Messages, static message => Assert.Matches(@"^Error: thread [01] says \d+\.$", message));

        void Write(int thread)
        {
            start.SignalAndWait();
            for (var i = 0; i < EntriesPerThread; i++)
                Log.Error($"thread {thread} says {i}.");
        }
    }

    [Fact]
    public void LogDropsAnEntryWhoseHandlerThrows()
    {
        Log.Error("before");
        // The variable keeps the delegate, so that the same one can be unsubscribed below.
        Action<string> handler = static _ => throw new TimeoutException();
        Log.OnErrorMessage += handler;
        Assert.Throws<TimeoutException>(static () => Log.Error("lost"));
        Log.OnErrorMessage -= handler;
        // The exception reaches the caller of Log.Error, and "lost" must not have been stored by
        // then.
        Assert.Equal("Error: before", Log.Messages[^1]);
        ClaimErrors("^before$");
    }

    [Fact]
    public void DisabledLogStillKeepsErrors()
    {
        // The switch is static, so it has to be on again before the test ends. It holds back
        // warnings but not errors.
        Log.LoggingEnabled = false;
        Log.Warning("held back");
        Log.Error("passes");
        Log.LoggingEnabled = true;
        Log.Warning("passes too");
        Assert.Equal(["passes", "passes too"], TakeErrors());
        Assert.Equal("Warning: passes too", Log.Messages[^1]);
    }
}
