using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>The cards or rows that a page shows. They are returned to a pool when the page is filled again.</summary>
public sealed class PooledList<T>(Scope scope, int initialSize) where T : Physical, IPoolable
{
    private readonly PhysicalPool<T> _pool = new(scope, scope.FindMaster<T>()!, initialSize);
    private readonly List<T> _shown = [];

    public IReadOnlyList<T> Shown => _shown;

    /// <summary>Adds an item from the pool at the end of a list or grid.</summary>
    public T AddTo(SceneObject list)
    {
        var item = _pool.Get();
        item.SetParentAndReset(list);
        item.Transform.MoveToLast();
        _shown.Add(item);
        return item;
    }

    public void Clear()
    {
        _shown.ForEach(_pool.Release);
        _shown.Clear();
    }
}
