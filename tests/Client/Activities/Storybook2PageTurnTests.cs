using Client.Activities;
using Client.Activities.Storybook2;
using Client.Learning;
using EngineWidgets;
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
        book.NewCoroutine(() => book.TurnToSpread(0, playerTurnedThePage: true));
        Wait(1.5f);
        Assert.Equal(0, book.CurrentSpreadIndex);
        Quit();
    }

    [Fact]
    public void Storybook2KeepsItsLastPageOpenWhenItIsTappedJustAfterTurningByItself()
    {
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, Storybook2ActivityData.DefaultStorybook2);
        Tap("Overview");
        Wait(0.6f);
        Tap(All("SpreadThumb")[^2]);
        Until(() => book.CurrentSpreadIndex == book.Spreads.Count - 1 && book.TurningPageCoro!.IsDeleted, seconds: 60);
        Wait(0.5f);
        Tap("RightButton");
        Wait(1);
        Assert.False(book.Completed);
        Tap("RightButton");
        Assert.True(book.Completed);
        UntilOver(seconds: 6);
    }

    [Fact]
    public void Storybook2TurnsOnlyOnePageWhenItIsTappedWhileItTurnsByItself()
    {
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, Storybook2ActivityData.DefaultStorybook2);
        for (var spread = 0; spread < 2; spread++)
        {
            Until(() => book.TurningPageCoro is { IsDeleted: false });
            WaitChecking(1.2f, TapArrow);
            Assert.Equal(spread, book.CurrentSpreadIndex);
        }

        Quit();

        void TapArrow()
        {
            if (Sees("RightButton"))
                Find("RightButton").Get<TeacherDashboardButton>()!.Press();
        }
    }
}
