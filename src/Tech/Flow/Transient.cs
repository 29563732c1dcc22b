using System;
using System.Collections;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using System.Threading;
using Tech.General;

namespace Tech.Flow;

/// <summary>The base class of everything with a lifetime: it is deleted exactly once, and deletes its dependants with it.</summary>
/// <remarks>An operation that takes time returns a transient that ends when the operation is done. A deleted transient can still be read.</remarks>
public class Transient
{
    private static int _nextId;

    private string? _name;
    private int _id;
    private Action<Transient>? _deleted;
    private List<Transient>? _dependants;
    private Action<Transient>? _removeDependantAction;

    // Separate from the Deleted handlers, so that clearing those cannot leave an ended transient in an owner's list.
    private Action<Transient>? _leaveOwners;

    /// <param name="name">The name; null generates one on first use.</param>
    public Transient(string? name = "transient")
    {
        _name = name;
        JoinRegistry();
    }

    /// <summary>Called with the transient when it has ended, or immediately if it already has.</summary>
    public event Action<Transient> Deleted
    {
        add
        {
            if (IsDeleted)
                value(this);
            else
                _deleted += value;
        }
        remove => _deleted -= value;
    }

    /// <summary>Called with the transient each time it is cancelled.</summary>
    public event Action<Transient>? Canceled;

    /// <summary>The length of the current frame; the frame driver sets it before each <see cref="StepAll"/>.</summary>
    public static float DeltaTimeMS { get; set; } = 16.666666f;

    public static float DeltaTimeSeconds => DeltaTimeMS / 1000;

    public string Name
    {
        get => _name ??= MakeName();
        set => _name = value;
    }

    public bool IsDeleted { get; private set; }

    public bool IsCanceled { get; private set; }

    /// <summary>An id that is unique within the process and increases with creation order.</summary>
    internal int TransientId => _id;

    private string TypeName => GetType().Name;

    /// <summary>Steps every running service once, in the order of their creation.</summary>
    public static void StepAll() => ServiceRegistry.StepAll();

    public static bool IsNullOrDeleted(Transient? t) => t == null || t.IsDeleted;

    public static bool IsNotNullAndNotDeleted(Transient? t) => !IsNullOrDeleted(t);

    /// <summary>Creates an already deleted transient, to return when there is nothing to wait for.</summary>
    public static Transient DeletedTransient()
    {
        var transient = new Transient("Deleted Transient");
        transient.Delete();
        return transient;
    }

    /// <summary>Not used at present.</summary>
    public void ClearDeletedSubscriptions() => _deleted = null;

    /// <summary>Ends this transient, after its dependants in the order in which they were added. Deleting it twice is harmless.</summary>
    /// <remarks>If a handler throws, the later ones are not called, but deletion still completes before the exception reaches the caller.</remarks>
    public void Delete()
    {
        if (IsDeleted)
            return;
        IsDeleted = true;
        ExceptionDispatchInfo? failure = null;
        DeleteDependants(ref failure);
        _leaveOwners?.Invoke(this);
        try
        {
            Ending();
            _deleted?.Invoke(this);
        }
        catch (Exception exception)
        {
            Keep(exception, ref failure);
        }

        _leaveOwners = null;
        _deleted = null;
        LeaveRegistry();
        failure?.Throw();
    }

    /// <summary>Removes the transient from the frame loop permanently without deleting it.</summary>
    /// <remarks>Coroutines that wait on it never resume, unless a <see cref="Canceled"/> handler deletes it.</remarks>
    public void Cancel()
    {
        IsCanceled = true;
        LeaveRegistry();
        Canceled?.Invoke(this);
    }

    /// <summary>Makes another transient end when this one does.</summary>
    public T SetDependant<T>(T dependant) where T : Transient
    {
        if (IsDeleted)
        {
            dependant.Delete();
            return dependant;
        }

        if (dependant.IsDeleted)
            return dependant;
        _dependants ??= [];
        _dependants.Add(dependant);
        _removeDependantAction ??= RemoveDependantInternal;
        dependant._leaveOwners += _removeDependantAction;
        return dependant;
    }

    /// <summary>Makes this transient end when another one does.</summary>
    public Transient DependsOn(Transient dependancy)
    {
        dependancy.SetDependant(this);
        return this;
    }

    /// <summary>Not used at present.</summary>
    public void TransferDependant<T>(T dependant, Transient newDependancy) where T : Transient
    {
        RemoveDependantInternal(dependant);
        dependant._leaveOwners -= _removeDependantAction;
        newDependancy.SetDependant(dependant);
    }

    /// <summary>Returns the live list of dependants. During deletion it still contains those that have just ended.</summary>
    public List<Transient> GetDependants() => _dependants ??= [];

    /// <summary>Returns all dependants at every depth, each after its own dependants.</summary>
    /// <exception cref="InsufficientExecutionStackException">The dependencies form a cycle.</exception>
    public List<Transient> GetDependantsRecursive()
    {
        var all = new List<Transient>();
        CollectDependants(all, null);
        return all;
    }

    /// <summary>Returns all dependants at every depth. Not used at present.</summary>
    /// <param name="debug">Receives the names of this transient and of all dependants, each before those of its own dependants.</param>
    public List<Transient> GetDependantsRecursive(List<string> debug)
    {
        var all = new List<Transient>();
        CollectDependants(all, debug);
        return all;
    }

