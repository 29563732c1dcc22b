/*
 * Drives the shared interface in a running game and checks what the player sees and can do:
 * display modes, the coin counter, settings, the pause menu, the yes/no prompt and the effort
 * meter. Each test enters the hub first, then taps objects by path or calls the interface
 * directly, and reads the outcome from visible objects, flags or the current mode. Waits are in
 * seconds and leave delayed changes time to happen, or to fail to happen.
 */
using System.Linq;
using Client;
using Client.Activities;
using Client.GrowthMindset;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Client.Screens.Common.CommonUI;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class ControlsTests : EndToEndTestBase
{
    [Fact]
    public void EachModeShowsItsControlsAndALaterWishReplacesADelayedOne()
    {
        Tutor.EnterHub();
        var arrow = new SceneObject("Arrow");
        VisibilityDependents.Add(arrow);
        // Each string has one place per control, in the order top bar, bottom display, in-game
        // display, arrow, with a dash for a hidden one. "TB-A" thus wants everything but the
        // in-game display, and the arrow follows the mode only because it was added to
        // VisibilityDependents.
        var modes = new[] { (DisplayMode.MainWithoutBottom, "T---"), (DisplayMode.InGame, "--P-"), (DisplayMode.Main, "TB-A"), (DisplayMode.HIDDEN, "----") };
        foreach (var (mode, shown) in modes)
        {
            SetVisible(mode);
            Assert.Equal(shown, $"{Mark("TopUI", 'T')}{Mark("MainBottomDisplay", 'B')}{Mark("InGameDisplay", 'P')}{(arrow.Active ? 'A' : '-')}");
        }

        // The delayed wish is due after 0.5 seconds and the wait lasts 1, so a mode that is still
        // InGame proves that the later call withdrew it.
        SetVisibleDelay(DisplayMode.Main, true, 0.5f);
        SetVisible(DisplayMode.InGame);
        Wait(1);
        Assert.Equal(DisplayMode.InGame, Mode);

        static char Mark(string path, char sign) => Sees(path) ? sign : '-';
    }

    [Fact]
    public void TheCounterEndsOnTheNewestNumberAlsoWhenItChangesWhileCounting()
    {
        Tutor.EnterHub();
        var label = Find("Coins/text").Get<UiText>()!;
        // The goal moves every 0.2 seconds, from 115 to 118 to 125, so that a count may still be
        // under way when the next begins.
        foreach (var coins in new[] { 115, 118, 125 })
        {
            Flags.Set(InGameFlags.Coins, coins);
            Instance!.UpdateStats();
            Wait(0.2f);
        }

        Wait(1);
        Assert.Equal("125", label.Text);
        Instance!.UICrowns!.UpdateCrowns(37);
        Shot("controls");
    }

    [Fact]
    public void TheSettingsSwitchSoundsAndBlockOtherScreensUntilClosed()
    {
        Tutor.EnterHub();
        Tap("TopUI/Settings");
        Tap("MusicToggle");
        // True is passed as the fallback, so only a flag that the tap really stored as false
        // passes.
        Assert.False(Flags.GetFlag(InGameFlags.music_enabled, true));
        Assert.True(AudioSetting.SFXEnabled);
        Shot("settings");
        ((CommonUIGameWorld)Instance!).OpenWorldMap();
        Assert.Equal(2, ScreenManager.Count);
        Tap("MainMenuPrefab/CloseButton");
        Assert.Equal(1, ScreenManager.Count);
        Assert.Equal(DisplayMode.Main, Mode);
    }

    [Fact]
    public void ThePauseMenuGoesOnRestartsAndQuits()
    {
        Tutor.EnterHub();
        var game = Tutor.StartActivity();
        var sequence = game.ActivitySequence;
        Tap("InGameDisplay/Button");
        // Read after the pause button is tapped: the count must stay the same for 1.2 seconds, and
        // rise again once the menu is closed.
        var frames = game.FramesRun;
        Wait(1.2f);
        Shot("pause");
        Assert.Equal(frames, game.FramesRun);
        Tap("CloseMenuButton");
        Until(() => game.FramesRun > frames && Mode == DisplayMode.InGame, 1);

        Tap("InGameDisplay/Button");
        Tap("RestartActivityButton");
        // A restart replaces the main loop, so waiting for a running loop alone could be satisfied
        // by the old one.
        Until(() => sequence.MainLoop != game && sequence.IsMainLoopRunning);

        Tap("InGameDisplay/Button");
        Tap("QuitActivityButton");
        Until(static () => ActivityManager.Instance!.Current == null);
        Assert.Equal(1, ScreenManager.Count);
        Assert.Equal(DisplayMode.Main, Mode);
    }

    [Fact]
    public void AnAnimalMakesItsOfferBeforeTheButtonsCome()
    {
        Tutor.EnterHub();
        var animal = Here.NPCManager.NPCs.Values.First(static npc => YesNoPrompt.HasActivity(npc));
        var prompt = YesNoPrompt.Present(animal);
        Wait(0.3f);
        Assert.False(Sees("TickButton"));
        Tap("TickButton");
        Assert.True(prompt.SpeechDidFinish);
        Assert.True(prompt.DidConfirm);
        Assert.True(prompt.IsDeleted);
    }

    [Fact]
    public void TheEffortMeterShowsThatAnIdleChildMakesNoEffort()
    {
        Tutor.EnterHub();
        var sequence = Tutor.StartActivity().ActivitySequence;
        // The tracker is fed by 20 seconds without any input, which is what makes the child count
        // as idle.
        var effort = new EffortTracker(sequence);
        effort.Trackers.Add(new AbandonmentTracker(effort));
        Wait(20);
        Assert.False(Sees("EffortMeter"));
        EffortMeter.ToggleEffortMeter();
        Assert.False(Sees("TrafficLight_Effort"));
        Assert.True(Sees("TrafficLight_NoEffort"));
        Tap("TrafficLight_Confidence");
        Shot("effort");
        Assert.True(Shows(nameof(AbandonmentTracker)) && All("Mark").Count > 40);
    }

    [Fact]
    public void ANewQuestionTurnsDownTheOpenOne()
    {
        Tutor.EnterHub();
        var first = YesNoPrompt.CreateFuture(Here);
        var cancelled = 0;
        first.A.Cancelled += () => cancelled++;
        var second = YesNoPrompt.CreateFuture(Here);
        // The second request deletes the first prompt and settles its future with false, so that
        // whoever waits for it gets an answer. Cancelled isn't raised for a prompt that was merely
        // replaced.
        Assert.True(first.A.IsDeleted);
        Assert.True(first.B.Available);
        Assert.False(first.B.Value);
        Assert.Equal(0, cancelled);
        Tap("CrossButton");
        Assert.False(second.B.Value);
        Assert.Null(YesNoPrompt.Current);
    }
}
