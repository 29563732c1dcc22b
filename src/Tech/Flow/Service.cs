using System;
using System.Collections.Generic;

namespace Tech.Flow;

/// <summary>A transient that is stepped every frame, and can be suspended together with its dependants.</summary>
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

    /// <param name="name">The name; null generates one on first use.</param>
    public Service(string? name = "service") : base(name) => State = EServiceState.Running;

    /// <summary>Raised at each step, so that a plain service can do per-frame work.</summary>
    public event Action? Tick;

    public EServiceState State { get; protected set; }

    public bool Running => State == EServiceState.Running;

    /// <summary>The service's index in the registry; only the registry uses it.</summary>
    internal int Slot { get; set; }

    /// <summary>Stops a running service permanently, without deleting it. Does nothing to a suspended one, such as a coroutine that waits.</summary>
    public void Stop()
    {
        if (!Running)
            return;
        State = EServiceState.Stopped;
        StopService();
    }

    /// <summary>Suspends this service until <paramref name="owner"/>, which must be suspended too, is resumed. Not used at present.</summary>
    public virtual void Suspend(Service owner)
    {
        Suspend();
        owner.Remember(this);
    }

    /// <summary>Suspends this service and its running dependants, deepest first.</summary>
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

    /// <summary>Resumes this service and those that were suspended with it, but not those suspended earlier.</summary>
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

    /// <summary>Releases resources when a running service is stopped or deleted.</summary>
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
