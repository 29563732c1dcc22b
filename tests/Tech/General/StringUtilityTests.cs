using System;
using System.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class StringUtilityTests : FlowTestBase
{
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

    [Theory]
    [InlineData("potato", "potatoes")]
    [InlineData("bus", "buses")]
    [InlineData("fly", "flies")]
    [InlineData("cat", "cats")]
    public void MakePluralDependsOnTheLastLetter(string word, string plural) => Assert.Equal(plural, word.MakePlural());

    [Fact]
    public void ScrambleMovesEveryCharacter()
    {
        Rand.Seed(5);
        for (var i = 0; i < 50; i++)
        {
            var scrambled = StringUtility.Scramble("abcdef");
            Assert.DoesNotContain(true, scrambled.Zip("abcdef", static (a, b) => a == b));
            Assert.Equal("abcdef", string.Concat(scrambled.Order()));
        }

        Assert.Equal("a", StringUtility.Scramble("a"));
    }

    [Fact]
    public void SplitOnPunctuationKeepsBlanksAndEmptyParts() =>
        Assert.Equal(["Hello", " it", "s me", ""], StringUtility.SplitOnPunctuation("Hello, it's me."));

    [Fact]
    public void ReplaceWhiteSpaceReplacesEachRunOnce() => Assert.Equal("a-b-c", StringUtility.ReplaceWhiteSpace("a\t  b c", "-"));

    [Theory]
    [InlineData("James", "James'")]
    [InlineData("Liz", "Liz'")]
    [InlineData("BUS", "BUS's")]
    [InlineData("Ann", "Ann's")]
    public void PossessiveOfANameDependsOnItsLastLetter(string name, string possessive) =>
        Assert.Equal(possessive, StringUtility.GetNamePossessiveEnglish(name));

    [Fact]
    public void ConvertToUkReplacesSpellingsEvenInsideWords() => Assert.Equal("A grey mument", StringUtility.ConvertToUk("A gray moment"));

    [Fact]
    public void SortCommaSeparatedValuesIgnoresCaseAndBlanks() =>
        Assert.Equal("apple, Bear, cat", StringUtility.SortCommaSeparatedValues("cat,apple , Bear"));

    [Fact]
    public void MongoEncodingReplacesDollarsAndFullStopsReversibly()
    {
        var encoded = MongoEncoding.EncodeString("a$b.c");
        Assert.Equal("a\uFF04b\uFF0Ec", encoded);
        Assert.Equal("a$b.c", MongoEncoding.DecodeString(encoded));
    }

    [Fact]
    public void EnsureEndsWithFullStopKeepsAQuestionMark() => Assert.Equal("Where?", "Where?".EnsureEndsWithFullStop());

    [Fact]
    public void FindTextBetweenIncludesTheStartAndSkipsUnfinishedParts() => Assert.Equal(["<a", "<b"], "x<a>y<b>z<c".FindTextBetween("<", ">"));

    [Fact]
    public void AllIndexesOfFindsOccurrencesThatDoNotOverlap()
    {
        Assert.Equal([0, 2], StringUtility.AllIndexesOf("aaaa", "aa"));
        var search = StringUtility.AllIndexesOf("a", "");
        Assert.Throws<ArgumentException>(() => search.First());
    }

    [Fact]
    public void IndexOfNthCountsOverlappingOccurrences() =>
        Assert.Equal([0, 1, 2, -1], Enumerable.Range(1, 4).Select(static nth => "aaaa".IndexOfNth("aa", 0, nth)));

    [Theory]
    [InlineData("a/b/c.png", "a/b/", "a/")]
    [InlineData("a/b/", "a/b/", "a/")]
    [InlineData("a/b", "a/", "")]
    public void ParentFolderOfAPathIsFound(string path, string parent, string oneUp)
    {
        Assert.Equal(parent, path.GetParentDir());
        Assert.Equal(oneUp, path.GetOneUpDir());
    }

    [Fact]
    public void GetOneUpDirRefusesAPathWithoutAFolder() => Assert.Throws<ArgumentException>(static () => "file".GetOneUpDir());
}
