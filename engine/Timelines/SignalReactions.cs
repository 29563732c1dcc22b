using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Forwards a timeline's signals to their listeners.</summary>
public sealed class SignalReactions : Component
{
    private readonly List<SignalReaction> _entries = [];

    public IReadOnlyList<SignalReaction> Entries => _entries;

    /// <summary>The signals that are forwarded, in order. Setting this removes all listeners.</summary>
    public IReadOnlyList<string> Signals
    {
        get => _entries.ConvertAll(static entry => entry.Signal);
        set
        {
            _entries.Clear();
            foreach (var signal in value)
                Add(signal);
        }
    }

    /// <summary>The first reaction to that signal, or null.</summary>
    public SignalReaction? this[string signal] => _entries.Find(entry => entry.Signal == signal);

    public SignalReaction Add(string signal)
    {
        var entry = new SignalReaction(signal);
        _entries.Add(entry);
        return entry;
    }

    internal void Receive(string signal)
    {
        foreach (var entry in _entries.ToArray())
        {
            if (entry.Signal != signal)
                continue;
            try
            {
                entry.Raise();
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, this);
            }
        }
    }
}
