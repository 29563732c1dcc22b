/*
 * Plays the two parts of the growth mindset story to their end and checks that each animal's mouth
 * moves only with its own voice. The first test takes pictures at a moment chosen for each part;
 * the second reads the speaking state of two animators in the order in which the characters talk.
 */
using Client.Activities;
using Client.Activities.GrowthMindsetAnimation;
using Client.Learning;
using Client.Physicals;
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
        ShotAfter(part.ToString(), seconds: screenshotSeconds);
        ShotAfter(part + "-later", seconds: 4);
        // The scene is matched by the name of the enum value, so renaming either one alone breaks
        // this check.
        Assert.Contains(Scenes.Loaded, scene => scene.Name == part.ToString());
        UntilOver(seconds: 20);
    }

    [Fact]
    public void MouthsInTheGrowthMindsetStoryFollowTheirOwnVoices()
    {
        Play<GrowthMindsetActivity>(EngineActivityType.GrowthMindset, new GMAnimationActivityData(GMAnimationType.ThePowerOfYetPart1));
        var squirrel = Find("Squirrel place/Squirrel").Get<Animator>()!;
        var otter = Find("Story/Otter").Get<Animator>()!;
        // The squirrel speaks first. Checking the other animal at the start of each voice would
        // reveal a mouth driven by the wrong sound.
        Until(squirrel.IsSpeaking);
        Assert.False(otter.IsSpeaking());
        Until(otter.IsSpeaking);
        Assert.False(squirrel.IsSpeaking());
        Until(() => !otter.IsSpeaking());
    }
}
