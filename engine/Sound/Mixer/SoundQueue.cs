/*
 * Passes structs between two threads through a ring buffer. Only TryAdd moves the tail and only
 * TryTake moves the head, each after it has finished with the slot.
 */
using System.Numerics;
using System.Threading;

namespace GameEngine;

/// <summary>A single-producer, single-consumer queue that neither locks nor allocates.</summary>
internal sealed class SoundQueue<T>(int capacity) where T : struct
{
    /// <summary>
    /// The power-of-two length lets a mask wrap the ever-growing indices, even past integer
    /// overflow: capacity 5 gives 8 slots, and index 9 uses slot 1.
    /// </summary>
    private readonly T[] _items = new T[BitOperations.RoundUpToPowerOf2((uint)capacity)];
    private int _head;
    private int _tail;

    public int Free => _items.Length - (_tail - Volatile.Read(ref _head));

    public bool TryAdd(in T item)
    {
        if (Free == 0)
            return false;
        _items[_tail & (_items.Length - 1)] = item;
        Volatile.Write(ref _tail, _tail + 1);
        return true;
    }

    public bool TryTake(out T item)
    {
        if (_head == Volatile.Read(ref _tail))
        {
            item = default;
            return false;
        }

        ref var slot = ref _items[_head & (_items.Length - 1)];
        item = slot;
        // Clearing the slot drops any references that the item held.
        slot = default;
        Volatile.Write(ref _head, _head + 1);
        return true;
    }
}
