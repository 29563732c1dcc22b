/*
 * Tests the library page of the parent dashboard, where books of two kinds are opened from two
 * tabs. The helpers lead from the start of the program to the library, and OpenLevelBook goes on
 * to the first book of the second tab. An open book takes the place of the dashboard, which has to
 * return once the book is closed. Two tests check the layout of a book in unusual window sizes.
 */
using System.Linq;
using System.Numerics;
using Client;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.EntrySequence;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Xunit;

namespace Tests.Parents;

public sealed class ParentLibraryTests : ParentTestBase
{
    /// <summary>
    /// Searched on every use, so it is the shelf of the tab that is open at that moment.
    /// </summary>
    private UiScrollView Shelf => Find("Bottom/Scroll View").Get<UiScrollView>()!;

    [Fact]
    public void ParentLibraryTabsKeepTheirScrollPositions()
    {
        OpenLibrary();
        Shot("library");
        Shelf.NormalizedPosition = new Vector2(0.5f, 0);
        Tap(All("StorybookTabs/LearningElementType")[1]);
        Shot("library-levels");
        // The second tab starts at its beginning and does not take over the position of the first.
        Assert.Equal(0, Shelf.NormalizedPosition.X, 0.01);
        Tap(All("StorybookTabs/LearningElementType")[0]);
        Assert.Equal(0.5, Shelf.NormalizedPosition.X, 0.01);
    }

    /// <summary>
    /// The two kinds of books are left differently: the first needs two taps in this order, the
    /// second just one.
    /// </summary>
    [Theory]
    [InlineData(0, EngineActivityType.Storybook, "InGameDisplay/Button", "QuitActivityButton")]
    [InlineData(1, EngineActivityType.Storybook2, "Quit")]
    public void ParentLibraryOpensOneBookAtATimeInPlaceOfTheDashboard(int tab, EngineActivityType kind, params string[] exitButtons)
    {
        OpenLibrary();
        Tap(All("StorybookTabs/LearningElementType")[tab]);
        var covers = All("StorybookButton");
        Tap(PlaceOf(covers[0]));
        // Follows the first tap without a pause, as from an impatient parent. The check for a
        // single living sequence shows that no second book was opened.
        Tap(PlaceOf(covers[1]));
        Until(static () => ActivityManager.Instance!.Current is { IsMainLoopRunning: true });
        ShotAfter("library-" + kind, seconds: 3);
        Assert.Equal(kind, Assert.Single(Scope.LivingScopes.OfType<ActivitySequence>()).Type);
        // The dashboard must be gone while the book is open, not merely covered.
        Assert.Empty(All("LibraryButton"));

        foreach (var button in exitButtons)
        {
            Tap(button);
            Wait(1);
        }

        Until(static () => ActivityManager.Instance!.Current == null);
        ShotAfter("library-again", seconds: 1);
        Assert.NotEmpty(All("LibraryButton"));
    }

    [Fact]
    public void ChildCanEnterTheWorldAfterABookOfTheParentLibrary()
    {
        OpenLevelBook();
        Tap("Quit");
        Until(static () => ActivityManager.Instance!.Current == null);
        // The transition still has to uncover the dashboard.
        Wait(1);
        Tap("BackButton");
        Tap("EnterGWButton_Unlocked");
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
    }

    [Fact]
    public void FullscreenStorybookTextReachesTheLowerEdgeOfATallWindow()
    {
        Window.Resize(1024, 768);
        OpenLevelBook();
        Tap("RightButton");
        Wait(2);
        Tap("EnterFullscreen");
        ShotAfter("library-full", seconds: 1);
        var text = Find("BottomContainer").Get<UiRect>()!;
        // Corner 0 lies on the lower edge of the text, and 0 is the lower edge of the window. Two
        // pixels of tolerance allow for rounding.
        Assert.Equal(0, PlaceOf(text.WorldCorners[0], text.Canvas!.ViewCamera).Y, 2f);
    }

    [Fact]
    public void PageButtonsStayInAWindowThatBecomesNarrower()
    {
        Window.Resize(1394, 784);
        OpenLevelBook();
        // Resized only after the book has opened, so the layout has to adapt while it is in use.
        Window.Resize(1152, 784);
        ShotAfter("library-narrowed", seconds: 0.5f);
        var button = Find("RightButton").Get<UiRect>()!;
        // Corner 2 lies on the right edge of the button, which would be cut off first in a
        // narrower window.
        Assert.InRange(PlaceOf(button.WorldCorners[2], button.Canvas!.ViewCamera).X, 0, 1152);
    }

    private void OpenLevelBook()
    {
        OpenLibrary();
        Tap(All("StorybookTabs/LearningElementType")[1]);
        Tap(PlaceOf(All("StorybookButton")[0]));
        // The book loads for a while, and its buttons can be used only when its main loop runs.
        Until(static () => ActivityManager.Instance!.Current is { IsMainLoopRunning: true });
    }

    private void OpenLibrary()
    {
        StartToWelcome();
        Tap("ParentDashButton");
        Tap("LibraryButton");
        Wait(0.5f);
    }
}
