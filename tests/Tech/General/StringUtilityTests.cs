/*
 * Pins the exact results of the StringUtility helpers, one helper or edge case per test. The
 * expected texts include the odd corners, such as blanks that are kept, replacements inside words
 * and a search that fails only when its result is read.
 */
using System;
using System.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class StringUtilityTests : FlowTestBase
{
    [Fact]
    public void ScrambleMovesEveryCharacter()
    {
        // The seed makes the 50 shuffles repeatable, so a failure can be reproduced.
        Rand.Seed(5);
        for (var i = 0; i < 50; i++)
        {
            var scrambled = StringUtility.Scramble("abcdef");
            Assert.DoesNotContain(true, scrambled.Zip("abcdef", static (a, b) => a == b));
            Assert.Equal("abcdef", string.Concat(scrambled.Order()));
        }

        // A single character has nowhere to move, so it comes back in place instead of being
        // retried.
        Assert.Equal("a", StringUtility.Scramble("a"));
    }

    [Fact]
    public void SplitOnPunctuationKeepsBlanksAndEmptyParts() =>
        Assert.Equal(["Hello", " it", "s me", ""], StringUtility.SplitOnPunctuation("Hello, it's me."));

    [Fact]
    public void ReplaceWhiteSpaceReplacesEachRunOnce() => Assert.Equal("a-b-c", StringUtility.ReplaceWhiteSpace("a\t  b c", "-"));

    /// <summary>
    /// Only a small s or z at the end takes the bare apostrophe; the capital S of BUS gets the full
    /// ending.
    /// </summary>
    [Theory]
    [InlineData("James", "James'")]
    [InlineData("Liz", "Liz'")]
    [InlineData("BUS", "BUS's")]
    [InlineData("Ann", "Ann's")]
    public void PossessiveOfANameDependsOnItsLastLetter(string name, string possessive) =>
        Assert.Equal(possessive, StringUtility.GetNamePossessiveEnglish(name));

    /// <summary>
    /// The second change comes from "mom" inside "moment", which shows that word boundaries are not
    /// respected.
    /// </summary>
    [Fact]
    public void ConvertToUkReplacesSpellingsEvenInsideWords() => Assert.Equal("A grey mument", StringUtility.ConvertToUk("A gray moment"));

    [Fact]
    public void SortCommaSeparatedValuesIgnoresCaseAndBlanks() =>
        Assert.Equal("apple, Bear, cat", StringUtility.SortCommaSeparatedValues("cat,apple , Bear"));

    [Fact]
    public void AllIndexesOfFindsOccurrencesThatDoNotOverlap() => Assert.Equal([0, 2], StringUtility.AllIndexesOf("aaaa", "aa"));

    [Fact]
    public void AllIndexesOfRefusesToSearchForAnEmptyText()
    {
        // The search is lazy: this call must not throw, and the exception appears only when First
        // asks for a result.
        var search = StringUtility.AllIndexesOf("a", "");
        Assert.Throws<ArgumentException>(() => search.First());
    }
}