    public Transient NewTransient(string? name = null) => SetDependant(new Transient(name ?? TypeName));

    /// <summary>Runs a routine that ends with this transient; unless told otherwise, its first step runs inside this call.</summary>
    public Coroutine NewCoroutine(Func<IEnumerator> routine, bool startImmediate = true, string? name = null)
    {
        var starts = startImmediate && !IsDeleted;
        return SetDependant(name == null ? new Coroutine(routine, GetType(), starts) : new Coroutine(routine, name, starts));
    }

    /// <param name="interval">In milliseconds.</param>
    /// <param name="ongoing">Whether the timer begins again each time instead of ending.</param>
    /// <param name="name">The name, or null for this transient's type name.</param>
    public Timer NewTimer(int interval, bool ongoing = false, string? name = null) =>
        SetDependant(new Timer(interval, ongoing, name ?? TypeName));

    /// <param name="interval">In seconds.</param>
    /// <param name="ongoing">Whether the timer begins again each time instead of ending.</param>
    public Timer NewTimerf(float interval, bool ongoing = false) => NewTimer(Milliseconds(interval), ongoing);

    /// <summary>Runs an action repeatedly, at an interval in milliseconds.</summary>
    public Timer NewSchedule(int interval, Action action)
    {
        var timer = NewTimer(interval, ongoing: true);
        timer.Elapsed += action;
        return timer;
    }

    /// <summary>Runs an action repeatedly, at an interval in seconds.</summary>
    public Timer NewSchedulef(float interval, Action action) => NewSchedule(Milliseconds(interval), action);

    /// <summary>Runs an action once, after a delay in milliseconds.</summary>
    public Timer NewScheduleOnce(int interval, Action action)
    {
        var timer = NewTimer(interval);
        timer.Elapsed += action;
        return timer;
    }

    /// <summary>Runs an action once, after a delay in seconds.</summary>
    public Timer NewScheduleOncef(float interval, Action action) => NewScheduleOnce(Milliseconds(interval), action);

    /// <summary>Calls an action every frame with the progress of a time span: immediately with 0, and at the end with exactly 1.</summary>
    /// <returns>A timer for the time span. Deleting it early stops the animation where it is.</returns>
    public Timer AnimateFor(float seconds, Action<float> apply)
    {
        var timer = NewTimerf(seconds);
        apply(0);
        timer.Tick += () => apply(timer.PercentageComplete);
        timer.Deleted += _ =>
        {
            if (timer.TimedOut)
                apply(1);
        };
        return timer;
    }

    public Future<T> NewFuture<T>() => SetDependant(new Future<T>(TypeName));

    /// <summary>Creates a barrier that ends with the last of some transients, routines and routine functions. It starts the routines.</summary>
    public Barrier NewBarrier(params object?[] blocks) => SetDependant(new Barrier(blocks));

    /// <summary>Creates a dependent service; subscribe to its <see cref="Service.Tick"/> for per-frame work.</summary>
    public Service NewService() => SetDependant(new Service());

    public override string ToString() => $"{Name}({_id})";

    internal static int Milliseconds(float seconds) => (int)(seconds * 1000f);

    /// <summary>Makes a memberwise clone independent by clearing its owners, dependants and <see cref="Deleted"/> handlers, but no others.</summary>
    protected void InitializeClone()
    {
        _deleted = null;
        _leaveOwners = null;
        _dependants = null;
        _removeDependantAction = null;
        JoinRegistry();
    }

    private protected virtual void JoinRegistry() => _id = Interlocked.Increment(ref _nextId) - 1;

    private protected virtual void LeaveRegistry()
    {
    }

    /// <summary>Runs once, after the dependants have been deleted and before the first Deleted handler.</summary>
    private protected virtual void Ending()
    {
    }

    private protected virtual string MakeName() => TypeName;

    private void DeleteDependants(ref ExceptionDispatchInfo? failure)
    {
        if (_dependants == null)
            return;
        // RemoveDependantInternal leaves those that have been deleted in the list, so that the loop skips none.
        for (var i = 0; i < _dependants.Count; i++)
        {
            try
            {
                _dependants[i].Delete();
            }
            catch (Exception exception)
            {
                Keep(exception, ref failure);
            }
        }

        _dependants.Clear();
    }

    private static void Keep(Exception exception, ref ExceptionDispatchInfo? failure)
    {
        if (failure == null)
            failure = ExceptionDispatchInfo.Capture(exception);
        else
            Log.Error(exception);
    }

    private void RemoveDependantInternal(Transient dependant)
    {
        if (_dependants == null || (IsDeleted && dependant.IsDeleted))
            return;
        // Search from the end, where the short-lived dependants are.
        for (var i = _dependants.Count - 1; i >= 0; i--)
        {
            if (_dependants[i] != dependant)
                continue;
            _dependants.RemoveAt(i);
            return;
        }
    }

    private void CollectDependants(List<Transient> all, List<string>? debug)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        debug?.Add(ToString());
        if (_dependants == null)
            return;
        foreach (var dependant in _dependants)
        {
            dependant.CollectDependants(all, debug);
            all.Add(dependant);
        }
    }
}
