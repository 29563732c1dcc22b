/*
 * Checks how strings and numbers become C# literals, including the escapes for quotes, backslashes
 * and line breaks.
 */
using WrenfoldTools.Code;
using Xunit;

namespace Tests.Code;

public sealed class CodeTextTests
{
    [Theory]
    [InlineData("plain", "\"plain\"")]
    [InlineData("a \"b\" \\ c", "\"a \\\"b\\\" \\\\ c\"")]
    [InlineData("two\nlines", "\"two\\nlines\"")]
    [InlineData("\u0e3aBlock", "\"\\u0e3aBlock\"")]
    public void CodeTextWritesStringsAsLiterals(string text, string literal) => Assert.Equal(literal, CodeText.Literal(text));

    /// <summary>
    /// As a double, 0.1 + 0.2 is slightly more than 0.3; rounding to seven significant digits
    /// removes the excess.
    /// </summary>
    [Theory]
    [InlineData(0.355, "0.355f")]
    [InlineData(-12, "-12f")]
    [InlineData(0.1 + 0.2, "0.3f")]
    [InlineData(1.23456789, "1.234568f")]
    public void CodeTextWritesNumbersWithUpToSevenDigits(double number, string literal) => Assert.Equal(literal, CodeText.Literal(number));
}
