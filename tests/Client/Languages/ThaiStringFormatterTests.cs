using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Languages;

/// <summary>Tests of the forms of Thai marks and consonants that some fonts have between U+F700 and U+F71A, so that marks do not touch other letters.</summary>
public sealed class ThaiStringFormatterTests : FlowTestBase
{
    [Theory]
    [InlineData("", null)]
    [InlineData("Hello", "Hello")]
    [InlineData("\u0E1B\u0E34", "\u0E1B\uF701")]
    [InlineData("\u0E01\u0E48", "\u0E01\uF70A")]
    [InlineData("\u0E01\u0E48\u0E33", "\u0E01\u0E48\u0E33")]
    [InlineData("\u0E1B\u0E48\u0E33", "\u0E1B\uF711\uF713\u0E32")]
    [InlineData("\u0E1B\u0E48\u0E4D", "\u0E1B\uF711\uF713")]
    [InlineData("\u0E1B\u0E49", "\u0E1B\uF706")]
    [InlineData("\u0E1B\u0E34\u0E48", "\u0E1B\uF701\uF713")]
    [InlineData("\u0E01\u0E38\u0E48", "\u0E01\u0E38\uF70A")]
    [InlineData("\u0E0E\u0E38", "\u0E0E\uF718")]
    [InlineData("\u0E10\u0E38", "\uF700\u0E38")]
    [InlineData("\u0E10", "\u0E10")]
    [InlineData("\u0E0D\u0E39", "\uF70F\u0E39")]
    [InlineData("\u0E48\u0E01", "\u0E48\u0E01")]
    public void ThaiStringFormatterMovesMarksToTheirPlace(string text, string? placed) => Assert.Equal(placed, ThaiStringFormatter.Format(text));
}
