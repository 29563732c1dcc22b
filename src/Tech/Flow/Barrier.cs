using System;
using System.Collections;
using System.Collections.Generic;

namespace Tech.Flow;

/// <summary>A transient that ends with the last of a set of transients, called its blocks.</summary>
public sealed class Barrier : Transient
{
    private readonly List<Transient> _blocks = [];
    private readonly bool _onlyDeleteOnceYieldedOn;
    private bool _hasBeenYieldedOn;

    /// <param name="onlyDeleteOnceYieldedOn">Whether the barrier outlives its last block until a coroutine waits on it.</param>
    public Barrier(bool onlyDeleteOnceYieldedOn = false) : this("barrier") =>
        _onlyDeleteOnceYieldedOn = onlyDeleteOnceYieldedOn;

    public Barrier(string name) : base(name)
    {
    }

    /// <summary>Creates a barrier from transients, routines and routine functions. With no live block, it ends when it is yielded.</summary>
    /// <remarks>The barrier starts the routines. A routine ends with the barrier; a routine function runs in a coroutine that outlives it.</remarks>
    public Barrier(params object?[] blocks) : this("barrier")
    {
        foreach (var block in blocks)
            AddBlock(block);
    }

    /// <summary>The blocks that have not ended yet.</summary>
    public IReadOnlyList<Transient> Blocks => _blocks;

    public bool IsBlocked => Any();

    /// <summary>Not used at present.</summary>
    public static Barrier DeletedBarrier()
    {
        var barrier = new Barrier();
        barrier.Delete();
        return barrier;
    }

    /// <returns>False if the block has already ended or already been added.</returns>
    public bool Add(Transient block)
    {
        if (IsDeleted)
            throw new InvalidOperationException("Can't add blocks to a deleted barrier");
        if (block == null)
            throw new ArgumentException("Adding invalid block");
        if (block.IsDeleted)
            return false;
        if (block is Barrier { IsBlocked: false })
            throw new ArgumentException("Can't use an empty barrier as a block because the barrier may never delete");
        if (_blocks.Contains(block))
            return false;
        _blocks.Add(block);
        block.Deleted += Remove;
        block.Canceled += CheckCancel;
        return true;
    }

    /// <summary>Starts a coroutine of its own, which does not end with the barrier, and waits for it.</summary>
    public void Add(Func<IEnumerator> routine) => Add(new Coroutine(routine));

    /// <summary>Not used at present.</summary>
    public void AddRange<T>(IEnumerable<T> blocks) where T : Transient
    {
        foreach (var block in blocks)
            Add(block);
    }

    public void Remove(Transient block)
    {
        _blocks.Remove(block);
        if (!_onlyDeleteOnceYieldedOn || _hasBeenYieldedOn)
            DeleteIfEmpty();
    }

    public void DeleteIfEmpty()
    {
        if (NotAny())
            Delete();
    }

    /// <summary>Tells the barrier that a coroutine is about to wait on it.</summary>
    public void YieldedOn()
    {
        _hasBeenYieldedOn = true;
        DeleteIfEmpty();
    }

    /// <summary>Cancels the barrier if all its remaining blocks are cancelled, because cancelled blocks never end.</summary>
    public void CheckCancel(Transient block)
    {
        if (_blocks.TrueForAll(static other => other.IsCanceled))
            Cancel();
    }

    public bool Any() => _blocks.Count > 0;

    public bool NotAny() => !Any();

    public override string ToString() => $"{base.ToString()} no. of blocks: {_blocks.Count}";

    private protected override void Ending()
    {
        // Unsubscribe, because a long-lived block would keep the barrier alive.
        foreach (var block in _blocks)
        {
            block.Deleted -= Remove;
            block.Canceled -= CheckCancel;
        }

        _blocks.Clear();
    }

    private void AddBlock(object? block)
    {
        switch (block)
        {
            case null:
                break;
            case Transient transient:
                Add(transient);
                break;
            case Func<IEnumerator> routine:
                Add(routine);
                break;
            case IEnumerator routine:
                Add(NewCoroutine(() => routine));
                break;
            default:
                throw new ArgumentException(
                    "You can only use Transients and IEnumerator methods, not " + block.GetType().Name);
        }
    }
}
