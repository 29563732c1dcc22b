/*
 * Checks that Rand repeats its results after a seed, respects limits and weights, and leaves out
 * excluded items. Seeding comes first where the result depends on chance.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class RandTests : FlowTestBase
{
    [Fact]
    public void RandRepeatsItsResultsAfterTheSameSeed()
    {
        var first = Draw();
        Assert.Equal(first, Draw());

        static string Draw()
        {
            Rand.Seed(3);
            List<int> list = [1, 2, 3, 4, 5, 6, 7, 8];
            Rand.RandomizeOrder(list);
            var weighted = list.RandomElementByWeight(static number => number);
            // The same seed gives the same text only if the calls are made in the same order.
            return $"{list.JoinString()} {weighted} {StringUtility.Scramble("scramble")} {Rand.RandomItem(list, 3).JoinString()}";
        }
    }

    [Fact]
    public void RandStaysWithinItsLimitsAndWeights()
    {
        Rand.Seed(1);
        var heavy = 0;
        for (var i = 0; i < 4000; i++)
        {
            Assert.True(Rand.NextBool(1));
            Assert.False(Rand.NextBool(0));
            // The upper limit is excluded, so 2 never appears.
            Assert.InRange(Rand.NextInt(-2, 2), -2, 1);
            // With weights 1 and 3, "b" is expected in 3000 of 4000 draws; the limits below leave
            // 200 to either side.
            heavy += "ab".RandomElementByWeight(static letter => letter == 'a' ? 1 : 3) == 'b' ? 1 : 0;
        }

        Assert.InRange(heavy, 2800, 3200);
    }

    /// <summary>
    /// Each exclusion cancels one equal item: [1, 1] without one 1 still offers a 1, and [1]
    /// without it offers nothing and throws.
    /// </summary>
    [Fact]
    public void RandomItemRemovesOneItemForEachExcludedOne()
    {
        Assert.Equal(1, Rand.RandomItem([1, 1], new List<int> { 1 }));
        Assert.Equal(2, Rand.RandomItem([1, 1, 2], new List<int> { 1, 1 }));
        Assert.Throws<Exception>(static () => Rand.RandomItem([1], new List<int> { 1 }));
    }

    /// <summary>
    /// Unlike the overload without a count, one exclusion removes both ones here.
    /// </summary>
    [Fact]
    public void RandomItemWithACountLeavesOutAllExcludedItems() => Assert.Equal([2], Rand.RandomItem([1, 2, 1], 5, [1]));

    /// <summary>
    /// The items come in random order, so they are sorted before comparing.
    /// </summary>
    [Fact]
    public void RandomItemReturnsAllItemsIfMoreAreRequested() => Assert.Equal([1, 1, 2], Rand.RandomItem([1, 2, 1], 5).Order());
}
