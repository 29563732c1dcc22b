using Client.Activities.Firework.Physicals;
using Tests.Support;
using Xunit;

namespace Tests.Fireworks;

public sealed class WordBlock3DManagerTests : FlowTestBase
{
    [Fact]
    public void WordBlock3DManagerCentresLinesAndPutsNoSpaceBeforePunctuation() => Assert.Equal(
        [(-6, 0), (-3.5f, 1), (-1, 1), (3, 1)], WordBlock3DManager.BreakIntoLines([("enormous", 12), ("a", 2), ("cat", 4), (".", 0.5f)], 10));

    /// <summary>A full stop alone on a line would look like a ball in the sky.</summary>
    [Fact]
    public void WordBlock3DManagerKeepsPunctuationBesideItsWord() =>
        Assert.Equal([(-5.25f, 0), (4.75f, 0)], WordBlock3DManager.BreakIntoLines([("gap", 10), (".", 0.5f)], 10));
}
