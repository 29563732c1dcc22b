/*
 * Plays the games with an intelligence of 1 and then requires each flag in TutorialFlags to be 1;
 * a flag that was not stored reads as 0 and fails.
 */
using Client.UIs.DebugMenu;
using Tests.Support;
using Xunit;

namespace Tests.AutoplayTutorials;

public sealed class GamesWithTutorialRun : ActivityAutoplayTestBase
{
    [Fact]
    public void AutoplayFinishesEveryGameWithItsTutorial()
    {
        EnterWorld(seed: 1);
        Automation.Instance!.intelligence = 1;
        PlayEveryGame();
        Assert.All(TutorialFlags, static tutorial => Assert.Equal(1, GameState.Flags.GetValue(tutorial, 0)));
    }
}
