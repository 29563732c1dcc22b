using System;
using System.Collections.Generic;
using GameEngine;

namespace Tests.Support;

/// <summary>Base of engine tests: runs a headless host without content, and fails on any unexpected log message.</summary>
public abstract class EngineTest : IDisposable
{
    private readonly List<string> _log = [];

    protected EngineTest()
    {
        EngineLog.Message += Keep;
        Host = new EngineHost(new EngineOptions());
    }

    protected EngineHost Host { get; }

    public virtual void Dispose()
    {
        Host.Dispose();
        EngineLog.Message -= Keep;
        ProgramStatics.Restore();
        Assert.Empty(_log);
    }

    /// <summary>Returns and clears the logged messages, so that expected ones do not fail the test.</summary>
    protected IReadOnlyList<string> TakeLog()
    {
        var log = _log.ToArray();
        _log.Clear();
        return log;
    }

    private void Keep(string text, string stack, LogKind kind) => _log.Add(text);
}
