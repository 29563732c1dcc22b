using System;
using System.Collections.Generic;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine.Utility;

/// <summary>A pool of clones of one master, which lets long lists open quickly.</summary>
public sealed class PhysicalPool<TPhysical> where TPhysical : Physical, IPoolable
{
    private readonly Stack<TPhysical> _stack = [];
    private readonly HashSet<TPhysical> _idle = [];
    private readonly HashSet<TPhysical> _attached = [];
    private readonly TPhysical _master;

    /// <param name="scope">The owner of all pooled objects.</param>
    /// <param name="master">A physical that is loaded but not instantiated.</param>
    /// <param name="initialSize">The number of clones to create immediately.</param>
    public PhysicalPool(Scope scope, TPhysical master, int initialSize)
    {
        if (master.State != PhysicalState.Loaded)
            throw new TypeUnloadedException("Load the master of the physical pool before providing it");
        Scope = scope;
        _master = master;
        var first = new TPhysical[initialSize];
        for (var i = 0; i < initialSize; i++)
            first[i] = Get();
        foreach (var element in first)
            Release(element);
    }

    /// <summary>The number of clones that the pool has created. Not used at present.</summary>
    public int CountAll { get; private set; }

    /// <summary>Not used at present.</summary>
    public int CountActive => CountAll - CountInactive;

    /// <summary>Not used at present.</summary>
    public int CountInactive => _stack.Count;

    public Transient Scope { get; }

    /// <summary>Returns the object that was released last, or a new one.</summary>
    public TPhysical Get()
    {
        if (_stack.TryPop(out var element))
        {
            _idle.Remove(element);
        }
        else
        {
            element = _master.Clone();
            CountAll++;
        }

        if (!element.IsActive)
            element.SetActive(true);
        element.ReleasedFromPool();
        return element;
    }

    public void Release(TPhysical element)
    {
        if (!_idle.Add(element))
        {
            Log.Error("Internal error. Trying to release object that is already released to pool.");
            return;
        }

        element.SetActive(false);
        element.ReturnedToPool();
        // Each further call would add the element to the scope's dependants again.
        if (_attached.Add(element))
            element.DependsOn(Scope);
        _stack.Push(element);
    }
}
