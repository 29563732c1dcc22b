/*
 * Checks the order in which a future stores its result, raises its events and is deleted, on
 * success and on failure. Setting the value ends a future without any Step, so the handlers have
 * written to the trace by the time the assignment returns.
 */
using System;
using System.Collections.Generic;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Flow;

public sealed class FutureTests : FlowTestBase
{
    private readonly List<string> _trace = [];

    [Fact]
    public void FutureRaisesArrivedBeforeItIsDeleted()
    {
        var future = new Transient().NewFuture<int>();
        future.Arrived += sender => _trace.Add($"arrived {sender.Value} {sender.IsDeleted}");
        future.Deleted += _ => _trace.Add($"deleted {future.Available}");
        future.Value = 5;
        Assert.Equal(["arrived 5 False", "deleted True"], _trace);
    }

    [Fact]
    public void FutureValueCannotBeReadBeforeItIsSetNorSetTwice()
    {
        var future = new Transient().NewFuture<int>();
        Assert.Equal("Future value has not been set yet", Assert.Throws<InvalidOperationException>(() => future.Value.ToString()).Message);
        future.Value = 5;
        Assert.Equal("Cannot set a future value twice", Assert.Throws<InvalidOperationException>(() => { future.Value = 6; }).Message);
        Assert.Equal(5, (int)future);
    }

    [Fact]
    public void FailedFuturePassesOnItsError()
    {
        FailableFuture<int, string>? future = null;
        // The callback reads the variable when it runs, after the assignment is complete. It finds
        // the future already deleted, whereas Arrived is raised before the deletion.
        future = new FailableFuture<int, string>(error => _trace.Add($"{error} {future!.IsDeleted}"));
        future.Fail("no network");
        Assert.Equal(["no network True"], _trace);
        Assert.False(future.Available);
        Assert.True(future.Failed);
        Assert.Equal("no network", future.Error);
    }
}
