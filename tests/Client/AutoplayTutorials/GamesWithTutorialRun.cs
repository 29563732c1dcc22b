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
    }
}
