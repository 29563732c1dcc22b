/*
 * Checks extension methods for sequences, lists, numbers and strings, each test on its own and
 * with no shared state. The cases concentrate on edges: ties, empty input, counts out of range and
 * text without the wanted part.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class ExtensionsTests : FlowTestBase
{
    [Fact]
    public void MaxByMinByAndToDictionarySafeKeepTheFirstOfEqualElements()
    {
        (string Name, float Key)[] items = [("a", 1), ("b", 3), ("c", 3), ("d", 1), ("e", float.NaN)];
        // "b" and "c" tie at 3, "a" and "d" at 1, and the first of each pair wins. Comparisons
        // with NaN are false, so "e" may be neither the largest nor the smallest.
        Assert.Equal("b", items.MaxBy(static item => item.Key).Name);
        Assert.Equal("a", items.MinBy(static item => item.Key).Name);
        Assert.Null(Array.Empty<string>().MaxBy(static _ => 1f));
        // Two items have the key 1; a plain ToDictionary would throw on the second.
        Assert.Equal("a", items.ToDictionarySafe(static item => item.Key, static item => item.Name)[1]);
    }

    [Fact]
    public void DifferentCombinationsKeepTheOrderOfTheElements()
    {
        // "BA" is missing because the same letters in another order are not a new combination.
        Assert.Equal(["AB", "AC", "BC"], "ABC".DifferentCombinations(2).Select(static c => string.Concat(c)));
        Assert.Equal(["ABC"], "ABC".DifferentCombinations(3).Select(static c => string.Concat(c)));
        // A count above the length or below zero gives no combinations instead of an exception.
        Assert.Empty("ABC".DifferentCombinations(4));
        Assert.Empty("ABC".DifferentCombinations(-1));
    }

    [Fact]
    public void RemoveLastRemovesTheLastMatchingElement()
    {
        List<string> list = ["a", "b", "a", "c"];
        // Takes away the third element, not the first. "x" is not found and changes nothing, and
        // the call without an argument then drops "c".
        list.RemoveLast("a");
        list.RemoveLast("x");
        list.RemoveLast();
        Assert.Equal(["a", "b"], list);
        Assert.Equal("list has no items to remove", Assert.Throws<InvalidOperationException>(() => new List<int>().RemoveLast()).Message);
    }

    /// <summary>
    /// Null is of no type, so it passes both filters.
    /// </summary>
    [Fact]
    public void NotOfTypeLeavesOutOnlyElementsOfThatType() =>
        Assert.Equal([null, 'x'], new object?[] { 1, null, "a", 'x' }.NotOfType<int>().NotOfType<string>());

    /// <summary>
    /// The lowest int has no positive counterpart, so simply negating it would overflow; its row
    /// covers that. The word "and" appears only between hundreds and a remainder, so the texts for
    /// 100 and 1000 stop before it, with a final space.
    /// </summary>
    [Theory]
    [InlineData(0, "zero")]
    [InlineData(-7, "minus seven")]
    [InlineData(21, "twenty-one")]
    [InlineData(80, "eighty")]
    [InlineData(100, "one hundred ")]
    [InlineData(101, "one hundred and one")]
    [InlineData(1000, "one thousand ")]
    [InlineData(1_234_567, "one million two hundred and thirty-four thousand five hundred and sixty-seven")]
    [InlineData(int.MinValue, "minus two thousand one hundred and forty-seven million four hundred and eighty-three thousand six hundred and forty-eight")]
    public void NumberToWordsWritesNumbersInEnglish(int number, string words) => Assert.Equal(words, number.NumberToWords());

    /// <summary>
    /// Words in "o" and "s" take "es", and a final "y" turns into "ies".
    /// </summary>
    [Theory]
    [InlineData("potato", "potatoes")]
    [InlineData("bus", "buses")]
    [InlineData("fly", "flies")]
    [InlineData("cat", "cats")]
    public void MakePluralDependsOnTheLastLetter(string word, string plural) => Assert.Equal(plural, word.MakePlural());

    [Theory]
    [InlineData("Here", "Here.")]
    [InlineData("Here.", "Here.")]
    [InlineData("Where?", "Where?")]
    [InlineData("Stop!", "Stop!")]
    public void EnsureEndsWithFullStopAddsOneUnlessTheSentenceHasEnded(string text, string ended) => Assert.Equal(ended, text.EnsureEndsWithFullStop());

    /// <summary>
    /// "&lt;c" has no closing mark and yields nothing.
    /// </summary>
    [Fact]
    public void FindTextBetweenIncludesTheStartAndSkipsUnfinishedParts() => Assert.Equal(["<a", "<b"], "x<a>y<b>z<c".FindTextBetween("<", ">"));

    /// <summary>
    /// The search goes on one character after the last hit, so "aa" is found in "aaaa" at 0, 1 and
    /// 2; there is no fourth hit, hence -1.
    /// </summary>
    [Fact]
    public void IndexOfNthCountsOverlappingOccurrences() =>
        Assert.Equal([0, 1, 2, -1], Enumerable.Range(1, 4).Select(static nth => "aaaa".IndexOfNth("aa", 0, nth)));

    /// <summary>
    /// The parent is what stands up to the last slash, so a path that ends in a slash is its own
    /// parent. One up removes a further folder and may leave "".
    /// </summary>
    [Theory]
    [InlineData("a/b/c.png", "a/b/", "a/")]
    [InlineData("a/b/", "a/b/", "a/")]
    [InlineData("a/b", "a/", "")]
    public void ParentFolderOfAPathIsFound(string path, string parent, string oneUp)
    {
        Assert.Equal(parent, path.GetParentDir());
        Assert.Equal(oneUp, path.GetOneUpDir());
    }

    /// <summary>
    /// "a/b" still has a folder to leave and gives "", but "file" has none.
    /// </summary>
    [Fact]
    public void GetOneUpDirRefusesAPathWithoutAFolder() => Assert.Throws<ArgumentException>(static () => "file".GetOneUpDir());
}
