/*
 * Checks that the log copes with handlers that fail, messages from other threads, nested
 * exceptions and an output that cannot be written. EngineLog.Message is static, so tests that
 * subscribe to it also unsubscribe.
 */
using System;
using System.IO;
using System.Threading;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class EngineLogTests : EngineTest
{
    [Fact]
    public void EngineLogHandlerDoesNotReceiveItsOwnMessagesAndExceptions()
    {
        Action<string, string, LogKind> handler = static (text, _, _) =>
        {
            // Logging from within the handler would call it again without end if its own messages
            // were delivered to it.
            EngineLog.Error("about " + text);
            throw new InvalidOperationException("in the handler");
        };
        EngineLog.Message += handler;
        EngineLog.Warning("first");
        EngineLog.Message -= handler;
        Assert.Equal(["first"], TakeLog());
    }

    [Fact]
    public void EngineLogDeliversMessagesOfOtherThreadsInTheNextFrame()
    {
        var thread = new Thread(static () => EngineLog.Info("from afar"));
        thread.Start();
        // After Join the message has surely been sent, so the empty log shows that it waits for
        // the next frame.
        thread.Join();
        Assert.Empty(TakeLog());
        Host.Step();
        Assert.Equal(["from afar"], TakeLog());
    }

    [Fact]
    public void EngineLogReportsAnExceptionWithItsCause()
    {
        var reported = "";
        Action<string, string, LogKind> handler = (_, stack, _) => reported = stack;
        EngineLog.Message += handler;
        // The outer exception only wraps the cause. The inner text must appear in the second
        // argument, and both make one entry.
        EngineLog.Exception(new TypeInitializationException("Words", new FormatException("no such word")));
        EngineLog.Message -= handler;
        Assert.Contains("no such word", reported);
        Assert.Single(TakeLog());
    }

    [Fact]
    public void EngineLogSurvivesAnOutputThatCannotBeWritten()
    {
        // Writing the warning throws an IOException here, yet the message must still reach the
        // log.
        using (new RedirectedErrorOutput(new FullDisk()))
            EngineLog.Warning("full");
        Assert.Equal(["full"], TakeLog());
    }

    private sealed class FullDisk : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("No space left on device");
    }
}
