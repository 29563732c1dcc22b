/*
 * Operates the debug menu of a running debug build by pressing its painted buttons and keys, then
 * checks the menu's labels and the effect on the game below. Most tests open the menu with
 * OpenMenu and travel to the world before they start an activity. Buttons are found by their
 * current label, so a switch must be named with the mark it shows at that moment. The last test
 * checks that a release build has no menu.
 */
using System;
using System.Linq;
using Client.Activities;
using Client.Activities.Storybook;
using Client.Areas;
using Client.Screens;
using Client.Screens.GenderSelect;
using Client.Stories;
using Client.UIs;
using Client.UIs.DebugMenu;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.DebugMenu;

public sealed class DebugMenuTests : DebugMenuTestBase
{
    [Fact]
    public void DebugMenuKeysTurnPagesPressButtonsAndGoBack()
    {
        OpenMenu(Product.WrenfoldWorld);
        Press("FastTravel", "World", "Back [1]");
        // The list fits on one page, so no page number is shown.
        Assert.DoesNotContain(Labels(), static label => label.StartsWith("Page"));

        Press("Misc");
        Assert.Contains("Page 1/2", Labels());
        ShotAfter("menu-misc", seconds: 2);
        PressKey(Key.Right);
        // The digit presses the button with that number on the second page.
        PressKey(Key.Digit3);
        // The exception is provoked on purpose, and must be the one error that occurred.
        Assert.Contains("User pressed the button that throws exceptions", Assert.Single(TakeErrors()));

        Press("Language");
        Assert.Contains("✔auto language\nselect", Labels());
        // Goes back one level, to the second page of the list that was left, not to its first.
        PressKey(Key.Escape);
        Assert.Contains("Page 2/2", Labels());
        PressKey(Key.Escape);
        Assert.Equal(MenuState.Default, Drawer.State);

        // Going back from the first page wraps round to the last, and going forward from there
        // returns to the first.
        Press("Activity", "StorybookSelector", "<-");
        Assert.Contains("Page 7/7", Labels());
        PressKey(Key.Right);
        Assert.Contains("Page 1/7", Labels());
    }

    [Fact]
    public void DebugMenuBlocksInputToTheGameBelowIt()
    {
        OpenMenu(Product.WrenfoldWorld);
        Press("FastTravel", "World", "Back [1]", "Activity", "ActivityAreaSelect");
        Wait(2);
        var gameButtonClicks = 0;
        // The button lies under the whole menu, so a tap that gets through the menu is counted.
        var gameButton = AddFullScreenButton();
        gameButton.Clicked += () => gameButtonClicks++;
        var start = Child.Position;

        Tap(FindToggle().ScreenCentre);
        Assert.StartsWith("✔", FindToggle().Label);
        Assert.Equal(0, gameButtonClicks);
        // A tap beside the menu must count. This proves that the button works, and that the 0
        // above is due to the menu.
        Tap(PlaceOf(Child.Position));
        Assert.Equal(1, gameButtonClicks);

        // It would catch the taps itself, and the child would then stand still even if the menu
        // let them through.
        gameButton.SceneObject.Destroy();
        foreach (var button in Buttons().Where(static button => !button.IsInFooter))
            Tap(button.ScreenCentre);
        Wait(1);
        Assert.Equal(start, Child.Position);

        // Compares the end of the label, because the mark at its start changes with the tap.
        MenuButton FindToggle() => Buttons().Single(static button => button.Label.EndsWith(nameof(AreaNames.Observatory), StringComparison.Ordinal));
    }

    [Fact]
    public void DebugMenuAutoplayPausesWhileTheMenuIsClosed()
    {
        OpenMenu(Product.WrenfoldWorld);
        Press("✘Autoplay");
        Until(static () => VelmontInput.GetMouseButton(0), 1);

        // The real pointer still rests on the menu's button, which must not block the simulated taps.
        Until(static () => Child.IsMoving, 20);
        PressKey(Key.BackQuote);
        // A simulated press that has already begun may take up to 4 seconds to end. After that,
        // none may start while the menu is closed.
        Until(static () => !VelmontInput.GetMouseButton(0), 4);
        WaitChecking(seconds: 5, static () => Assert.False(VelmontInput.GetMouseButton(0)));
        PressKey(Key.BackQuote);
        Until(static () => VelmontInput.GetMouseButton(0), 10);
    }

    [Fact]
    public void DebugMenuSwitchesAutoplayOffWithItsCheatsWhenTheModeChanges()
    {
        OpenMenu(Product.WrenfoldWorld);
        Press("AutomationConfig", nameof(GWActivityAllChunks), "✘Autoplay");
        // Autoplay has switched this cheat on, so the check below shows that it is withdrawn
        // together with autoplay.
        Assert.True(DebugMenuController.UseDebugSpeechText);
        Press("Switch to this mode");
        Assert.Contains("✘Autoplay", Labels());
        Assert.False(DebugMenuController.UseDebugSpeechText);
    }

