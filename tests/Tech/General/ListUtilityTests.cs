/*
 * Checks the helpers that combine lists, repeat a list in place and produce index orders that
 * leave no element where it was.
 */
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class ListUtilityTests : FlowTestBase
{
    [Fact]
    public void GetCombinationsVariesTheLastListFastest()
    {
        List<List<int>> lists = [[1, 2], [3], [4, 5]];
        // Taking one element from each list gives 2 * 1 * 2 = 4 combinations.
        Assert.Equal(["134", "135", "234", "235"], ListUtility.GetCombinations(lists).Select(static c => string.Concat(c)));
    }

    /// <summary>
    /// Without a cap the list is doubled once. A cap of 7 cuts the third round after "a", and a cap
    /// below the length removes nothing.
    /// </summary>
    [Theory]
    [InlineData(7, "abcabca")]
    [InlineData(null, "abcabc")]
    [InlineData(2, "abc")]
    public void DuplicateRepeatsAListUpToACap(int? cap, string result)
    {
        var list = "abc".ToList();
        ListUtility.Duplicate(list, cap);
        Assert.Equal(result, string.Concat(list));
    }

    [Fact]
    public void DerangementIndicesMoveEveryElement()
    {
        for (var length = 0; length < 8; length++)
        {
            var indices = ListUtility.GenerateDerangementIndices(new string('x', length).ToList());
            // Sorted, the indices must be 0 to length - 1, so none is missing or repeated.
            Assert.Equal(Enumerable.Range(0, length), indices.Order());
            // A single element has nowhere to move, so length 1 is exempt.
            Assert.True(length == 1 || indices.Index().All(static entry => entry.Index != entry.Item));
        }
    }
}
