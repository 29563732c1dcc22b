using System;
using System.Collections.Generic;
using GameEngine;
using Tech.General;

namespace Tests.Support;

/// <summary>Base of tests of the engine: runs a host without window and content, and fails when something is logged unexpectedly.</summary>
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
        StaticState.ResetAll();
        Assert.Empty(_log);
        GC.SuppressFinalize(this);
    }

    /// <summary>The messages since the last call: those that a test expects.</summary>
    protected IReadOnlyList<string> TakeLog()
    {
        var log = _log.ToArray();
        _log.Clear();
        return log;
    }

    private void Keep(string text, string stack, LogKind kind) => _log.Add(text);
}
