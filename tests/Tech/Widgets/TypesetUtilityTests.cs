/*
 * Checks that a colour tag is put around the first occurrence of a word, and that text without the
 * word stays as it is.
 */
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Widgets;

public sealed class TypesetUtilityTests : FlowTestBase
{
    /// <summary>
    /// The green of 0.5 becomes 127.5 of 255 and is written as 7F; the opaque alpha adds FF.
    /// </summary>
    [Theory]
    [InlineData("a big cat, a big dog", "a <#FF7F00FF>big</color> cat, a big dog")]
    [InlineData("how big", "how <#FF7F00FF>big</color>")]
    [InlineData("a small cat", "a small cat")]
    public void TypesetUtilityColoursOnlyTheFirstOccurrence(string text, string expected) =>
        Assert.Equal(expected, TypesetUtility.GetGlyFormattedColourText(text, "big", new Color(1, 0.5f, 0)));
}
