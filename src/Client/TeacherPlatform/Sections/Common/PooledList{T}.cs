using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>The cards or rows that a page shows, which go back to a pool when the page is filled anew.</summary>
public sealed class PooledList<T>(Scope scope, int initialSize) where T : Physical, IPoolable
{
    private readonly PhysicalPool<T> _pool = new(scope, scope.FindMaster<T>()!, initialSize);
    private readonly List<T> _shown = [];

    public IReadOnlyList<T> Shown => _shown;

    /// <summary>Puts one more behind all that a list or a grid holds.</summary>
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
