using System;
using System.Collections;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Tests.Support;

/// <summary>Base of program tests, which fails on any unexpected error.</summary>
/// <remarks>Errors and exceptions count, both in the program's log and in the engine's. The program's static fields are restored after each test.</remarks>
public abstract class FlowTestBase : IDisposable
{
    private readonly ConcurrentQueue<string> _errors = [];
    private readonly ConcurrentDictionary<string, bool> _programErrors = [];
    private readonly Stack<IDisposable> _resources = [];

    protected FlowTestBase()
    {
        CultureInfo.CurrentCulture = CultureInfo.CurrentUICulture = new CultureInfo("en-GB");
        Transient.DeltaTimeMS = 16.666666f;
        Log.OnAnyMessage += _errors.Enqueue;
        Log.OnErrorMessage += MarkAsProgramError;
        EngineLog.Message += KeepEngineError;
    }

    protected bool HasErrors => !_errors.IsEmpty;

    public virtual void Dispose()
    {
        Log.OnAnyMessage -= _errors.Enqueue;
        Log.OnErrorMessage -= MarkAsProgramError;
        EngineLog.Message -= KeepEngineError;
        foreach (var service in RunningServices.All)
            ServiceRegistry.Leave(service);
        ProgramStatics.Restore();
        DisposeResources();
        Assert.True(_errors.IsEmpty, string.Join('\n', _errors.Distinct().Take(5)));
    }

    /// <summary>Steps all services a number of times.</summary>
    protected static void Step(int passes = 1)
    {
        for (var i = 0; i < passes; i++)
            Transient.StepAll();
    }

    /// <summary>A routine that only waits until a transient has ended.</summary>
    protected static IEnumerator WaitFor(Transient transient)
    {
        yield return transient;
    }

    /// <summary>Keeps a resource, such as a server, until the program has ended. It is disposed of even if the test fails.</summary>
    protected internal T Own<T>(T resource) where T : IDisposable
    {
        _resources.Push(resource);
        return resource;
    }

    /// <summary>Returns and clears the logged errors, so that expected ones do not fail the test.</summary>
    protected IReadOnlyList<string> TakeErrors()
    {
        // Other threads may log errors meanwhile, which clearing the queue would lose.
        var errors = new List<string>();
        while (_errors.TryDequeue(out var error))
            errors.Add(error);
        return errors;
    }

    /// <summary>Clears the logged errors. Fails if there are none, or if one of them does not match a regular expression.</summary>
    protected void ClaimErrors(string pattern)
    {
        Assert.True(HasErrors, $"No error was logged that matches: {pattern}");
        AllowErrors(pattern);
    }

    /// <summary>Clears the logged errors, if there are any, and fails if one of them does not match a regular expression.</summary>
    protected void AllowErrors(string pattern) => Assert.All(TakeErrors(), error => Assert.Matches(pattern, error));

    protected void KeepError(string text) => _errors.Enqueue(text);

    private void DisposeResources()
    {
        while (_resources.TryPop(out var resource))
        {
            try
            {
                resource.Dispose();
            }
            catch (Exception exception)
            {
                // The other resources must still be disposed of.
                KeepError($"{exception}");
            }
        }
    }

    private void MarkAsProgramError(string text) => _programErrors[text] = true;

    private void KeepEngineError(string text, string stack, LogKind kind)
    {
        if (kind == LogKind.Exception)
            _errors.Enqueue($"{text}\n{stack}");
        // The running program forwards its own errors to the engine's log; those are kept once, as its own.
        else if (kind == LogKind.Error && !_programErrors.ContainsKey(text))
            _errors.Enqueue(text);
    }
}
