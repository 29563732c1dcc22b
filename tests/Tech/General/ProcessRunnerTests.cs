/*
 * Checks how ProcessRunner reports output, errors and exit codes, and how it ends or is deleted,
 * using real programs of a Unix system. The private Run method starts a program once its handlers
 * are attached, waits until the runner is deleted, and returns the lines and the exit code.
 * QueuedContext holds back posted callbacks, so that a test can decide when they run.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Threading;
using Tests.Support;
using Tools.CommonUniversal;
using Xunit;

namespace Tests.General;

public sealed class ProcessRunnerTests : FlowTestBase
{
    [Fact]
    public void ProcessRunnerReportsTheLastLineAndTheExitCode()
    {
        // The output and the exit are reported on different threads, so only repeated runs would show a lost line.
        for (var i = 0; i < 100; i++)
        {
            var (lines, exitCode) = Run("sh", "-c \"echo last; exit 3\"");
            Assert.Equal(["last"], lines);
            Assert.Equal(3, exitCode);
        }
    }

    [Fact]
    public void ProcessRunnerSeparatesErrorsFromWarnings()
    {
        var errors = new ConcurrentQueue<string>();
        // Both lines go to the error stream. The one marked WARNING arrives through OnLog, the
        // other through OnError and, with the program's name in front, in the log.
        var (lines, _) = Run("sh", "-c \"echo WARNING: old >&2; echo broken >&2\"", runner => runner.OnError += errors.Enqueue);
        Assert.Equal(["WARNING: old"], lines);
        Assert.Equal(["broken"], errors);
        Assert.Equal(["sh: broken"], TakeErrors());
    }

    [Fact]
    public void DeletedProcessRunnerKillsItsProcess()
    {
        var runner = ProcessRunner.Run("sleep", "infinity");
        runner.Delete();
        // The process may take a moment to end after Delete, hence the wait.
        RealTimeWait.Until(() => runner.Process.HasExited);
    }

    [Fact]
    public void ProcessRunnerHasNoExitCodeWhileItRunsAndMinusOneAfterItWasDeleted()
    {
        var runner = ProcessRunner.Run("sleep", "infinity");
        Assert.Throws<InvalidOperationException>(() => runner.ExitCode.ToString());
        runner.Delete();
        // Once deleted, the runner answers -1 instead of throwing.
        Assert.Equal(-1, runner.ExitCode);
    }

    [Fact]
    public void ProcessRunnerReportsAMissingProgramWithoutItsArguments()
    {
        Assert.ThrowsAny<Exception>(static () => ProcessRunner.Run("no-such-program", "--password secret"));
        var errors = TakeErrors();
        Assert.Equal("Error running process: no-such-program", errors[0]);
        // Arguments can hold passwords, so they must stay out of the log.
        Assert.DoesNotContain(errors, static error => error.Contains("secret"));
    }

    [Fact]
    public void ProcessRunnerEndsOnTheThreadThatCreatedIt()
    {
        var before = SynchronizationContext.Current;
        var context = new QueuedContext();
        // Has to be set before the runner is created, because the runner reports its end to the
        // context of that moment.
        SynchronizationContext.SetSynchronizationContext(context);
        try
        {
            var runner = ProcessRunner.Run("true", "");
            RealTimeWait.Until(() => context.Posted.Count > 0);
            // The process has ended, but the runner stays undeleted until the posted callback
            // runs.
            Assert.False(runner.IsDeleted);
            // The first call takes the callback from the queue, the second runs it on this thread.
            context.Posted.Take()();
            Assert.True(runner.IsDeleted);
        }
        finally
        {
            // Without this, later callbacks on this thread would land in a queue that nobody
            // empties.
            SynchronizationContext.SetSynchronizationContext(before);
        }
    }

    private static (IReadOnlyList<string> Lines, int ExitCode) Run(string program, string arguments, Action<ProcessRunner>? prepare = null)
    {
        var lines = new ConcurrentQueue<string>();
        // Started by hand below, so that a fast program cannot write before the handlers are
        // attached.
        var runner = ProcessRunner.Run(program, arguments, startAutomatically: false);
        runner.OnLog += lines.Enqueue;
        prepare?.Invoke(runner);
        runner.Start();
        RealTimeWait.Until(() => runner.IsDeleted);
        return (lines.ToArray(), runner.ExitCode);
    }

    private sealed class QueuedContext : SynchronizationContext
    {
        /// <summary>
        /// Post may be called from another thread, so the collection has to allow concurrent use.
        /// </summary>
        public BlockingCollection<Action> Posted { get; } = [];

        public override void Post(SendOrPostCallback d, object? state) => Posted.Add(() => d(state));
    }
}
