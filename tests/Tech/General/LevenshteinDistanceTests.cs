/*
 * Checks the edit distance between strings and between phoneme lists, and the choice of the
 * closest candidate.
 */
using System.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class LevenshteinDistanceTests : FlowTestBase
{
    /// <summary>
    /// "kitten" needs two replacements and one added letter. Case counts as a difference.
    /// </summary>
    [Theory]
    [InlineData("", "horse", 5)]
    [InlineData("kitten", "sitting", 3)]
    [InlineData("Cat", "cat", 1)]
    [InlineData("abc", "", 3)]
    public void LevenshteinDistanceCountsEdits(string a, string b, int distance)
    {
        Assert.Equal(distance, LevenshteinDistance.Compute(a, b));
        // The arguments are swapped, since the distance must be the same both ways.
        Assert.Equal(distance, LevenshteinDistance.ComputePhonemes(b.Select(char.ToString).ToArray(), a.Select(char.ToString).ToArray()));
    }

    [Fact]
    public void LevenshteinDistanceFindsTheClosestMatch()
    {
        // "cat" and "rat" are both one edit away, and the earlier wins.
        Assert.Equal("cat", LevenshteinDistance.GetClosestMatch("bat", ["horse", "cat", "rat"]));
        Assert.Equal("", LevenshteinDistance.GetClosestMatch("bat", []));
    }
}
