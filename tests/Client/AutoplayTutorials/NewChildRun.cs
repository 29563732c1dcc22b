/*
 * Plays the games from seed 1 with an intelligence of 1, and passes when PlayEveryGame returns
 * without throwing.
 */
using Client.UIs.DebugMenu;
using Tests.Support;
using Xunit;

namespace Tests.AutoplayTutorials;

public sealed class NewChildRun : ActivityAutoplayTestBase
{
    [Fact]
    public void ANewChildPlaysEveryGameToItsEndWithItsTutorial()
    {
        EnterWorld(seed: 1);
        Automation.Instance!.intelligence = 1;
        PlayEveryGame();
    }
}
