using Client.Activities;
using Client.Activities.GrowthMindsetAnimation;
using Client.Learning;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

public sealed class GrowthMindsetTests : PlayedActivity
{
    [Theory]
    [InlineData(GMAnimationType.ThePowerOfYetPart1, 20)]
    [InlineData(GMAnimationType.ThePowerOfYetPart2, 23.6f)]
    public void GrowthMindsetStoryRunsToItsEnd(GMAnimationType part, float screenshotSeconds)
    {
        Play<GrowthMindsetActivity>(EngineActivityType.GrowthMindset, new GMAnimationActivityData(part));
        Wait(screenshotSeconds);
        Shot(part.ToString());
        Wait(4);
        Shot(part + "-later");
        Assert.Contains(Scenes.Loaded, scene => scene.Name == part.ToString());
        UntilOver(seconds: 20);
    }
}
