using System;
using System.Collections.Generic;

namespace Tech.Flow;

/// <summary>Runs functions in order, waiting for the transient that each returns before running the next. Not used at present.</summary>
public sealed class Sequencer : Service
{
    private readonly Queue<Func<Transient?>> _steps = [];
    private Transient? _currentStep;
    private bool _isRunning;

    /// <summary>Creates a sequence that waits for <see cref="Start"/>.</summary>
    public Sequencer()
    {
    }

    /// <summary>Creates and starts a sequence. The first function runs inside this call.</summary>
    public Sequencer(params Func<Transient?>[] steps)
    {
        foreach (var step in steps)
            _steps.Enqueue(step);
        Start();
        Step();
    }

    public void Add(Func<Transient?> step)
    {
        if (IsDeleted)
            throw new Exception($"Tried adding to the sequence after it had completed it's job: {step}");
        _steps.Enqueue(step);
    }

    public void Start() => _isRunning = true;

    protected override void Step()
    {
        if (!_isRunning)
            return;
        base.Step();
        if (IsNotNullAndNotDeleted(_currentStep))
            return;
        if (_steps.TryDequeue(out var next))
            _currentStep = next();
        else
            Delete();
    }
}
