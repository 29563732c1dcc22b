/*
 * Checks that the difficulty sets the number of cards and the available ones limit it: difficulty
 * 4 deals 12 from 12 but only 8 from 10.
 */
using Client.Activities.Activities2D.MemoryMatch;
using Tests.Support;
using Xunit;

namespace Tests.Games;

public sealed class MemoryMatchLevelTests : FlowTestBase
{
    [Theory]
    [InlineData(1, 20, 4)]
    [InlineData(4, 12, 12)]
    [InlineData(4, 10, 8)]
    [InlineData(3, 6, 6)]
    [InlineData(0, 20, 0)]
    public void MemoryMatchDealsNoMoreCardsThanItsWordsFill(int difficulty, int available, int dealt) =>
        Assert.Equal(dealt, MemoryMatchLevel.GetLevelData(difficulty, available).TotalCards);
}
