/*
 * Keeps entries in a binary heap laid out in one list: the children of index i sit at 2i+1 and
 * 2i+2, and no parent may compare greater than its child, so the smallest entry is at index 0.
 * Enqueue appends and sifts up, while Dequeue refills the root and sifts down. Remove can disturb
 * the order anywhere, so it re-establishes the whole heap.
 */
using System;
using System.Collections.Generic;

namespace Tech.General;

/// <summary>A priority queue that returns the smallest priority first, with ties in no fixed order. Not used at present.</summary>
public sealed class PriorityQueue<TPriority, TValue>
{
    private readonly List<(TPriority Priority, TValue Value)> _baseHeap = [];
    private readonly IComparer<TPriority> _comparer;

    public PriorityQueue() : this(Comparer<TPriority>.Default)
    {
    }

    public PriorityQueue(IComparer<TPriority> comparer) =>
        _comparer = comparer ?? throw new ArgumentNullException(nameof(comparer));

    public bool IsEmpty => _baseHeap.Count == 0;

    public void Enqueue(TPriority priority, TValue value)
    {
        _baseHeap.Add((priority, value));
        SiftUp(_baseHeap.Count - 1);
    }

    public (TPriority Priority, TValue Value) Dequeue()
    {
        // Throws on an empty queue before anything is changed.
        var first = Peek();
        var last = _baseHeap.Count - 1;
        // Filling the root from the end leaves the other entries at their indices, so only the
        // root can be out of order.
        _baseHeap[0] = _baseHeap[last];
        _baseHeap.RemoveAt(last);
        SiftDown(0);
        return first;
    }

    public TValue DequeueValue() => Dequeue().Value;

    public (TPriority Priority, TValue Value) Peek() =>
        IsEmpty ? throw new InvalidOperationException("Priority Queue is empty") : _baseHeap[0];

    public TValue PeekValue() => Peek().Value;

    /// <summary>Whether the queue contains a value. Objects are compared by reference, value types by equality.</summary>
    public bool Contains(TValue value) => _baseHeap.Exists(entry => IsSame(entry.Value, value));

    /// <summary>Removes every entry that holds the value.</summary>
    public void Remove(TValue value)
    {
        _baseHeap.RemoveAll(entry => IsSame(entry.Value, value));
        // Starts at the last entry with a child (index 1 of 5 entries) and works upwards, because
        // SiftDown needs both subtrees to be in order already.
        for (var parent = _baseHeap.Count / 2 - 1; parent >= 0; parent--)
            SiftDown(parent);
    }

    public PriorityQueue<TPriority, TValue> Clone()
    {
        var clone = new PriorityQueue<TPriority, TValue>(_comparer);
        foreach (var (priority, value) in _baseHeap)
            clone.Enqueue(priority, value);
        return clone;
    }

    /// <summary>
    /// Two separate strings with the same text do not match. Value types need equality, since
    /// boxing would give each a different reference.
    /// </summary>
    private static bool IsSame(TValue a, TValue b) =>
        typeof(TValue).IsValueType ? EqualityComparer<TValue>.Default.Equals(a, b) : ReferenceEquals(a, b);

    private void SiftUp(int index)
    {
        while (index > 0)
        {
            var parent = (index - 1) / 2;
            if (!IsGreater(parent, index))
                return;
            Swap(parent, index);
            index = parent;
        }
    }

    private void SiftDown(int index)
    {
        while (true)
        {
            var smallest = index;
            // Swapping with the larger child would place it above its smaller sibling.
            for (var child = 2 * index + 1; child <= 2 * index + 2 && child < _baseHeap.Count; child++)
            {
                if (IsGreater(smallest, child))
                    smallest = child;
            }

            if (smallest == index)
                return;
            Swap(smallest, index);
            index = smallest;
        }
    }

    private bool IsGreater(int a, int b) => _comparer.Compare(_baseHeap[a].Priority, _baseHeap[b].Priority) > 0;

    private void Swap(int a, int b) => (_baseHeap[a], _baseHeap[b]) = (_baseHeap[b], _baseHeap[a]);
}
