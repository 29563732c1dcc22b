/*
 * Checks a PhysicalPool of Item objects made from one master. The constructor creates the master,
 * and CreatePool runs the frames in which it loads; a pool refuses it before that. Get and Release
 * then move items out and in, and call Item's IPoolable methods, which set IsOut.
 */
using System;
using Tech.Engine;
using Tech.Engine.Utility;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class PhysicalPoolTests : HostTestBase
{
    private readonly EmptyScope _scope;
    private readonly Item _master;

    public PhysicalPoolTests()
    {
        _scope = new EmptyScope();
        _master = new Item(_scope);
    }

    [Fact]
    public void PhysicalPoolRefusesAMasterThatIsNotLoaded() => Assert.Throws<TypeUnloadedException>(() => new PhysicalPool<Item>(_scope, _master, 1));

    [Fact]
    public void PhysicalPoolReusesTheItemReturnedLast()
    {
        var pool = CreatePool(3);
        var first = pool.Get();
        var second = pool.Get();
        Assert.True(first.IsOut);
        Assert.True(first.IsActive);

        pool.Release(first);
        // The second item comes back last and is handed out first, as from a stack.
        pool.Release(second);
        Assert.False(first.IsOut);
        Assert.False(first.IsActive);
        Assert.Same(second, pool.Get());
        Assert.Same(first, pool.Get());
    }

    [Fact]
    public void PhysicalPoolRefusesAnItemReturnedTwice()
    {
        var pool = CreatePool(1);
        var item = pool.Get();
        pool.Release(item);
        pool.Release(item);
        Assert.Contains("already released", Assert.Single(TakeErrors()));
        // Had the second release stored the item again, both calls would return it.
        Assert.Same(item, pool.Get());
        Assert.NotSame(item, pool.Get());
    }

    [Fact]
    public void PhysicalPoolGrowsWhenItIsEmpty()
    {
        var pool = CreatePool(1);
        Assert.Equal((1, 1, 0), (pool.CountAll, pool.CountInactive, pool.CountActive));
        Assert.NotSame(pool.Get(), pool.Get());
        Assert.Equal((2, 0, 2), (pool.CountAll, pool.CountInactive, pool.CountActive));
    }

    [Fact]
    public void PhysicalPoolAddsNoDependantsToItsScopeWhenItemsAreReused()
    {
        var pool = CreatePool(1);
        // One round trip comes before the count, so that only the reuse is measured.
        pool.Release(pool.Get());
        var dependants = _scope.GetDependants().Count;
        pool.Release(pool.Get());
        Assert.Equal(dependants, _scope.GetDependants().Count);
    }

    private PhysicalPool<Item> CreatePool(int size)
    {
        Frames(4);
        return new PhysicalPool<Item>(_scope, _master, size);
    }

    private sealed class Item(Scope scope) : Physical(scope), IPoolable
    {
        public bool IsOut { get; private set; }

        public override object? PrefabKey => null;

        /// <summary>
        /// Being released from the pool means being handed out, so this goes with Get, while
        /// pool.Release leads to ReturnedToPool.
        /// </summary>
        public void ReleasedFromPool() => IsOut = true;

        public void ReturnedToPool() => IsOut = false;
    }
}
