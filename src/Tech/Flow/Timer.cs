using System;

namespace Tech.Flow;

/// <summary>A service that counts frame time up to a duration, and then ends or starts again.</summary>
public class Timer : Service
{
    private readonly bool _onGoing;
    private long _durationMS;

    /// <param name="duration">In milliseconds.</param>
    /// <param name="onGoing">Whether the timer repeats. Overshoot is not carried over to the next interval.</param>
    /// <param name="name">The name, for logs.</param>
    public Timer(long duration, bool onGoing = false, string name = "timer") : base(Checked(duration, name))
    {
        _durationMS = duration;
        _onGoing = onGoing;
    }

    /// <summary>Raised each time the duration is reached; a timer that is not ongoing has ended by then.</summary>
    public event Action? Elapsed;

    /// <summary>Raised after each <see cref="Suspend"/>, whether or not it changed anything. Not used at present.</summary>
    public event Action? Suspended;

    /// <summary>Raised after each <see cref="Resume"/>, whether or not it changed anything. Not used at present.</summary>
    public event Action? Resumed;

    /// <summary>Whether the duration has ever been reached.</summary>
    public bool TimedOut { get; private set; }

    public float ElapsedMS { get; set; }

    public float ElapsedSeconds
    {
        get => ElapsedMS / 1000;
        set => ElapsedMS = value * 1000;
    }

    public float DurationSeconds => _durationMS / 1000f;

    /// <summary>The progress from 0 to 1. A timer without a duration is complete.</summary>
    public float PercentageComplete =>
        _durationMS == 0 ? 1 : Math.Clamp(ElapsedSeconds / DurationSeconds, 0, 1);

    public void Reset() => ElapsedMS = 0;

    public void ResetDuration(long timeMS)
    {
        _durationMS = timeMS;
        ElapsedMS = 0;
    }

    /// <summary>Extends the duration by a number of milliseconds. Not used at present.</summary>
    public void AddTime(long deltaTime) => _durationMS += deltaTime;

    public override void Suspend()
    {
        base.Suspend();
        Suspended?.Invoke();
    }

    public override void Resume()
    {
        base.Resume();
        Resumed?.Invoke();
    }

    public override string ToString() => $"Timer {Name}, - elapsed:{ElapsedMS} duration:{_durationMS}";

    protected override void Step()
    {
        base.Step();
        ElapsedMS += DeltaTimeMS;
        if (ElapsedMS < _durationMS)
            return;
        TimedOut = true;
        if (_onGoing)
        {
            ElapsedMS = 0;
        }
        else
        {
            ElapsedMS = _durationMS;
            Delete();
        }

        Elapsed?.Invoke();
    }

    // Validates before the base constructor runs, so that an invalid timer never joins the frame loop.
    private static string Checked(long duration, string name) => duration >= 0
        ? name
        : throw new ArgumentException("Cannot create a timer with duration of less than 0");
}