    [Fact]
    public void DebugMenuSpeedsUpOnlyTheClosingSequencesOfAnActivity()
    {
        OpenMenu(Product.WrenfoldWorld);
        Press("FastTravel", "World", "Back [1]");
        Wait(2);
        Press("Activity", "StorybookSelector", "[Animals1]");
        Until(static () => ActivityManager.Instance!.Current is { IsMainLoopRunning: true });

        // Set directly while the main loop runs, where the cheat must have no effect on the clock.
        DebugMenuController.cheats[DebugCheat.FastGM] = true;
        Frames(2);
        Assert.Equal(1, Clock.Scale);
        // Switched off again, so that the button below carries the cross by which it is pressed.
        DebugMenuController.cheats[DebugCheat.FastGM] = false;
        // Completing the activity first brings it to its closing sequences, where the same cheat
        // speeds the clock up tenfold.
        Press("'Complete' Activity", "✘Speed up GM");
        Assert.Equal(10, Clock.Scale);
        Until(static () => ActivityManager.Instance!.Current == null);
        Frames(2);
        // The clock must return to normal once the activity is gone, or the world would run ten
        // times too fast.
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void DebugMenuFastTravelLeavesTheIntroForAWorkingWorld()
    {
        // Must be set before the start, which then leads through the character choice and the
        // intro.
        IsNewChild = true;
        Start(Product.WrenfoldWorld, BuildConfiguration.Debug);
        GoOnUntil(ScreenManager.CurrentIs<GenderSelectScreen>);
        Tap("ButtonOkay");
        // The intro can be left only from a point that it marks as safe, so the menu is not opened
        // earlier.
        Until(static () => ScreenManager.Current is IntroSequence { SafeToSkip: true });

        PressKey(Key.BackQuote);
        Press("FastTravel", "World");
        Until(static () => ScreenManager.Current is GameWorldRuntime && !AreaManager.InTransition);
        ShotAfter("out-of-the-intro", seconds: 2);
        // Leaving the intro early must not leave the child locked or the other characters stopped,
        // as the checks below require.
        Assert.False(Child.Controller.DenialOfMoving);
        Assert.All(Here.NPCManager.NPCs.Values, static npc => Assert.True(npc.Actor.Running));
        Assert.True(Here.NPCManager.Get(ActorNames.Squirrel)!.Actor.IsActive);

        // The menu is still open on the list of areas, so the next destination can be pressed
        // without reopening it.
        Press("Kitchen");
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.Kitchen));
    }

    [Fact]
    public void DebugMenuNextPageSkipsReadingOneStorybookSpread()
    {
        OpenMenu(Product.WrenfoldWorld);
        Press("FastTravel", "World", "Back [1]");
        Wait(2);
        Press("Activity", "StorybookSelector", "[Animals1]");
        Until(static () => ActivityManager.Instance!.Current is { IsMainLoopRunning: true });
        var book = (StorybookActivity)ActivityManager.Instance!.Current!.MainLoop;
        Until(() => book.TurnButton.Interactable);
        Tap("Buttons/RightButton");
        // Waits for the turn to finish, so that the skip below begins on a page at rest.
        Until(() => book.CurrentPage!.PageNumber == 0 && !book.PageCurl.IsActive);

        Press("Next Page");
        // The limit of one second is what shows that the reading was skipped and not played to its
        // end.
        Until(() => book.TurnButton.Interactable, seconds: 1);
        Assert.Equal(1, book.CurrentPage!.PageNumber);
        // The skip applies to one spread, so its switch must be off again afterwards.
        Assert.False(DebugMenuController.SkipStorybookAnims);
    }

    [Fact]
    public void ReleaseBuildHasNoDebugMenu()
    {
        StartAndEnter(Product.WrenfoldWorld);
        Assert.Empty(All<DebugMenuController>());
        Assert.Empty(All<DebugFPSCounter>());
    }

    private static UiButton AddFullScreenButton()
    {
        var sheet = new SceneObject("Game Button");
        var rect = sheet.Add<UiRect>();
        GameCanvas.ParentToCanvas(sheet.Transform, parentToMainContainer: false, worldPositionStays: false);
        // Twice the canvas size in both directions leaves no gap at the edges of the window.
        rect.SizeDelta = 2 * GameCanvas.CanvasResolution;
        sheet.Add<UiImage>();
        return sheet.Add<UiButton>();
    }
}
