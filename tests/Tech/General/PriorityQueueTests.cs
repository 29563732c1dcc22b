/*
 * Checks that the queue hands out the lowest priority first, also after removals and cloning. The
 * tests fill a queue, change it, and drain it through Empty to compare the order.
 */
using System;
using System.Collections.Generic;
using Tests.Support;
using Xunit;
using IntQueue = Tech.General.PriorityQueue<int, int>;

namespace Tests.General;

public sealed class PriorityQueueTests : FlowTestBase
{
    [Fact]
    public void PriorityQueueStaysSortedAfterRemovals()
    {
        var queue = new IntQueue();
        int[] priorities = [2, 12, 0, 4, 6, 19, 13, 13];
        foreach (var priority in priorities)
            queue.Enqueue(priority, priority * 10);
        // Remove looks for a value, not a priority; here both are 0 for the entry at the top.
        queue.Remove(0);
        Assert.Equal([20, 40, 60, 120, 130, 130, 190], Empty(queue));
    }

    [Fact]
    public void PriorityQueueCloneKeepsItsEntriesWhenTheOriginalIsEmptied()
    {
        var queue = new IntQueue();
        queue.Enqueue(2, 20);
        var clone = queue.Clone();
        // Draining the original comes first, so a clone that shared its storage would then be
        // empty.
        Assert.Equal([20], Empty(queue));
        Assert.Equal([20], Empty(clone));
    }

    [Fact]
    public void EmptyPriorityQueueRefusesToPeek()
    {
        var queue = new IntQueue();
        Assert.Equal("Priority Queue is empty", Assert.Throws<InvalidOperationException>(() => { queue.Peek(); }).Message);
    }

    /// <summary>After the removal, the entry 10 lies above 2 and 3 in the heap, and has to sink.</summary>
    [Fact]
    public void PriorityQueueRemovesAllEntriesWithAValue()
    {
        var queue = new IntQueue();
        // Priorities 1 and 11 share the value 7, so one call has to remove two entries.
        foreach (var priority in new[] { 0, 10, 1, 11, 12, 2, 3 })
            queue.Enqueue(priority, priority is 1 or 11 ? 7 : priority);
        queue.Remove(7);
        Assert.Equal([0, 2, 3, 10, 12], Empty(queue));
    }

    /// <summary>
    /// Runs as the assertion enumerates it, and leaves the queue empty.
    /// </summary>
    private static IEnumerable<int> Empty(IntQueue queue)
    {
        while (!queue.IsEmpty)
            yield return queue.DequeueValue();
    }
}
