/*
 * Covers the text helpers together: natural sorting, edit distance, numbers in words, plurals,
 * scrambling, searching and path handling. Most tests are tables of inputs with exact outputs, so
 * blanks and letter case in the expected texts are part of the contract.
 */
using System;
using System.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class TextTests : FlowTestBase
{
    /// <summary>Each row is sorted as it stands.</summary>
    [Theory]
    [InlineData(null, "", "_x", "1", "a")]
    [InlineData("x007", "x07", "x7", "x8", "x10")]
    [InlineData("x1a", "x1b", "x2", "x-1", "xA", "xb")]
    [InlineData("abc", "abcd", "ABD")]
    [InlineData("99999999999999999998", "99999999999999999999")]
    public void SortsNamesAsPeopleDo(params string?[] names)
    {
        // The rows pin these rules: null sorts before the empty text, digit runs compare by value
        // (x2 before x10), equal values with more leading zeros come first (x007, x07, x7), and
        // letter case does not decide (abcd before ABD). The 20-digit row exceeds the range of
        // ulong, so digits cannot simply be parsed into an integer.
        var comparer = new AlphaNumericComparer();
        for (var i = 0; i < names.Length; i++)
        {
            // Comparing every pair in both orders, and each name with itself, also proves that the
            // comparer is consistent. Only the sign is checked because a comparer may return any
            // positive or negative number.
            for (var j = 0; j < names.Length; j++)
                Assert.True(Math.Sign(comparer.Compare(names[i], names[j])) == i.CompareTo(j), $"{names[i]} and {names[j]}");
        }
    }

    /// <summary>
    /// For example, kitten becomes sitting in 3 edits: k to s, e to i, and an added g. Case
    /// matters, so Cat and cat are one edit apart.
    /// </summary>
    [Theory]
    [InlineData("", "horse", 5)]
    [InlineData("kitten", "sitting", 3)]
    [InlineData("Cat", "cat", 1)]
    [InlineData("abc", "", 3)]
    public void CountsEdits(string a, string b, int distance)
    {
        Assert.Equal(distance, LevenshteinDistance.Compute(a, b));
        // The arguments are swapped here, so the row also checks that the distance is the same in
        // both directions and that the phoneme version agrees with the text version.
        Assert.Equal(distance, LevenshteinDistance.ComputePhonemes(b.Select(char.ToString).ToArray(), a.Select(char.ToString).ToArray()));
    }

    [Fact]
    public void FindsTheClosestMatch()
    {
        // Both cat and rat are one edit away from bat, so the earlier candidate wins the tie.
        Assert.Equal("cat", LevenshteinDistance.GetClosestMatch("bat", ["horse", "cat", "rat"]));
        // Without candidates the result is an empty text, not null or an exception.
        Assert.Equal("", LevenshteinDistance.GetClosestMatch("bat", []));
    }

    /// <summary>
    /// Round hundreds and thousands end in a blank, which callers will see. int.MinValue is
    /// included because its positive counterpart, 2147483648, does not fit in an int, so plain
    /// negation would overflow.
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
    public void WritesNumbersInWords(int number, string words) => Assert.Equal(words, number.NumberToWords());

    /// <summary>
    /// The rows cover an added es after o and s, a y that turns into ies, and the plain s.
    /// </summary>
    [Theory]
    [InlineData("potato", "potatoes")]
    [InlineData("bus", "buses")]
    [InlineData("fly", "flies")]
    [InlineData("cat", "cats")]
    public void MakesPlurals(string word, string plural) => Assert.Equal(plural, word.MakePlural());

    [Fact]
    public void ScramblingMovesEveryCharacter()
    {
        Rand.Seed(5);
        for (var i = 0; i < 50; i++)
        {
            var scrambled = StringUtility.Scramble("abcdef");
            // Pairs each character with the one formerly at its place; a single match means that a
            // character stayed put. The sorted comparison below then shows that none was lost or
            // doubled.
            Assert.DoesNotContain(true, scrambled.Zip("abcdef", static (a, b) => a == b));
            Assert.Equal("abcdef", string.Concat(scrambled.Order()));
        }

        Assert.Equal("a", StringUtility.Scramble("a"));
    }

    [Fact]
    public void HandlesWordsAndSigns()
    {
        Assert.Equal(["Hello", " it", "s me", ""], StringUtility.SplitOnPunctuation("Hello, it's me."));
        Assert.Equal("a-b-c", StringUtility.ReplaceWhiteSpace("a\t  b c", "-"));
        Assert.Equal(["James'", "Liz'", "BUS's", "Ann's"], new[] { "James", "Liz", "BUS", "Ann" }.Select(StringUtility.GetNamePossessiveEnglish));
        Assert.Equal("A grey mument", StringUtility.ConvertToUk("A gray moment"));
        Assert.Equal("apple, Bear, cat", StringUtility.SortCommaSeparatedValues("cat,apple , Bear"));
        // Only the round trip is checked, so the encoded form may change as long as decoding
        // restores the dollar sign and the dot.
        Assert.Equal("a$b.c", MongoEncoding.DecodeString(MongoEncoding.EncodeString("a$b.c")));
        // A question mark already ends the sentence, so no full stop is added.
        Assert.Equal("Where?", "Where?".EnsureEndsWithFullStop());
        // Each result keeps the opening mark and drops the closing one. The last part, which has
        // no closing mark, is left out.
        Assert.Equal(["<a", "<b"], "x<a>y<b>z<c".FindTextBetween("<", ">"));
    }

    [Fact]
    public void FindsOccurrences()
    {
        Assert.Equal([0, 2], StringUtility.AllIndexesOf("aaaa", "aa"));
        var search = StringUtility.AllIndexesOf("a", "");
        Assert.Throws<ArgumentException>(() => search.First());
        // Here nth counts from 1 and matches may overlap, so "aa" is found at 0, 1 and 2 before -1
        // reports that there is no fourth. AllIndexesOf above skips the overlapping match at 1.
        Assert.Equal([0, 1, 2, -1], Enumerable.Range(1, 4).Select(static nth => "aaaa".IndexOfNth("aa", 0, nth)));
    }

    [Theory]
    [InlineData("a/b/c.png", "a/b/", "a/")]
    [InlineData("a/b/", "a/b/", "a/")]
    [InlineData("a/b", "a/", "")]
    public void WalksUpPaths(string path, string parent, string oneUp)
    {
        // GetParentDir keeps everything up to the last slash, so a path that already ends in one
        // is returned unchanged. GetOneUpDir goes one folder further: a/b/c.png gives a/b/ and
        // then a/.
        Assert.Equal(parent, path.GetParentDir());
        Assert.Equal(oneUp, path.GetOneUpDir());
        // A path without a slash has no folder to leave and is refused, whereas a/b above still
        // gives an empty text.
        Assert.Throws<ArgumentException>(static () => "file".GetOneUpDir());
    }
}
