using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.CompilerServices;
using GameEngine;

namespace Tests.Support;

/// <summary>Base of engine tests: runs a host, by default without a window or content, and fails on any unexpected log message.</summary>
public abstract class EngineTest : IDisposable
{
    private readonly List<string> _log = [];

    protected EngineTest(EngineOptions? options = null)
    {
        EngineLog.Message += Keep;
        Host = TestHost.Start(options ?? new EngineOptions { HeadlessDevice = new RecordingDevice() });
    }

    protected EngineHost Host { get; private set; }

    public virtual void Dispose()
    {
        Host.Dispose();
        EngineLog.Message -= Keep;
        ProgramStatics.Restore();
        Assert.Empty(_log);
    }

    /// <summary>Replaces the host, as if the program was started again.</summary>
    protected void Restart(EngineOptions options)
    {
        Host.Dispose();
        Host = TestHost.Start(options);
    }

    /// <summary>Runs frames of a fixed length.</summary>
    protected void Step(int frames = 1, float seconds = 1 / 60f)
    {
        for (var i = 0; i < frames; i++)
            Host.Step(seconds);
    }

    /// <summary>Runs frames with short pauses until something has happened that depends on other threads or programs.</summary>
    protected void UntilInRealTime(Func<bool> condition, float frameSeconds = 1 / 60f, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        RealTimeWait.Until(condition, () => Host.Step(frameSeconds), what);

    /// <summary>Returns and clears the logged messages, so that expected ones do not fail the test.</summary>
    protected IReadOnlyList<string> TakeLog()
    {
        var log = _log.ToArray();
        _log.Clear();
        return log;
    }

    protected static void AssertNear(Vector3 expected, Vector3 actual, float within = 0.002f) =>
        Assert.True(Vector3.Distance(expected, actual) <= within, $"expected {expected}, got {actual}");

    private void Keep(string text, string stack, LogKind kind) => _log.Add(text);
}
