/*
 * Checks that the storybook can turn back to its first spread as soon as the coroutine of the
 * previous page turn is gone.
 */
using Client.Activities;
using Client.Activities.Storybook2;
using Client.Learning;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

public sealed class Storybook2PageTurnTests : PlayedActivity
{
    [Fact]
    public void Storybook2TurnsBackInTheFrameAfterAPageTurn()
    {
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, Storybook2ActivityData.DefaultStorybook2);
        Tap("AutoPlayButton");
        Tap("RightButton");
        Wait(1.5f);
        Tap("RightButton");
        Until(() => book is { CurrentSpreadIndex: 1, TurningPageCoro.IsDeleted: true });
        // Started directly and not by a tap, so that it follows the end of the last turn without
        // delay.
        book.NewCoroutine(() => book.TurnToSpread(0, playerTurnedThePage: true));
        Wait(1.5f);
        Assert.Equal(0, book.CurrentSpreadIndex);
        Quit();
    }
}
