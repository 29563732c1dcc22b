/*
 * Plays lessons as a guest and checks what happens around their activities: the move from card to
 * card, pausing, muting, menus, the end, memory and a restart. Tests start a lesson from its card,
 * from the library or with Play, which takes the activities directly. They read its state through
 * Selected, the name of the current card, and Game, the running game. A game starts and ends over
 * several frames, so tests wait with Until before they compare it.
 */
using System;
using System.Linq;
using System.Runtime.CompilerServices;
using Client.Account;
using Client.Activities;
using Client.Activities.DigitalActivities.SameOrDifferent;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Screens.Common;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Xunit;

namespace Tests.Classroom;

public sealed class LessonTests : ClassroomTestBase
{
    /// <summary>The number of measured frames that may allocate.</summary>
    /// <remarks>The renderer fills its buffers in the first frames that are drawn, and the music now and then prepares its next bars.</remarks>
    private const int MostAllocatingFrames = 6;

    /// <summary>
    /// Null when no lesson is being played.
    /// </summary>
    private static string? Selected => Player?.CurrentlySelectedBtn?.SceneObjectName;

    /// <summary>
    /// Null while the selected activity has no game, which the tests use to tell the two kinds
    /// apart.
    /// </summary>
    private static ActivitySequence? Game => ActivityManager.Instance!.Current;

    [Fact]
    public void LessonCanBePlayedFromItsCardToItsEnd()
    {
        EnterAsGuest();
        OpenFirstLevel();
        var trail = Trail;
        Open("StartButton");
        // First, a popup lists the materials that the teacher needs.
        Assert.True(Shows("A bag"));
        Open("Button1");
        UntilActivityIsOn();
        Assert.True(Shows("Hello!"));
        Assert.True(TeacherPlatform.IsRunningLessonPlay);

        // Opening the lesson has already started the first activity, so the loop begins with the
        // second.
        foreach (var activity in Lessons[0].DigitalActivities.Skip(1))
        {
            Open($"LessonContainer/{activity.Name}");
            UntilActivityIsOn();
            Shot($"lesson-{activity.GetSafeName()}");
            Assert.Equal(activity.Name, Selected);
            // An activity without a game must leave no game behind; only such an activity shows
            // the display that the next check counts.
            Assert.Equal(activity.IsDigitalActivity ? activity.EngineActivityType : null, Game?.Type);
            Assert.Equal(activity.IsDigitalActivity, All("ActivityDisplay").Count == 0);
        }

        Open("RightArrow");
        Open("END");
        Shot("lesson-end");
        Open("ReturnButton");
        Assert.Equal(Section.LevelLessonSelect, Navigation.CurrentSection);
        Assert.Equal(trail, Trail);
        // The lesson must leave the full viewport and the banner as they were, and no player
        // instance.
        Assert.Equal(GameCanvas.FullViewPort, GameCanvas.CanvasCamera.Viewport);
        Assert.Equal(Banner.DisplayType.Banner, Navigation.Banner.CurrentDisplay);
        Assert.Null(Player);
    }

    [Fact]
    public void LessonIsReleasedFromMemoryAfterItsEnd()
    {
        EnterAsGuest();
        // Only a weak reference comes back, so it can't itself keep the player alive.
        var lesson = PlayBriefly();
        Wait(1);
        GC.Collect();
        Assert.False(lesson.IsAlive);
    }

    [Fact]
    public void SoundEffectsAreMutedOnlyDuringActivitiesWithoutAGame()
    {
        EnterAsGuest();
        var activities = Lessons[0].DigitalActivities;
        // The activity without a game comes first, so that one step to the right goes from muted
        // to audible.
        Play(activities.First(static activity => !activity.IsDigitalActivity), activities.First(static activity => activity.IsDigitalActivity));
        Assert.True(FMODController.Instance!.IsSfxMuted);
        // If the muting were stored, it would outlast a lesson that is cut short.
        Assert.True(DevicePrefs.GetBool("sound_enabled", true));
        InputFeed.Key(Key.Right);
        Until(static () => Game is { IsMainLoopRunning: true });
        Assert.False(FMODController.Instance!.IsSfxMuted);
    }

    [Fact]
    public void LessonGamePausesBehindItsInstructions()
    {
        EnterAsGuest();
        // A second activity follows, which the arrow key below would reach if it weren't blocked.
        Play(Lessons[0].DigitalActivities.First(static activity => activity.IsDigitalActivity), Lessons[0].DigitalActivities[0]);
        var game = Game!;
        Open("InfoButton");
        // The arrow keys must not change the activity meanwhile.
        InputFeed.Key(Key.Right);
        Settle();
        Assert.True(game.IsSuspended);
        Open("ActivityInstructionsPopup/CloseButton");
        Assert.False(game.IsSuspended);
        Assert.False(game.IsDeleted);
    }

    [Fact]
    public void LessonAdvancesOnceWhenAGameIsSkippedOrEnds()
    {
        EnterAsGuest();
        var game = Lessons[0].DigitalActivities.First(static activity => activity.IsDigitalActivity);
        // The same game stands here twice and a third activity follows, so a double advance would
        // end at "Hello" instead of the second game.
        Play(game, game, Lessons[0].DigitalActivities[0]);
        var first = Game!;

        // Advancing by hand must not also count as the end of the game, which would advance twice.
        InputFeed.Key(Key.Right);
        // Both games have the same name, so only the object shows that the second one runs.
        Until(() => Game is { IsMainLoopRunning: true } && Game != first);
        Assert.Equal(game.Name, Selected);

        // This ends the game from within instead of by a key, and must lead to the next activity.
        Game!.MainLoop.StopActivity();
        Until(static () => Selected == "Hello" && Game == null);
    }

