using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The components that override one hook, sorted by creation. Any that are added during a call wait for the next one.</summary>
internal sealed class ScriptList(Action<ScriptComponent> hook)
{
    private readonly List<ScriptComponent> _scripts = [];
    private bool _unsorted;

    public int Count => _scripts.Count;

    public void Add(ScriptComponent script)
    {
        // A component that wakes late is still ordered by its creation.
        _unsorted |= _scripts.Count > 0 && _scripts[^1].Id > script.Id;
        _scripts.Add(script);
    }

    public void CallAll()
    {
        if (_unsorted)
        {
            _scripts.Sort(static (a, b) => a.Id.CompareTo(b.Id));
            _unsorted = false;
        }

        var count = _scripts.Count;
        var destroyed = 0;
        for (var i = 0; i < count; i++)
        {
            var script = _scripts[i];
            if (script.IsDestroyed)
                destroyed++;
            else if (script.IsLive && script.HasBegun)
                ScriptRunner.Call(script, hook);
        }

        if (destroyed > 0)
            _scripts.RemoveAll(static script => script.IsDestroyed);
    }
}
