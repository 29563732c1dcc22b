/*
 * Checks which controls the shared interface shows in the hub, under an open screen and during an
 * activity. Tests change the mode directly or by tapping buttons, then compare Mode, the visible
 * parts and the number of open screens. That number is 1 when the world alone is left.
 */
using System;
using Client;
using Client.Activities;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Client.Screens.Common.CommonUI;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class CommonUITests : EndToEndTestBase
{
    [Fact]
    public void CommonUIShowsTheControlsOfTheLatestMode()
    {
        Tutor.EnterHub();
        var arrow = new SceneObject("Arrow");
        VisibilityDependents.Add(arrow);
        // Each string names what must be visible: T for the top, B for the bottom, P for the
        // in-game display and A for the arrow, with a dash for a hidden one. The arrow stands for
        // objects registered in VisibilityDependents.
        var modes = new[] { (DisplayMode.MainWithoutBottom, "T---"), (DisplayMode.InGame, "--P-"), (DisplayMode.Main, "TB-A"), (DisplayMode.HIDDEN, "----") };
        foreach (var (mode, shown) in modes)
        {
            SetVisible(mode);
            Assert.Equal(shown, $"{Mark("TopUI", 'T')}{Mark("MainBottomDisplay", 'B')}{Mark("InGameDisplay", 'P')}{(arrow.Active ? 'A' : '-')}");
        }

        // The later call must cancel the delayed one. The wait of one second outlasts the delay of
        // 0.5, so a leftover change to Main would show.
        SetVisibleDelay(DisplayMode.Main, true, 0.5f);
        SetVisible(DisplayMode.InGame);
        Wait(1);
        Assert.Equal(DisplayMode.InGame, Mode);

        static char Mark(string path, char sign) => Sees(path) ? sign : '-';
    }

    [Fact]
    public void CoinCounterEndsOnTheLatestNumber()
    {
        Tutor.EnterHub();
        var label = Find("Coins/text").Get<UiText>()!;
        // New numbers arrive every 0.2 seconds, so an update can meet a count that is still
        // running. The label must still end on 125.
        foreach (var coins in new[] { 115, 118, 125 })
        {
            Flags.Set(InGameFlags.Coins, coins);
            Instance!.UpdateStats();
            Wait(0.2f);
        }

        Wait(1);
        Assert.Equal("125", label.Text);
        Shot("controls");
    }

    [Fact]
    public void SettingsMenuSwitchesTheMusicAndBlocksOtherScreens()
    {
        Tutor.EnterHub();
        Tap("TopUI/Settings");
        Tap("MusicToggle");
        // The default passed here is true, so false can only come from a stored value.
        Assert.False(Flags.GetFlag(InGameFlags.music_enabled, true));
        Assert.True(AudioSetting.SFXEnabled);
        Shot("settings");
        ((CommonUIGameWorld)Instance!).OpenWorldMap();
        // The count of 2 is the world and the settings; a world map opened over them would make it
        // 3.
        Assert.Equal(2, ScreenManager.Count);
        Tap("CloseButton");
        Assert.Equal(1, ScreenManager.Count);
        Assert.Equal(DisplayMode.Main, Mode);
    }

    [Fact]
    public void MainControlsStayHiddenWhileAScreenCoversTheWorld()
    {
        Tutor.EnterHub();
        var controls = (CommonUIGameWorld)Instance!;
        foreach (var open in new Action[] { controls.OpenMainMenu, controls.OpenWorldMap, controls.OpenStickerBook, controls.OpenMiniReport })
        {
            open();
            // Asking for Main under an open screen must leave the controls hidden, and closing the
            // screen must bring them back without another call.
            SetVisible(DisplayMode.Main);
            Assert.Equal(DisplayMode.HIDDEN, Mode);
            ScreenManager.Back(ScreenManager.Current!);
            Assert.Equal(DisplayMode.Main, Mode);
        }
    }

    [Fact]
    public void PauseMenuContinuesRestartsAndQuitsAnActivity()
    {
        Tutor.EnterHub();
        var game = Tutor.StartActivity();
        var sequence = game.ActivitySequence;
        Tap("InGameDisplay/Button");
        // The count is read after the pause tap, so an equal count one second later shows that the
        // activity stands still.
        var frames = game.FramesRun;
        ShotAfter("pause", seconds: 1);
        Assert.Equal(frames, game.FramesRun);
        Tap("CloseMenuButton");
        Until(() => game.FramesRun > frames && Mode == DisplayMode.InGame, 1);

        Tap("InGameDisplay/Button");
        Tap("RestartActivityButton");
        // A restart keeps the sequence but gives it a new main loop, so the old game object must
        // not be used after this.
        Until(() => sequence.MainLoop != game && sequence.IsMainLoopRunning);

        Tap("InGameDisplay/Button");
        Tap("QuitActivityButton");
        Until(static () => ActivityManager.Instance!.Current == null);
        Assert.Equal(1, ScreenManager.Count);
        Assert.Equal(DisplayMode.Main, Mode);
    }
}