    [Fact]
    public void LessonGameReactsToTaps()
    {
        var game = (SameOrDifferentActivity)PlaySameOrDifferent(times: 1).MainLoop;
        Until(() => game.Asked != null);
        // Taps the right answer for whatever the game has asked, so the result doesn't depend on
        // chance.
        Tap(game.Asked!.Same ? "SameButton" : "DifferentButton");
        Assert.Single(All("Checked"));
    }

    [Fact]
    public void LessonGameCanBeRestartedInItsMenu()
    {
        var sequence = PlaySameOrDifferent(times: 1);
        var game = sequence.MainLoop;
        Open("InGameDisplay/Button");
        Open("RestartActivityButton");
        // A restart keeps the sequence and replaces its main loop, so the loop is what must
        // differ.
        Until(() => sequence.MainLoop != game && sequence.IsMainLoopRunning);
        Assert.False(FMODController.Instance!.IsSfxMuted);
        Assert.Empty(All("ActivityDisplay"));
    }

    [Fact]
    public void ButtonsOfTheLessonCloseTheMenuOfItsGame()
    {
        var game = PlaySameOrDifferent(times: 2);
        Open("InGameDisplay/Button");
        // The card of the running game only closes the menu and lets the game go on.
        Open($"LessonContainer/{Selected}");
        Assert.False(CommonUI.IsInGameMenuOpen);
        Assert.False(game.IsSuspended);

        Open("InGameDisplay/Button");
        // The cards share a name, so index 1 picks the second, which starts a new game.
        Open($"LessonContainer/{Selected}", 1);
        Until(() => Game is { IsMainLoopRunning: true } && Game != game);
        Assert.False(CommonUI.IsInGameMenuOpen);
    }

    [Fact]
    public void LessonContinuesWhenAGameIsQuitInItsMenu()
    {
        PlaySameOrDifferent(times: 1);
        Open("InGameDisplay/Button");
        Shot("lesson-menu");
        Open("QuitActivityButton");
        // The lesson has one game, so the step after it is the end.
        Until(static () => Selected == "END" && Game == null);
    }

    [Fact]
    public void IdleClassroomAllocatesInHardlyAnyFrame()
    {
        EnterAsGuest();
        OpenFirstLevel();
        // The page of lessons is measured at rest, and then an activity: at most 6 of 60 frames
        // may allocate each time.
        Assert.InRange(CountAllocatingFrames(), 0, MostAllocatingFrames);
        Play(Lessons[0].DigitalActivities[0]);
        Assert.InRange(CountAllocatingFrames(), 0, MostAllocatingFrames);

        int CountAllocatingFrames() => MeasureAllocations(frameCount: 60).Count(static bytes => bytes > 0);
    }

    [Fact]
    public void EveryActivityTypeCanBeStartedAndLeftInOneLesson()
    {
        EnterAsGuest();
        // The first activity of each type is enough, so the lesson has one card per type.
        var games = Lessons.SelectMany(static lesson => lesson.DigitalActivities).Where(static activity => activity.IsDigitalActivity)
            .DistinctBy(static activity => activity.EngineActivityType).ToArray();
        Play(games);
        foreach (var game in games)
        {
            // The game before may still be running or quitting, so the name of the card is checked
            // too.
            Until(() => Game is { IsMainLoopRunning: true, IsQuiting: false } && Selected == game.Name, what: $"{game} runs");
            ShotAfter($"game-{game.EngineActivityType}", seconds: 1.5f);
            InputFeed.Key(Key.Right);
        }

        Until(static () => Selected == "END" && Game == null);
        // Without an asset host, the video and the storybook from the web report that they are missing.
        ClaimErrors("can't be played|null or empty json string");
    }

    [Fact]
    public void RestartDuringAGameFromTheLibraryLeavesAWorkingClassroom()
    {
        EnterAsGuest();
        Open("TabButtons/Library");
        // The first category leads to its subcategories, and the second to the activities.
        Open("LibraryCategory");
        Open("LibraryCategory");
        Open("PreviewButton");
        Open("PlayNow");
        Until(static () => Game is { IsMainLoopRunning: true });

        Restart();
        UntilWelcomed();
        // A restart in mid-game must leave neither the game's viewport nor a second classroom
        // scene.
        Assert.Equal(GameCanvas.FullViewPort, GameCanvas.CanvasCamera.Viewport);
        Assert.Single(Scenes.Loaded, static scene => scene.Name == TeacherPlatform.SceneName);
        OpenFirstLevel();
        Assert.True(Shows("Lesson 1"));
    }

    /// <summary>Plays and ends a lesson. This is a method of its own, so that none of the test's variables refers to the lesson any more.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference PlayBriefly()
    {
        Play(Lessons[0].DigitalActivities[0]);
        var lesson = new WeakReference(Player);
        Open("InfoButton");
        Open("ActivityInstructionsPopup/CloseButton");
        Open("END");
        Open("ReturnButton");
        Assert.Null(Player);
        return lesson;
    }

    /// <summary>Plays a lesson that consists of one game several times, and starts the first round.</summary>
    private ActivitySequence PlaySameOrDifferent(int times)
    {
        EnterAsGuest();
        var game = Lessons.SelectMany(static lesson => lesson.DigitalActivities)
            .First(static activity => activity.EngineActivityType == EngineActivityType.SameAndDifferent);
        Play([.. Enumerable.Repeat(game, times)]);
        Tap("Modal/Button");
        return Game!;
    }
}
