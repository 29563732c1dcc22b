using Client.Activities.Firework.Physicals;
using Tests.Support;
using Xunit;

namespace Tests.Fireworks;

public sealed class WordBlock3DManagerTests : FlowTestBase
{
    [Fact]
    public void WordBlock3DManagerCentresLinesAndPutsNoSpaceBeforePunctuation() => Assert.Equal(
        [(-6, 0), (-3.5f, 1), (-1, 1), (3, 1)], WordBlock3DManager.BreakIntoLines([("enormous", 12), ("a", 2), ("cat", 4), (".", 0.5f)], 10));
}
