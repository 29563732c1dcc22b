using System.Collections.Generic;

namespace GameEngine;

/// <summary>Raises events for the signals of a timeline.</summary>
public sealed class SignalReactions : Component
{
    private readonly List<SignalReaction> _entries = [];

    /// <summary>The names of the signals. Setting this removes all event handlers.</summary>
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

    /// <summary>Returns the first reaction to a signal, or null.</summary>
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
            if (entry.Signal == signal)
                entry.Raise(this);
        }
    }
}
