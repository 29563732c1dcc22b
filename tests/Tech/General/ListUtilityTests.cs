using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class ListUtilityTests : FlowTestBase
{
    [Fact]
    public void MaxByMinByAndToDictionarySafeKeepTheFirstOfEqualElements()
    {
        (string Name, float Key)[] items = [("a", 1), ("b", 3), ("c", 3), ("d", 1), ("e", float.NaN)];
        Assert.Equal("b", items.MaxBy(static item => item.Key).Name);
        Assert.Equal("a", items.MinBy(static item => item.Key).Name);
        Assert.Null(Array.Empty<string>().MaxBy(static _ => 1f));
        Assert.Equal("a", items.ToDictionarySafe(static item => item.Key, static item => item.Name)[1]);
    }

    [Fact]
    public void CombinationsKeepTheOrderOfTheElements()
    {
        Assert.Equal(["AB", "AC", "BC"], "ABC".DifferentCombinations(2).Select(static c => string.Concat(c)));
        Assert.Equal(["ABC"], "ABC".DifferentCombinations(3).Select(static c => string.Concat(c)));
        Assert.Empty("ABC".DifferentCombinations(4));
        Assert.Empty("ABC".DifferentCombinations(-1));
        List<List<int>> lists = [[1, 2], [3], [4, 5]];
        Assert.Equal(["134", "135", "234", "235"], ListUtility.GetCombinations(lists).Select(static c => string.Concat(c)));
    }

    [Fact]
    public void RemoveLastRemovesTheLastMatchingElement()
    {
        List<string> list = ["a", "b", "a", "c"];
        list.RemoveLast("a");
        list.RemoveLast("x");
        list.RemoveLast();
        Assert.Equal(["a", "b"], list);
        Assert.Equal("list has no items to remove", Assert.Throws<InvalidOperationException>(() => new List<int>().RemoveLast()).Message);
    }

    [Fact]
    public void NotOfTypeLeavesOutOnlyElementsOfThatType() =>
        Assert.Equal([null, 'x'], new object?[] { 1, null, "a", 'x' }.NotOfType<int>().NotOfType<string>());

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
            Assert.Equal(Enumerable.Range(0, length), indices.Order());
            Assert.True(length == 1 || indices.Index().All(static entry => entry.Index != entry.Item));
        }
    }
}
