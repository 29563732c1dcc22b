using System;
using System.Collections.Generic;

namespace Tech.Flow;

/// <summary>A transient that takes a step in each frame while it runs, and that can be frozen with all below it.</summary>
public class Service : Transient
{
    public enum EServiceState
    {
        NotStarted = 0,
        Running = 1,
        Suspended = 2,
        Stopped = 3,
    }

    private List<Service>? _suspendedServices;

    /// <param name="name">The name; null has the service make one when it is first asked.</param>
    public Service(string? name = "service") : base(name) => State = EServiceState.Running;

    /// <summary>Raised by each step; the place for the frame work of a plain service.</summary>
    public event Action? Tick;

    public EServiceState State { get; protected set; }

    public bool Running => State == EServiceState.Running;

    /// <summary>The place in the registry, which alone reads and writes it.</summary>
    internal int Slot { get; set; }

    /// <summary>Ends the work for good, but not the service itself.</summary>
    public void Stop()
    {
        if (!Running)
            return;
        State = EServiceState.Stopped;
        StopService();
    }

    /// <summary>Freezes this service so that the next <see cref="Resume"/> of <paramref name="owner"/> thaws it.</summary>
    public virtual void Suspend(Service owner)
    {
        Suspend();
        owner.Remember(this);
    }

    /// <summary>Freezes this service and all running ones below it, the deepest first.</summary>
    public virtual void Suspend()
    {
        if (!Running)
            return;
        State = EServiceState.Suspended;
        foreach (var dependant in GetDependantsRecursive())
        {
            if (dependant is not Service { Running: true } service)
                continue;
            service.Suspend();
            Remember(service);
        }
    }

    /// <summary>Thaws this service and those that froze with it; what was frozen before stays so.</summary>
    public virtual void Resume()
    {
        if (State != EServiceState.Suspended)
            return;
        State = EServiceState.Running;
        if (_suspendedServices == null)
            return;
        for (var i = 0; i < _suspendedServices.Count; i++)
        {
            if (!_suspendedServices[i].IsDeleted)
                _suspendedServices[i].Resume();
        }

        _suspendedServices.Clear();
    }

    internal void StepIfRunning()
    {
        if (Running && !IsDeleted)
            Step();
    }

    /// <summary>The work of one frame.</summary>
    protected virtual void Step() => Tick?.Invoke();

    /// <summary>Lets go of the work when a running service is stopped or deleted.</summary>
    protected virtual void StopService()
    {
    }

    private protected override void JoinRegistry()
    {
        base.JoinRegistry();
        _suspendedServices = null;
        ServiceRegistry.Join(this);
    }

    private protected override void LeaveRegistry() => ServiceRegistry.Leave(this);

    private protected override void Ending() => Stop();

    private void Remember(Service service) => (_suspendedServices ??= []).Add(service);
}
