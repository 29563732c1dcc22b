/*
 * Checks how services take their turns in a pass and how they suspend, resume, stop and clone.
 * Step runs one pass over the services in the order of their creation, and handlers or overrides
 * write to the shared _trace. AssertAndClear compares that trace with the expected lines and
 * empties it, so each check covers what happened since the previous one.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Flow;

public sealed class ServiceTests : FlowTestBase
{
    private readonly List<string> _trace = [];

    [Fact]
    public void ServicesStepInTheOrderOfTheirCreation()
    {
        for (var i = 0; i < 3; i++)
            CreateService(i.ToString());
        Step();
        _trace.AssertAndClear("0", "1", "2");
    }

    [Fact]
    public void ServicePassSkipsDeletedAndNewServicesButNotCancelledOnes()
    {
        var services = Enumerable.Range(0, 5).Select(i => CreateService(i.ToString())).ToList();
        // Service 3 is deleted before its turn and drops out at once, while the service created
        // here waits for the next pass.
        services[1].Tick += () =>
        {
            services[3].Delete();
            CreateService("new");
        };
        // A service cancelled during a pass still takes its turn in it. One cancelled before the
        // pass, as in the next test, does not.
        services[2].Tick += services[4].Cancel;
        Step();
        _trace.AssertAndClear("0", "1", "2", "4");
        services[1].Delete();
        services[4].Delete();
        Step();
        _trace.AssertAndClear("0", "2", "new");
    }

    [Fact]
    public void ServiceThatIsCancelledAndThenDeletedRemovesNoOtherService()
    {
        var first = CreateService("first");
        CreateService("second");
        first.Cancel();
        Step();
        // The pass above has already dropped the cancelled service. If its deletion took out an
        // entry again, "second" would be missing from the next pass.
        first.Delete();
        Step();
        _trace.AssertAndClear("second", "second");
    }

    [Fact]
    public void ServiceStepThatThrowsEndsThePass()
    {
        CreateService("a");
        var faulty = CreateService("b");
        // Runs after the tracing handler from CreateService, so "b" is recorded before the
        // exception ends the pass, and "c" is not reached.
        faulty.Tick += static () => throw new TimeoutException();
        CreateService("c");
        Assert.Throws<TimeoutException>(() => Step());
        faulty.Delete();
        Step();
        _trace.AssertAndClear("a", "b", "a", "c");
    }

    [Fact]
    public void ServiceSuspendsAndResumesWithItsDependants()
    {
        var root = new Tracer("root", _trace);
        var child = root.SetDependant(new Tracer("child", _trace));
        child.SetDependant(new Tracer("grandchild", _trace));
        var frozen = root.SetDependant(new Tracer("frozen", _trace));
        var gone = root.SetDependant(new Tracer("gone", _trace));
        // Suspended on its own account, so suspending root passes it over and resuming root leaves
        // it suspended.
        frozen.Suspend();
        _trace.AssertAndClear("frozen suspends");

        root.Suspend();
        _trace.AssertAndClear("root suspends", "grandchild suspends", "child suspends", "gone suspends");
        // A repeated Suspend reaches the override of root but not the dependants, which are
        // suspended already.
        root.Suspend();
        _trace.AssertAndClear("root suspends");
        // A dependant added while its owner is suspended still runs. The one deleted in the next
        // line was suspended, so it leaves no "stops" line.
        root.SetDependant(new Tracer("new", _trace));
        gone.Delete();
        Step();
        _trace.AssertAndClear("new steps");

        root.Resume();
        _trace.AssertAndClear("root resumes", "grandchild resumes", "child resumes");
        Assert.Equal(Service.EServiceState.Suspended, frozen.State);
        Step();
        // Dependants resume before their owners, yet step in the order of their creation, child
        // ahead of grandchild.
        _trace.AssertAndClear("root steps", "child steps", "grandchild steps", "new steps");
    }

    [Fact]
    public void DeletedServiceStopsAfterItsDependants()
    {
        var parent = new Tracer("parent", _trace);
        var child = parent.SetDependant(new Tracer("child", _trace));
        parent.Delete();
        _trace.AssertAndClear("child stops", "parent stops");
        Assert.False(child.Running);
        Step();
        _trace.AssertAndClear();
    }

    [Fact]
    public void ServiceSuspendedByAnotherResumesWithIt()
    {
        var owner = new Tracer("owner", _trace);
        var other = new Tracer("other", _trace);
        owner.Suspend();
        // Ties a service that is no dependant to the suspension of another, so that Resume on the
        // owner wakes it too.
        other.Suspend(owner);
        Assert.Equal(Service.EServiceState.Suspended, other.State);
        owner.Resume();
        Assert.True(other.Running);
    }

    [Fact]
    public void ClonedServiceIsIndependentOfItsMaster()
    {
        var master = new Tracer("master", _trace);
        master.Deleted += static _ => Assert.Fail("The clone kept a handler of its master.");
        // A plain Service and no Tracer, so its steps do not show up in the trace.
        var dependant = master.NewService();
        // Gives the master a list of suspended services, which the clone must not share.
        master.Suspend();
        master.Resume();
        var owner = new Transient();
        owner.SetDependant(master);
        var clone = master.Clone();
        Assert.Empty(clone.GetDependants());
        Assert.NotEqual(master.ToString(), clone.ToString());

        master.Suspend();
        // If the clone shared the list of suspended services, its Resume would wake the dependant
        // of the master.
        clone.Suspend();
        clone.Resume();
        Assert.Equal(Service.EServiceState.Suspended, dependant.State);
        master.Resume();
        _trace.Clear();
        Step();
        // The clone copies the name, so one line comes from each of the two.
        _trace.AssertAndClear("master steps", "master steps");
        clone.Delete();
        _trace.AssertAndClear("master stops");
        // The clone must not count as a dependant of the owner, nor may its deletion detach the
        // master.
        Assert.Equal([master], owner.GetDependants());
        Step();
        _trace.AssertAndClear("master steps");
    }

    private Service CreateService(string name)
    {
        // The tracing handler is attached first, so a service records its name before handlers
        // that a test adds later.
        var service = new Service(name);
        service.Tick += () => _trace.Add(name);
        return service;
    }

    /// <summary>
    /// Writes each call to the trace before passing it to the base class, so a service's own line
    /// precedes those of the dependants that the base call reaches.
    /// </summary>
    private sealed class Tracer(string name, List<string> trace) : Service(name)
    {
        public override void Suspend()
        {
            trace.Add(Name + " suspends");
            base.Suspend();
        }

        public override void Resume()
        {
            trace.Add(Name + " resumes");
            base.Resume();
        }

        public Tracer Clone()
        {
            // A shallow copy shares every referenced object with the master, handlers and lists
            // included. InitializeClone has to separate the two before the clone is used; the
            // trace list stays common to both.
            var clone = (Tracer)MemberwiseClone();
            clone.InitializeClone();
            return clone;
        }

        protected override void Step() => trace.Add(Name + " steps");

        protected override void StopService() => trace.Add(Name + " stops");
    }
}
