using System;
using System.Collections;

namespace Tech.Flow;

/// <summary>Runs an iterator one step per frame, pausing for whatever it yields.</summary>
/// <remarks>
/// A routine may yield a transient (wait for its end), a whole number (milliseconds), a float (seconds), another
/// routine, or null (the next frame). The rest of a deleted routine never runs, not even a <c>finally</c>: clean up
/// in <see cref="Transient.Deleted"/>. Only a routine that deletes its own coroutine still runs on to its next yield.
/// </remarks>
public sealed class Coroutine : Service
{
    public delegate void RoutineEventHandler(Coroutine proc);

    private readonly Type? _ownerType;
    private Transient? _waitingOn;
    private Action<Transient>? _doResume;
    private Action<Transient>? _cancelWithIt;
    private bool _needsRestart = true;
    private string _lastAction = "";

    public Coroutine(Func<IEnumerator> method, string name = "", bool startImmediately = true) : base(name)
    {
        Method = method;
        if (startImmediately)
            Step();
    }

    /// <summary>Creates a coroutine that is named lazily after its owner and routine, because building the name costs more than starting.</summary>
    internal Coroutine(Func<IEnumerator> method, Type ownerType, bool startImmediately) : base(null)
    {
        _ownerType = ownerType;
        Method = method;
        if (startImmediately)
            Step();
    }

    /// <summary>Raised before the coroutine runs again, except after <see cref="Service.Resume"/> or <see cref="Restart"/>. Not used at present.</summary>
    public event RoutineEventHandler? Resumed;

    /// <summary>Raised before the coroutine pauses by itself. Not used at present.</summary>
    public event RoutineEventHandler? Suspended;

    /// <summary>The routine in progress; null once the coroutine has stopped.</summary>
    public IEnumerator? Current { get; set; }

    public Func<IEnumerator>? Method { get; set; }

    public string? MethodName =>
        Method == null ? null : $"{Method.Method.DeclaringType?.FullName}.{Method.Method}";

    /// <summary>The transient that the coroutine waits for. Setting it starts the wait. Not used at present.</summary>
    public Transient? WaitingOn
    {
        get => _waitingOn;
        set => ResumeAfter(value);
    }

    /// <summary>Pauses until the transient has ended; if it already has, there is no wait.</summary>
    public void ResumeAfter(Transient? transient)
    {
        if (transient == null || _waitingOn != null)
            throw new ArgumentException("Invalid state to resume after");
        if (transient.IsDeleted)
            return;
        SuspendSelf();
        transient.Deleted += _doResume ??= DoResume;
        transient.Canceled += _cancelWithIt ??= CancelWithIt;
        _waitingOn = transient;
    }

    /// <param name="duration">In milliseconds.</param>
    public void ResumeAfter(int duration) => ResumeAfter(NewTimer(duration));

    public void ResumeSelf()
    {
        if (Running)
            return;
        Resumed?.Invoke(this);
        State = EServiceState.Running;
        _lastAction = "Resumed";
    }

    public void SuspendSelf()
    {
        if (!Running)
            return;
        Suspended?.Invoke(this);
        State = EServiceState.Suspended;
    }

    /// <summary>Restarts the routine at the next step. Not used at present.</summary>
    /// <remarks>A wait in progress goes on, and until its end the routine can't begin another.</remarks>
    public void Restart()
    {
        _needsRestart = true;
        State = EServiceState.Running;
    }

    public override string ToString()
    {
        var name = Name != "" ? Name : MethodName ?? "unknown coroutine";
        return $"{name} Running: {Running}, Last Action: {_lastAction}";
    }

    protected override void Step()
    {
        if (_needsRestart)
        {
            _lastAction = "(RE)Started";
            Current = Method!();
            _needsRestart = false;
        }

        // Keep a reference, because a routine that ends its own coroutine clears the property.
        var routine = Current!;
        if (!routine.MoveNext())
        {
            _lastAction = "Finished";
            Delete();
        }
        else if (!IsDeleted)
        {
            WaitFor(routine.Current);
        }
    }

    protected override void StopService() => Current = null;

    private protected override void Ending()
    {
        base.Ending();
        Current = null;
        if (_waitingOn == null)
            return;
        // Unsubscribe, because a long-lived transient would keep this coroutine alive.
        _waitingOn.Deleted -= _doResume;
        _waitingOn.Canceled -= _cancelWithIt;
        _waitingOn = null;
    }

    private protected override string MakeName() => $"{_ownerType?.Name}_{Method?.Method.Name}";

    private void WaitFor(object? yielded)
    {
        switch (yielded)
        {
            case Barrier barrier:
                barrier.YieldedOn();
                ResumeAfter(barrier);
                break;
            case Transient transient:
                ResumeAfter(transient);
                break;
            case int milliseconds:
                WaitMilliseconds(milliseconds);
                break;
            case long milliseconds:
                WaitMilliseconds(checked((int)milliseconds));
                break;
            case float seconds:
                if (seconds > 0)
                    ResumeAfter(Milliseconds(seconds));
                break;
            case IEnumerable:
                throw new InvalidOperationException(
                    $"yield return called with an IEnumerable. Did you mean to use an IEnumerator? From: {Current} on {this}");
            case Func<IEnumerator> routine:
                ResumeAfter(NewCoroutine(routine));
                break;
            case IEnumerator routine:
                WaitForRoutine(routine);
                break;
            case null:
                _lastAction = "Stepped";
                break;
            default:
                throw new InvalidOperationException(
                    $"yield return called with an invalid value: {yielded} of type {yielded.GetType().Name}, from: {Current} on {this}");
        }
    }

    // A separate method, because a closure in WaitFor would be allocated at every step of every routine.
    private void WaitForRoutine(IEnumerator routine) => ResumeAfter(NewCoroutine(() => routine));

    private void WaitMilliseconds(int milliseconds)
    {
        if (milliseconds >= 1)
            ResumeAfter(milliseconds);
    }

    private void DoResume(Transient transient)
    {
        // Unsubscribe, because a reference to the ended transient would keep this coroutine and its routine's assets alive.
        transient.Canceled -= _cancelWithIt;
        _waitingOn = null;
        if (!IsDeleted)
            ResumeSelf();
    }

    // Another handler of the same cancellation may already have ended the wait.
    private void CancelWithIt(Transient transient)
    {
        if (_waitingOn == transient)
            Cancel();
    }
}
