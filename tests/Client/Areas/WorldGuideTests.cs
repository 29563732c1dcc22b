using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using Tests.Support;
using Xunit;

namespace Tests.Areas;

public sealed class WorldGuideTests : EndToEndTestBase
{
    private const float AlmostHesitating = GlobalActivitySettings.HesitationSeconds - 1;

    [Fact]
    public void TapOnTheHandThatHelpsAHesitatingChildLeadsOutOfARoomWithoutTrail()
    {
        World.GoTo(AreaNames.MusicRoom);
        Wait(AlmostHesitating);
        Assert.Null(TutorialHand.CurrentGesture);
        Wait(2);
        Assert.NotNull(TutorialHand.CurrentGesture);
        Tap("TutorialHand/Tapping");
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.World));
    }
}
