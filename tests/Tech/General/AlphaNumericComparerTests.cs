/*
 * Checks a comparer that sorts digits by their numeric value and letters without regard to case.
 * The last row has numbers too large for 64 bits, so parsing them into a long would fail.
 */
using System;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class AlphaNumericComparerTests : FlowTestBase
{
    /// <param name="names">Names in their expected order.</param>
    [Theory]
    [InlineData(null, "", "_x", "1", "a")]
    [InlineData("x007", "x07", "x7", "x8", "x10")]
    [InlineData("x1a", "x1b", "x2", "x-1", "xA", "xb")]
    [InlineData("abc", "abcd", "ABD")]
    [InlineData("99999999999999999998", "99999999999999999999")]
    public void AlphaNumericComparerSortsNamesInNaturalOrder(params string?[] names)
    {
        var comparer = new AlphaNumericComparer();
        for (var i = 0; i < names.Length; i++)
        {
            // Compares each pair both ways and each name with itself, so a wrong sign or a missing
            // 0 shows up too.
            for (var j = 0; j < names.Length; j++)
                Assert.True(Math.Sign(comparer.Compare(names[i], names[j])) == i.CompareTo(j), $"{names[i]} and {names[j]}");
        }
    }
}
