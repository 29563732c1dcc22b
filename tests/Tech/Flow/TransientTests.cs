using System;
using System.Collections.Generic;
using System.Linq;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Flow;

public sealed class TransientTests : FlowTestBase
{
    private readonly List<string> _trace = [];

    [Fact]
    public void DependantsEndFirstAndOldestFirst()
    {
        var owner = Watched(new Transient("owner"));
        var a = owner.SetDependant(Watched(new Transient("a")));
        a.SetDependant(Watched(new Transient("a1")));
        owner.SetDependant(Watched(new Transient("b")));
        owner.Deleted += _ => owner.SetDependant(Watched(new Transient("late")));

        owner.Delete();
        owner.Delete();
        Assert.Equal(["a1", "a", "b", "owner", "late"], _trace);
        owner.Deleted += transient => _trace.Add("told at once: " + transient.Name);
        Assert.Equal("told at once: owner", _trace[^1]);
        Assert.True(owner.NewTransient().IsDeleted);
    }

    [Fact]
    public void OthersEndTooWhenAHandlerThrows()
    {
        var owner = new Service("owner");
        var steps = 0;
        var services = Enumerable.Range(0, 3).Select(_ => owner.NewService()).ToList();
        foreach (var service in services.Append(owner))
            service.Tick += () => steps++;
        services[0].Deleted += static _ => throw new TimeoutException("first");
        services[0].Deleted += static _ => Assert.Fail("The handlers after the one that throws do not run");
        services[1].Deleted += static _ => throw new TimeoutException("second");

        Assert.Equal("first", Assert.Throws<TimeoutException>(owner.Delete).Message);
        Assert.All(services.Append(owner), static service => Assert.True(service.IsDeleted));
        Assert.Contains("second", Assert.Single(TakeErrors()));
        Step();
        Assert.Equal(0, steps);
    }

    [Fact]
    public void ACircleOfDependantsEndsOnce()
    {
        var a = Watched(new Transient("a"));
        var b = Watched(new Transient("b"));
        a.SetDependant(b);
        b.SetDependant(a);
        Assert.Throws<InsufficientExecutionStackException>(a.GetDependantsRecursive);
        b.Delete();
        Assert.Equal(["a", "b"], _trace);
    }

    [Fact]
    public void ADependantCanMove()
    {
        var old = new Transient();
        var next = new Transient();
        var dependant = old.NewTransient();
        // Clearing the callers' handlers keeps the link to the owner's list.
        dependant.ClearDeletedSubscriptions();
        old.TransferDependant(dependant, next);
        old.Delete();
        Assert.False(dependant.IsDeleted);
        Assert.Equal([dependant], next.GetDependants());
        dependant.Delete();
        Assert.Empty(next.GetDependants());
    }

    [Fact]
    public void ADependantCanMoveAwayWhileItsOwnerEnds()
    {
        var old = new Transient();
        var next = new Transient();
        var first = old.NewTransient();
        var second = old.NewTransient();
        var third = old.NewTransient();
        first.Deleted += _ => old.TransferDependant(second, next);
        old.Delete();
        Assert.True(first.IsDeleted);
        Assert.False(second.IsDeleted);
        Assert.True(third.IsDeleted);
    }

    [Fact]
    public void ListsDependantsBelowTheirOwners()
    {
        var owner = new Transient("o");
        var a = owner.NewTransient("a");
        a.NewTransient("a1");
        owner.NewTransient("b");
        var debug = new List<string>();
        Assert.Equal(["a1", "a", "b"], owner.GetDependantsRecursive(debug).Select(static transient => transient.Name));
        Assert.Equal(["o", "a", "a1", "b"], debug.Select(static text => text[..text.IndexOf('(')]));
    }

    [Fact]
    public void ADeletedTransientSaysSo()
    {
        var transient = Transient.DeletedTransient();
        Assert.True(transient.IsDeleted);
        Assert.Matches(@"^Deleted Transient\(\d+\)$", transient.ToString());
        Assert.NotSame(transient, Transient.DeletedTransient());
    }

    [Fact]
    public void AFutureTellsItsValueBeforeItEnds()
    {
        var future = new Transient().NewFuture<int>();
        Assert.Equal("Future value has not been set yet", Assert.Throws<InvalidOperationException>(() => future.Value.ToString()).Message);
        future.Arrived += sender => _trace.Add($"arrived {sender.Value} {sender.IsDeleted}");
        future.Deleted += _ => _trace.Add($"deleted {future.Available}");
        future.Value = 5;
        Assert.Equal(["arrived 5 False", "deleted True"], _trace);
        Assert.Equal("Cannot set a future value twice", Assert.Throws<InvalidOperationException>(() => { future.Value = 6; }).Message);
        Assert.Equal(5, (int)future);
    }

    [Fact]
    public void AFailedFutureHandsOverItsError()
    {
        FailableFuture<int, string>? future = null;
        future = new FailableFuture<int, string>(error => _trace.Add($"{error} {future!.IsDeleted}"));
        future.Fail("no network");
        Assert.Equal(["no network True"], _trace);
        Assert.False(future.Available);
        Assert.True(future.Failed);
        Assert.Equal("no network", future.Error);
    }

    private Transient Watched(Transient transient)
    {
        transient.Deleted += gone => _trace.Add(gone.Name);
        return transient;
    }
}
