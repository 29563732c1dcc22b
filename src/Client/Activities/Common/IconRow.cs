using System;
using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Common;

/// <summary>A row of equal icons on the screen, one for each point that the child has won.</summary>
public sealed class IconRow
{
    private readonly SceneObject _master;
    private readonly List<SceneObject> _icons = [];

    /// <param name="master">The template's icon. It is hidden, and its copies appear beside it.</param>
    public IconRow(SceneObject master)
    {
        _master = master;
        master.Active = false;
    }

    /// <summary>The icons, the oldest first.</summary>
    public IReadOnlyList<SceneObject> Icons => _icons;

    public int Count
    {
        get => _icons.Count;
        set
        {
            while (_icons.Count < value)
                Add();
            while (_icons.Count > Math.Max(value, 0))
                RemoveNewest();
        }
    }

    private void Add()
    {
        var icon = _master.Clone();
        icon.Active = true;
        _icons.Add(icon);
    }

    private void RemoveNewest()
    {
        _icons[^1].Destroy();
        _icons.RemoveAt(_icons.Count - 1);
    }
}
