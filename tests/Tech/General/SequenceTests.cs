/*
 * Checks the list, combination, chance and priority queue helpers, mostly for order, duplicates
 * and limits. Tests that rely on chance seed Rand first, and the queue test drains its queues
 * through a local iterator to compare the order.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Tests.Support;
using Xunit;
using IntQueue = Tech.General.PriorityQueue<int, int>;

namespace Tests.General;

public sealed class SequenceTests : FlowTestBase
{
    [Fact]
    public void TheFirstOfEqualsWins()
    {
        (string Name, float Key)[] items = [("a", 1), ("b", 3), ("c", 3), ("d", 1), ("e", float.NaN)];
        // "b" and "c" share the highest key, and the earlier one wins. NaN must not win either;
        // the default comparer ranks it below all numbers, so it would make "e" the minimum.
        Assert.Equal("b", items.MaxBy(static item => item.Key).Name);
        Assert.Equal("a", items.MinBy(static item => item.Key).Name);
        Assert.Null(Array.Empty<string>().MaxBy(static _ => 1f));
        // The key 1 occurs twice; the first item is kept, where ToDictionary would throw.
        Assert.Equal("a", items.ToDictionarySafe(static item => item.Key, static item => item.Name)[1]);
    }

    [Fact]
    public void CombinesInOrder()
    {
        Assert.Equal(["AB", "AC", "BC"], "ABC".DifferentCombinations(2).Select(static c => string.Concat(c)));
        Assert.Equal(["ABC"], "ABC".DifferentCombinations(3).Select(static c => string.Concat(c)));
        // More items than there are, or a negative count, give no combinations instead of an
        // error.
        Assert.Empty("ABC".DifferentCombinations(4));
        Assert.Empty("ABC".DifferentCombinations(-1));
        List<List<int>> lists = [[1, 2], [3], [4, 5]];
        // Takes one item from each list, the last list changing fastest: 2 * 1 * 2 = 4 results.
        Assert.Equal(["134", "135", "234", "235"], ListUtility.GetCombinations(lists).Select(static c => string.Concat(c)));
    }

    [Fact]
    public void RemovesFromTheEnd()
    {
        List<string> list = ["a", "b", "a", "c"];
        // Removes the second "a", leaving a, b, c. The unknown "x" changes nothing, and the call
        // without an argument drops "c".
        list.RemoveLast("a");
        list.RemoveLast("x");
        list.RemoveLast();
        Assert.Equal(["a", "b"], list);
        Assert.Equal("list has no items to remove", Assert.Throws<InvalidOperationException>(() => new List<int>().RemoveLast()).Message);
        // Null is of no type, so it passes both filters.
        Assert.Equal([null, 'x'], new object?[] { 1, null, "a", 'x' }.NotOfType<int>().NotOfType<string>());
    }

    /// <summary>
    /// A cap of 7 repeats the items up to that length, and no cap doubles them once. A cap below
    /// the current length does not shorten the list.
    /// </summary>
    [Theory]
    [InlineData(7, "abcabca")]
    [InlineData(null, "abcabc")]
    [InlineData(2, "abc")]
    public void Duplicates(int? cap, string result)
    {
        var list = "abc".ToList();
        ListUtility.Duplicate(list, cap);
        Assert.Equal(result, string.Concat(list));
    }

    [Fact]
    public void ADerangedListKeepsNothingInItsPlace()
    {
        for (var length = 0; length < 8; length++)
        {
            // The items are all the same, so the result can depend on the length alone.
            var indices = ListUtility.GenerateDerangementIndices(new string('x', length).ToList());
            Assert.Equal(Enumerable.Range(0, length), indices.Order());
            // A single item has nowhere else to go, so length 1 is exempt.
            Assert.True(length == 1 || indices.Index().All(static entry => entry.Index != entry.Item));
        }
    }

    [Fact]
    public void ChanceRepeatsAfterASeed()
    {
        var first = Draw();
        Assert.Equal(first, Draw());

        static string Draw()
        {
            // Seeding inside the function gives both draws the same start.
            Rand.Seed(3);
            List<int> list = [1, 2, 3, 4, 5, 6, 7, 8];
            Rand.RandomizeOrder(list);
            var weighted = list.RandomElementByWeight(static number => number);
            return $"{list.JoinString()} {weighted} {StringUtility.Scramble("scramble")} {Rand.RandomItem(list, 3).JoinString()}";
        }
    }

    [Fact]
    public void ChanceKeepsToItsLimits()
    {
        Rand.Seed(1);
        var heavy = 0;
        for (var i = 0; i < 4000; i++)
        {
            Assert.True(Rand.NextBool(1));
            Assert.False(Rand.NextBool(0));
            // The lower limit can be drawn, the upper one cannot.
            Assert.InRange(Rand.NextInt(-2, 2), -2, 1);
            heavy += "ab".RandomElementByWeight(static letter => letter == 'a' ? 1 : 3) == 'b' ? 1 : 0;
        }

        // "b" has three quarters of the weight, so about 3000 draws are expected.
        Assert.InRange(heavy, 2800, 3200);
        // Here each exclusion cancels one equal item; in the overload with a count below, a single
        // 1 removes both.
        Assert.Equal(2, Rand.RandomItem([1, 1, 2], new List<int> { 1, 1 }));
        Assert.Throws<Exception>(static () => Rand.RandomItem([1], new List<int> { 1 }));
        Assert.Equal([1, 1, 2], Rand.RandomItem([1, 2, 1], 5).Order());
        Assert.Equal([2], Rand.RandomItem([1, 2, 1], 5, [1]));
    }

    [Fact]
    public void APriorityQueueStaysSortedAfterRemovals()
    {
        var queue = new IntQueue();
        int[] priorities = [9, 1, 8, 2, 7, 3, 6, 4, 5, 0, 3];
        foreach (var priority in priorities)
            queue.Enqueue(priority, priority * 10);
        // Priority 3 was added twice, so two entries hold the value 30 and both go. The next call
        // removes the entry at the top.
        queue.Remove(30);
        queue.Remove(0);
        // Cloned after the removals and before the original is drained, so both must give the same
        // order.
        var clone = queue.Clone();
        Assert.Equal([10, 20, 40, 50, 60, 70, 80, 90], Empty(queue));
        Assert.Equal([10, 20, 40, 50, 60, 70, 80, 90], Empty(clone));
        Assert.Equal("Priority Queue is empty", Assert.Throws<InvalidOperationException>(() => { queue.Peek(); }).Message);

        // The entry that fills the first gap rises above the place at which it was put.
        foreach (var priority in new[] { 0, 10, 1, 11, 12, 2, 3 })
            queue.Enqueue(priority, priority is 11 or 3 ? 7 : priority);
        queue.Remove(7);
        Assert.Equal([0, 1, 2, 10, 12], Empty(queue));

        // Draining happens while the assertion reads the sequence, so each call leaves its queue
        // empty.
        static IEnumerable<int> Empty(IntQueue queue)
        {
            while (!queue.IsEmpty)
                yield return queue.DequeueValue();
        }
    }
}
