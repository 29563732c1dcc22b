/*
 * Walks the whole way of a song in the world: enter, launch, choose a family and a song, play or
 * quit, and return to the launcher. EnterWorld must come first, then Launch, which waits for the
 * selection screen and notes where the player stood; Choose and UntilBackAtTheLauncher build on
 * that. The tests check that the curtain, the player, the muting and the scenes are as they should
 * be after each way of leaving a song.
 */
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Songs;
using Client.Activities.Songs.Timelines;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameEngine;
using Tech.FMOD;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Songs;

public sealed class SongsInTheWorldTests : EndToEndTestBase
{
    /// <summary>
    /// Set by Launch and compared by UntilBackAtTheLauncher, so a test must launch before it waits
    /// for the return.
    /// </summary>
    private Vector3 _startPosition;

    private static ActivitySequence? Current => ActivityManager.Instance!.Current;

    private static SongsActivity Activity => (SongsActivity)Current!.MainLoop;

    [Fact]
    public void SongLauncherOffersFiveFamiliesAndReturnsThePlayerAfterTheSong()
    {
        EnterWorld();
        Launch();
        Shot("songs-families");
        Assert.Equal(AreaNames.MusicRoom, Here.AreaName);
        // The names are read into a list before any family is opened. The next line then taps them
        // one by one while the counts are being compared.
        var families = All("SongSelectionCard/SongInfo/SongName").ConvertAll(static label => label.Get<UiText>()!.Text);
        Assert.Equal([6, 3, 6, 4, 3], families.Select(OpenFamily));

        Choose("Question", "What's this?");
        Until(static () => Sees("Items/ItemSlot1"));
        Assert.False(Child.IsActive);
        Wait(1);
        Tap("Play");
        Until(static () => Activity.Completed, 120);
        Shot("songs-over");
        UntilBackAtTheLauncher();
    }

    [Fact]
    public void SongSelectionHidesThePlayButtonWhenAnotherFamilyIsOpened()
    {
        EnterWorld();
        Launch();
        OpenFamily("Numbers");
        TapText("Count the fruit");
        Assert.True(Sees("Controls/PlayButton"));
        TapText("Question");
        // The button was visible just before, and it has to be hidden during the whole two
        // seconds, not only at the end.
        WaitChecking(seconds: 2, static () => Assert.False(Sees("Controls/PlayButton")));
    }

    [Fact]
    public void SongRestartSkipsTheSelectionScreen()
    {
        EnterWorld();
        Launch();
        Choose("Numbers", "Count the fruit");
        Until(static () => Sees("Items/ItemSlot1"));
        // Kept to tell the restarted activity from this one, as a song that is running could also
        // be the old one.
        var first = Activity;
        Tap("InGameDisplay/Button");
        Tap("RestartActivityButton");
        Until(() => Activity != first && SongPlayer.Instance is { IsRunningSong: true });
        Assert.False(Sees("SongsListing"));
        Assert.Equal("Plurals", SongPlayer.Instance!.SongVariantData.Name);
        Assert.False(Child.IsActive);
    }

    [Fact]
    public void SongLauncherOffersTheSelectionAgainAfterASongWasQuit()
    {
        EnterWorld();
        Launch();
        Choose("Numbers", "Count the fruit");
        Until(static () => Sees("Items/ItemSlot1"));
        Current!.Quit();
        UntilBackAtTheLauncher();
        // Launch returns only once the song list is visible, so this call is itself the check.
        Launch();
    }

    /// <summary>
    /// Each moment goes one stage further than the one before. For "loading" the song is quit as
    /// soon as Choose returns, before the test has seen the board.
    /// </summary>
    [Theory]
    [InlineData("selection")]
    [InlineData("loading")]
    [InlineData("board")]
    [InlineData("verse")]
    public void QuittingASongRestoresCurtainPlayerAndMuting(string moment)
    {
        EnterWorld();
        // Music is muted first because a song unmutes it. Only then can the end of the test tell a
        // restored setting from one that was never touched.
        FMODController.Instance!.SetMusicMute(true);
        Launch();
        Assert.False(FMODController.Instance.IsMusicMuted);
        if (moment != "selection")
            Choose("Yes or no", "Is it a crayon?");
        if (moment is "board" or "verse")
            Until(static () => Sees("Items/ItemSlot1"));
        if (moment == "verse")
        {
            // Ends the selection without tapping any pictures, which is enough to reach the first
            // verse.
            SongPlayer.Instance!.SelectionUI.ForceSelect();
            Until(static () => SongPlayer.Instance.CurrentVerse == 0);
        }

        Current!.Quit();
        // The activity is still current while it exits. The curtain and the player must be back at
        // this point already, before the return to the world is complete.
        Until(static () => Current!.IsExiting);
        Assert.True(Sees("MusicRoomEnvironment/Curtains"));
        Assert.True(Child.IsActive);
        UntilBackAtTheLauncher();
        Assert.True(FMODController.Instance.IsMusicMuted);
        Assert.False(Sees("SongsListing"));
        Assert.Null(Scenes.Find("Variant1"));
    }

    [Fact]
    public void ProgramRestartDuringASongRestoresTheMuting()
    {
        EnterWorld();
        FMODController.Instance!.SetMusicMute(true);
        Launch();
        Choose("Numbers", "Two red flowers");
        Until(static () => Sees("Items/ItemSlot1"));
        var isMutedAfterwards = false;
        // Reading the value in the handler demands that muting is restored by the time the
        // activity is deleted. It starts as false, so the test also fails if the handler is never
        // called.
        Activity.Deleted += _ => isMutedAfterwards = FMODController.Instance.IsMusicMuted;
        Restart();
        Assert.True(isMutedAfterwards);
        Assert.Null(SongPlayer.Instance);
        Assert.Null(Scenes.Find("Variant1"));
    }

    private void EnterWorld()
    {
        StartAndEnter(Product.WrenfoldWorld);
        // Marks the monkey's introduction as completed before the launcher is used.
        Flags.Set(InGameFlags.SongsActivity_PlayerHasCompleted_MonkeyIntroducesSongsActivity, true);
    }

    private void Launch()
    {
        var launcher = World.FindLauncher(static launcher => launcher.ActivityConfig.Type == EngineActivityType.Songs);
        _startPosition = World.Launch(launcher, new Vector3(-1.4f, 0, -0.6f));
        // The list alone is not enough, as the change of area may still be going on when it
        // appears.
        Until(static () => Sees("SongsListing") && !AreaManager.InTransition, 20);
        Wait(1);
    }

    /// <returns>The number of songs that the family shows.</returns>
    private int OpenFamily(string family)
    {
        TapText(family);
        ShotAfter("songs-family-" + family, seconds: 2.2f);
        // Counted 2.2 seconds after the tap rather than at once, since the picture is taken first.
        return All("SongSelectionVariationCard").Count;
    }

    private void Choose(string family, string song)
    {
        OpenFamily(family);
        TapText(song);
        Shot("songs-chosen");
        Tap("Controls/PlayButton");
        // Waits only until the activity has a beat. The board may appear later, so tests that need
        // it wait for it themselves.
        Until(static () => Activity.ActivityBeat != null);
    }

    private void UntilBackAtTheLauncher()
    {
        // All three are needed: the activity is gone, the area is the world again, and the change
        // of area is over.
        Until(static () => Current == null && Here.AreaName == AreaNames.World && !AreaManager.InTransition);
        Assert.True(Child.IsActive);
        Assert.InRange(Vector3.Distance(_startPosition, Child.Position), 0, 0.3f);
    }
}
