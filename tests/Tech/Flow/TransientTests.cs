/*
 * Checks who is deleted, in which order, when transients own each other. Delete works through the
 * dependants before it raises Deleted on the transient itself, and it must cope with handlers that
 * add, move or fail to release dependants on the way. TraceDeletion attaches a handler that writes
 * the name of a deleted transient to _trace, so the trace gives the order of deletion. Apart from
 * one check of services, no test here needs a pass.
 */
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
    public void DeletedTransientDeletesItsDependantsFirstAndTheOldestOfThemFirst()
    {
        var owner = TraceDeletion(new Transient("owner"));
        var a = owner.SetDependant(TraceDeletion(new Transient("a")));
        a.SetDependant(TraceDeletion(new Transient("a1")));
        owner.SetDependant(TraceDeletion(new Transient("b")));
        owner.Delete();
        Assert.Equal(["a1", "a", "b", "owner"], _trace);
    }

    [Fact]
    public void DependantAddedDuringADeletionIsDeletedToo()
    {
        var owner = new Transient("owner");
        // Deleted is raised after the existing dependants are gone, so the deletion has to look
        // for new ones once more.
        owner.Deleted += _ => owner.SetDependant(TraceDeletion(new Transient("late")));
        owner.Delete();
        Assert.Equal(["late"], _trace);
    }

    [Fact]
    public void DeletedTransientDeletesNewDependantsAndTellsNewHandlersAtOnce()
    {
        var owner = new Transient("owner");
        owner.Delete();
        owner.SetDependant(TraceDeletion(new Transient("dependant")));
        // The handler comes too late for the event, so it is called as soon as it is attached.
        TraceDeletion(owner);
        Assert.Equal(["dependant", "owner"], _trace);
    }

    [Fact]
    public void TransientReportsItsDeletionOnlyOnce()
    {
        var transient = TraceDeletion(new Transient("transient"));
        transient.Delete();
        transient.Delete();
        Assert.Equal(["transient"], _trace);
    }

    [Fact]
    public void DeletedTransientDeletesAllDependantsEvenIfAHandlerThrows()
    {
        var owner = new Service("owner");
        var steps = 0;
        var services = Enumerable.Range(0, 3).Select(_ => owner.NewService()).ToList();
        foreach (var service in services.Append(owner))
            service.Tick += () => steps++;
        // A throwing handler cuts off the later handlers of the same transient, but not the
        // deletion of the other dependants or of the owner.
        services[0].Deleted += static _ => throw new TimeoutException("first");
        services[0].Deleted += static _ => Assert.Fail("A handler ran after one that had thrown.");
        services[1].Deleted += static _ => throw new TimeoutException("second");

        Assert.Equal("first", Assert.Throws<TimeoutException>(owner.Delete).Message);
        Assert.All(services.Append(owner), static service => Assert.True(service.IsDeleted));
        // Delete rethrows the first error when it has finished. The second one is reported
        // separately, which is why it is the single entry here.
        Assert.Contains("second", Assert.Single(TakeErrors()));
        // Shows that the failed deletion left none of the services in the pass.
        Step();
        Assert.Equal(0, steps);
    }

    [Fact]
    public void TransientsThatDependOnEachOtherAreDeletedOnce()
    {
        var a = TraceDeletion(new Transient("a"));
        var b = TraceDeletion(new Transient("b"));
        a.SetDependant(b);
        b.SetDependant(a);
        // Deletes the dependant a first. That leads back to b, whose deletion is already under way
        // and must not start again, so a is reported before b.
        b.Delete();
        Assert.Equal(["a", "b"], _trace);
    }

    [Fact]
    public void DependantCanBeTransferredToAnotherOwner()
    {
        var old = new Transient();
        var next = new Transient();
        var dependant = old.NewTransient();
        old.TransferDependant(dependant, next);
        // This removes the handlers that were added by callers, but not the owner's own one.
        dependant.ClearDeletedSubscriptions();
        old.Delete();
        Assert.False(dependant.IsDeleted);
        Assert.Equal([dependant], next.GetDependants());
        dependant.Delete();
        Assert.Empty(next.GetDependants());
    }

    [Fact]
    public void DependantCanBeTransferredWhileItsOwnerIsBeingDeleted()
    {
        var old = new Transient();
        var next = new Transient();
        var first = old.NewTransient();
        var second = old.NewTransient();
        var third = old.NewTransient();
        // Moves the second dependant away while the deletion is working through the list. It must
        // survive, and its removal must not make the deletion skip the third.
        first.Deleted += _ => old.TransferDependant(second, next);
        old.Delete();
        Assert.True(first.IsDeleted);
        Assert.False(second.IsDeleted);
        Assert.True(third.IsDeleted);
    }

    [Fact]
    public void GetDependantsRecursiveListsDependantsBeforeTheirOwners()
    {
        var owner = new Transient("o");
        var a = owner.NewTransient("a");
        a.NewTransient("a1");
        owner.NewTransient("b");
        var debug = new List<string>();
        // The result lists a1 before its owner a, while the debug lines start with the owner
        // itself and put each owner before its dependants.
        Assert.Equal(["a1", "a", "b"], owner.GetDependantsRecursive(debug).Select(static transient => transient.Name));
        Assert.Equal(["o", "a", "a1", "b"], debug.Select(static text => text[..text.IndexOf('(')]));
    }

    [Fact]
    public void GetDependantsRecursiveFailsIfTransientsDependOnEachOther()
    {
        var a = new Transient();
        var b = a.NewTransient();
        b.SetDependant(a);
        // The cycle makes the recursion endless. This exception can be caught, unlike a real stack
        // overflow, which would end the process.
        Assert.Throws<InsufficientExecutionStackException>(a.GetDependantsRecursive);
    }

    [Fact]
    public void DeletedTransientIsDescribedAsDeleted()
    {
        var transient = Transient.DeletedTransient();
        Assert.True(transient.IsDeleted);
        Assert.Matches(@"^Deleted Transient\(\d+\)$", transient.ToString());
        // Each call gives a new object, so handlers attached to one do not end up on another.
        Assert.NotSame(transient, Transient.DeletedTransient());
    }

    /// <summary>
    /// Returns its argument, so that a call can be nested in SetDependant.
    /// </summary>
    private Transient TraceDeletion(Transient transient)
    {
        transient.Deleted += deleted => _trace.Add(deleted.Name);
        return transient;
    }
}
