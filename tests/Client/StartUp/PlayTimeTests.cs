using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.StartUp;

public sealed class PlayTimeTests : EndToEndTestBase
{
    [Theory]
    [InlineData(Product.WrenfoldWorld, true)]
    [InlineData(Product.WrenfoldTeacherPlatform, false)]
    public void PlayTimeEndsAfterFifteenMinutesOnlyInTheWorldEditionAndStartsAgainAfterARestart(Product product, bool ends)
    {
        StartAndEnter(product);
        AssertPlayTimeEnds(ends);
        Restart();
        AssertPlayTimeEnds(ends);
    }

    private void AssertPlayTimeEnds(bool ends)
    {
        PassMinutes(14);
        Wait(1);
        Assert.False(Shows("Play time is over"));
        PassMinutes(2);
        Wait(1);
        Assert.Equal(ends, Shows("Play time is over"));
    }

    private void PassMinutes(int minutes) => Frames(minutes, 60);
}
