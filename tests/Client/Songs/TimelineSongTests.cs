/*
 * Plays songs on their own and checks that board, music, picture and scene stay in step. A typical
 * test starts a song, waits for the board, picks pictures by index, presses Play, and then
 * compares the time of the music with that of the timeline or looks at objects in the scene. Clips
 * of the flow-control track, such as "choose" and "answer", give the expected times. Most tests
 * quit the song at the end, and some check what quitting or restarting leaves behind.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Songs;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Timelines;
using Client.Physicals;
using GameEngine;
using Tech.FMOD;
using Xunit;

namespace Tests.Songs;

public sealed class TimelineSongTests : PlayedSong
{
    private static SceneObject Root => Player.SongScene.Roots[0];

    [Fact]
    public void SongBoardFillsItsFirstFreeSlotAndCompletesAPartialSelection()
    {
        Start("Numbers/Plurals");
        UntilBoard();
        var board = Player.SelectionUI;
        // There are four slots, so the fifth pick has no effect.
        Pick(0, 1, 2, 3, 4);
        Assert.Equal([0, 1, 2, 3], board.ChosenItems);

        Tap("ChosenSlot2");
        Assert.Equal("?", board.Layout.ChosenSlot2TextText.Text);
        // Slot 2 is the only free one, so the new picture goes there and the others keep their
        // places.
        Pick(5);
        Assert.Equal([0, 5, 2, 3], board.ChosenItems);

        Tap("ChosenSlot1");
        Tap("ChosenSlot4");
        // Slots 1 and 4 are empty now, and picture 2 goes into the first of them although slot 3
        // holds it too. Play then fills slot 4 with a picture that has not been chosen yet.
        Pick(2);
        PressPlay();
        Assert.Equal([2, 5, 2], board.ChosenItems[..3]);
        Assert.DoesNotContain(board.ChosenItems[3], (int[])[SelectionUI.NoItem, 2, 5]);
        Quit();
    }

    [Fact]
    public void SongBoardSelectsFourDifferentPicturesIfNoneIsChosen()
    {
        Start("Question/Toys");
        UntilBoard();
        PressPlay();
        Assert.Equal(4, Player.SelectionUI.ChosenItems.Where(static item => item >= 0).Distinct().Count());
        Quit();
    }

    [Theory]
    [InlineData("Numbers/Colours")]
    [InlineData("YesNo/Let's create")]
    public void SongMusicAndPictureStartTogetherAfterALongSelection(string song)
    {
        const float FrameSeconds = 1 / 20f;
        Start(song);
        UntilBoard();
        // Three minutes at 20 frames a second are 3600 frames, long enough for a small drift
        // between music and picture to add up while the board loops.
        Frames((int)(180 / FrameSeconds), FrameSeconds);
        PressPlay();

        var verseStart = FlowClip("enter").Start;
        int? musicFrame = null;
        int? pictureFrame = null;
        for (var frame = 0; frame < 15 / FrameSeconds; frame++)
        {
            Frames(1, FrameSeconds);
            // Only the first frame at or past the start of the verse is kept for each. If either
            // never gets there in 15 seconds, its value stays null and the test fails below.
            musicFrame ??= MusicSeconds >= verseStart ? frame : null;
            pictureFrame ??= SongPlayer.CurrentSongTime >= verseStart ? frame : null;
        }

        // A difference of three frames is 0.15 seconds and still passes.
        Assert.InRange(Math.Abs(musicFrame!.Value - pictureFrame!.Value) * FrameSeconds, 0, 0.2);
        Quit();
    }

    [Fact]
    public void SongSelectionAfterTheLoopLimitWaitsForTheNextLoop()
    {
        Start("Numbers/Plurals");
        UntilBoard();
        var loopStart = FlowClip("choose").Start;
        // Past this limit a selection comes too late for the current loop. The parameter must stay
        // unset right after Play, and be set only once the song is back in the first second of the
        // "choose" clip.
        Until(static () => SongPlayer.CurrentSongTime > SongPlayer.GetLoopLimitSeconds(SongType.Numbers));
        PressPlay();
        Assert.False(Player.SongEvent.GetBool(SongPlayer.ChosenParam));
        Until(static () => Player.SongEvent.GetBool(SongPlayer.ChosenParam), 2);
        Assert.InRange(SongPlayer.CurrentSongTime, loopStart, loopStart + 1);
        Quit();
    }

    [Fact]
    public void CountingSongStopsAtTheChosenNumber()
    {
        Start("Numbers/Numbers 1-6");
        UntilBoard();
        // Pictures count from 0, so the first pick, 2, stands for the number 3. The first verse
        // must therefore reach n1 to n3, jump to the answer, and show three numerals.
        Pick(2, 0, 5, 2);
        PressPlay();
        var markers = new List<string>();
        Player.SongEvent.OnNewTimelineMarker += markers.Add;
        var jumps = new List<double>();
        SongPlayer.OnNewTimeSet += jumps.Add;
        UntilMarker("2ndVerse");
        Assert.Equal(["n1", "n2", "n3"], markers.Where(static marker => marker[0] == 'n'));
        Assert.Contains(FlowClip("answer").Start, jumps);
        // Numerals that are not shown yet have a scale near zero, so size tells which are visible.
        Assert.Equal(3, All("Numeral").Count(static numeral => numeral.Transform.Scale.X > 0.01f));
        Quit();
    }

    [Fact]
    public void SongPauseHoldsMusicAnimationsAndCamera()
    {
        Start("Question/These and those");
        UntilBoard();
        PressPlay();
        // Waits until the scene has animations, as otherwise there might be nothing for the pause
        // to hold.
        Until(static () => Root.GetBelow<ClipPlayer>().Count > 0);
        Wait(0.5f);
        Sequence.Suspend();
        // Gives the pause a moment to take effect before the values are taken, since they must
        // then stay exactly equal for three seconds.
        Wait(0.2f);
        var music = MusicSeconds;
        var places = Places();
        Wait(3);
        Assert.Equal(music, MusicSeconds);
        Assert.Equal(places, Places());

        Sequence.Resume();
        Wait(1);
        Assert.InRange(MusicSeconds - music, 0.8, 1.2);
        Assert.Equal(MusicSeconds, SongPlayer.CurrentSongTime, tolerance: 0.15);
        Assert.NotEqual(places, Places());
        Quit();

        // The camera comes first, then each part of the scene. Equal lists mean that nothing
        // moved, while unequal ones need only a single part to have moved.
        static List<Vector3> Places() =>
            [GameCamera.VirtualCameraRender.Transform.Position, .. Root.GetBelow<Transform>().Select(static part => part.Position)];
    }

    [Fact]
    public void SongPauseAtTheEndOfTheLoopDoesNotFreezeThePicture()
    {
        Start("Numbers/Plurals");
        UntilBoard();
        // Pauses 0.04 seconds before the loop ends, so that the jump back falls close to the
        // pause. Afterwards the picture must follow the music again.
        Until(static () => MusicSeconds > FlowClip("choose").End - 0.04);
        Sequence.Suspend();
        Wait(1);
        Sequence.Resume();
        Wait(1);
        Assert.Equal(MusicSeconds, SongPlayer.CurrentSongTime, tolerance: 0.15);
        Quit();
    }

    [Fact]
    public void SongClothCoversThePictureAgainInEveryVerse()
    {
        Start("YesNo/Intro to negatives");
        UntilBoard();
        Pick(1, 1, 0, 0);
        PressPlay();
        // Three of the four verses are checked: picture 1 gives a shake of the head and picture 0
        // a nod. The cloth must be back at full height for each question, and gone half a second
        // into the answer.
        foreach (var (verse, gesture) in ((string[])["YesNoShake", "YesNoShake", "YesNoNod"]).Index())
        {
            Until(() => Player.CurrentVerse == verse && SongPlayer.CurrentSongTime > FlowClip("ask").Start);
            Assert.InRange(ClothHeight(), 0.9f, 1.1f);
            Until(static () => SongPlayer.CurrentSongTime > FlowClip("answer").Start + 0.5);
            Assert.Equal(0, ClothHeight(), tolerance: 0.01f);
            Assert.EndsWith(gesture, Player.SongSceneManager!.KidAnimationDebugMessages["answerer avatar (Dynamic)"]);
        }

        Quit();

        // The objects are looked up at each call because they belong to the current verse.
        static float ClothHeight() => SongPlayer.GetDynamicObjectsForCurrentVerse()[0].Require("Cloth").Transform.LocalScale.Y;
    }

    [Fact]
    public void SongRestartUsesTheNewSceneAndKeepsTheMusicAudible()
    {
        FMODController.Instance!.SetMusicMute(true);
        Start("Question/People");
        UntilBoard();
        var firstScene = Player.SongScene;
        Sequence.Restart();
        // The old player may still be running just after the restart, so the wait also asks for a
        // different scene.
        Until(() => SongPlayer.Instance is { IsRunningSong: true } player && player.SongScene != firstScene);
        Assert.False(firstScene.IsLoaded);
        Assert.False(FMODController.Instance.IsMusicMuted);

        UntilBoard();
        // One pick is enough, as it fills the first slot and so decides the first verse.
        Pick(5);
        PressPlay();
        Until(static () => Player.CurrentVerse == 0);
        Until(static () => Sees("HatKing"), 2);
        Quit();
    }

    [Fact]
    public void SongQuitRestoresEverythingThatTheSongHasChanged()
    {
        FMODController.Instance!.SetMusicMute(true);
        var activeScene = Scenes.Active;
        Start("Question/People");
        UntilBoard();
        // These two checks show that the song did change the muting and the active scene; without
        // them the checks after quitting could pass for no reason.
        Assert.False(FMODController.Instance.IsMusicMuted);
        Assert.NotSame(activeScene, Scenes.Active);
        Quit();
        Assert.True(FMODController.Instance.IsMusicMuted);
        Assert.Same(activeScene, Scenes.Active);
        Assert.Null(SongPlayer.Instance);
        Assert.Null(NewSongActivityBeat.Current);
    }

    [Fact]
    public void SongPausedWhileLoadingStartsOnlyAfterResuming()
    {
        const int LastPauseFrame = 8;
        // Pauses after 0 to 8 frames, one song each, to meet loading at different stages. A paused
        // song must not start within four seconds, and must reach its intro after resuming.
        for (var frames = 0; frames <= LastPauseFrame; frames++)
        {
            Start("Numbers/Plurals");
            Frames(frames);
            Sequence.Suspend();
            Wait(4);
            Assert.False(SongPlayer.Instance is { IsRunningSong: true });

            Sequence.Resume();
            Until(static () => SongPlayer.Instance is { LastHitMarker: "Intro" });
            Quit();
        }
    }

    [Fact]
    public void SongCanBeQuitWhileLoading()
    {
        var activeScene = Scenes.Active;
        var hasStarted = false;
        // The first eight frames are all tried, and of the later ones fewer and fewer.
        for (var frames = 0; !hasStarted; frames += 1 + frames / 8)
        {
            Start("YesNo/Yes-no with adj");
            Frames(frames);
            hasStarted = SongPlayer.Instance is { IsRunningSong: true };
            Quit();
            Assert.Same(activeScene, Scenes.Active);
        }
    }
}
