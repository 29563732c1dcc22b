using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Utility;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using Tech.Pellora;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

/// <summary>Uses the classroom by tapping and dragging at random, on its pages and in lessons. WRENFOLD_SEEDS=7,8,9 runs it with other seeds.</summary>
public sealed class RandomTeacherTests : SignedInClassroomTestBase
{
    private const int Rounds = 4;
    private const int GamesPerRound = 3;
    private const int TapsOnPages = 70;
    private const int TapsPerActivity = 50;

    // The shares of the actions. The others press an arrow key, unless the activity bar is skipped.
    private const int ButtonTapPercent = 50;
    private const int PieceTapPercent = 20;
    private const int PieceDragPercent = 20;

    /// <summary>The names of the buttons that close a popup or a panel, the most harmless first.</summary>
    private static readonly string[] CloseButtonNames = ["Cancel", "CancelButton", "CloseButton", "Close", "CloseProfilePanelButton", "ButtonOne"];

    private Random _random = null!;

    public static TheoryData<int> Seeds => SeedsOr(7);

    private static Vector2 ViewSize => GameCanvas.CanvasResolution;

    [Theory]
    [MemberData(nameof(Seeds))]
    public void RandomTapsInTheClassroomCauseNoErrorAndLessonsCanBeFinished(int seed)
    {
        _random = new Random(seed);
        Rand.Seed(seed);
        SignIn();
        ChooseClass("Robins");
        var kinds = Lessons.SelectMany(static lesson => lesson.DigitalActivities).Where(static activity => activity.IsDigitalActivity)
            .GroupBy(static activity => activity.EngineActivityType).Select(static kind => kind.ToArray()).ToArray();
        for (var round = 0; round < Rounds; round++)
        {
            var games = _random.GetItems(kinds, GamesPerRound).Select(kind => kind[_random.Next(kind.Length)]);
            // The lesson ends with an activity that is no game. During that one, taps may also choose any other activity.
            Play([.. games, Lessons[0].DigitalActivities[0]]);
            for (var game = 0; game < GamesPerRound; game++)
            {
                TapOrDragAtRandom(TapsPerActivity, skipsActivityBar: true);
                InputFeed.Key(Key.Right);
            }

            TapOrDragAtRandom(TapsPerActivity);
            ReturnToThePages();
            AssertPagesWork();
            TapOrDragAtRandom(TapsOnPages);
            ReturnToThePages();
            AssertPagesWork();
        }
    }

    private static bool IsOnActivityBar(SceneObject item) => Navigation.PlayLessons.Layout.ActivityInfoBar.GetBelow<Transform>().Contains(item.Transform);

    private static List<SceneObject> Buttons() =>
        [.. All<UiPart>().Where(static part => part is UiControl or TeacherDashboardButton).Select(static part => part.SceneObject)];

    private Vector2 RandomPoint() => new Vector2(_random.NextSingle(), _random.NextSingle()) * ViewSize;

    private Vector2 PointOfRandom(List<SceneObject> items) => items.Count > 0 ? PlaceOf(items[_random.Next(items.Count)]) : RandomPoint();

    private Vector2 PointOfRandomPiece()
    {
        var pieces = All<Collider2D>();
        return pieces.Count > 0 ? PlaceOf(pieces[_random.Next(pieces.Count)].Transform.Position) : RandomPoint();
    }

    private void TapOrDragAtRandom(int count, bool skipsActivityBar = false)
    {
        for (var i = 0; i < count; i++)
        {
            var choice = _random.Next(100);
            if (choice < ButtonTapPercent)
                Tap(PointOfRandom(Buttons().FindAll(button => !skipsActivityBar || !IsOnActivityBar(button) || button.Name == "InfoButton")));
            else if (choice < ButtonTapPercent + PieceTapPercent)
                Tap(PointOfRandomPiece());
            else if (choice < ButtonTapPercent + PieceTapPercent + PieceDragPercent)
                Drag(PointOfRandomPiece(), PointOfRandomPiece(), _random.Next(2, 10));
            else if (!skipsActivityBar)
                InputFeed.Key(_random.Next(2) == 0 ? Key.Left : Key.Right);
            Wait(_random.Next(3) == 0 ? _random.NextSingle() * 1.5f : 0);
            if (HasErrors)
                Assert.Fail($"{Describe()}\n{string.Join('\n', TakeErrors().Distinct().Take(3))}");

            // Confirming would log out, end the program, or restart it in another language.
            if (BasePopup.CurrentlyDisplayed is TPConfirmationPopup)
                Tap("Cancel");
        }
    }

    /// <summary>Closes whatever is open, and finishes the lesson.</summary>
    private void ReturnToThePages()
    {
        const int MaxSteps = 40;
        for (var step = 0; step < MaxSteps; step++)
        {
            // A storybook from the web blocks the lesson until it has arrived, which takes real time.
            OpenRequests.WaitForAll(() => Frames(1, WaitingFrameSeconds));
            // A pending reply may still open a popup.
            UntilAnswered(static () => !Navigation.IsNavigating && !TaskExtensions.IsAnyPending && LoadingIcon.LoadCount == 0);
            var closeButtons = CloseButtonNames.SelectMany(All).ToList();
            var mayClose = Player == null || BasePopup.CurrentlyDisplayed != null;
            if (mayClose && closeButtons.Count > 0)
                Tap(closeButtons[step % closeButtons.Count]);
            else if (Player != null)
                GoOnInLesson();
            // An activity that was left takes a moment to close.
            else if (ActivityManager.Instance!.Current == null)
                break;
        }
    }

    /// <summary>Checks that no lesson or activity is left, that the pages open and that the sound is on.</summary>
    private void AssertPagesWork()
    {
        Assert.True(Player == null, $"Stuck in a lesson: {Describe()}");
        Assert.True(ActivityManager.Instance!.Current == null, $"Stuck in an activity: {Describe()}");
        Open("TabButtons/Library");
        Assert.True(Navigation.CurrentSection == Section.LibraryCategories, $"The library did not open: {Describe()}");
        Assert.False(FMODController.Instance!.IsSfxMuted, $"The sound is muted: {Describe()}");
        Open("TabButtons/DunmarrowLessons");
    }

    /// <summary>Skips an activity, or leaves the lesson at its end.</summary>
    private void GoOnInLesson()
    {
        if (All("ReturnButton") is [var finish])
            Tap(finish);
        else
            InputFeed.Key(Key.Right);
    }

    private static string Describe() =>
        $"{Navigation.CurrentSection}, button {Player?.CurrentlySelectedBtn?.SceneObjectName}, activity {ActivityManager.Instance!.Current?.MainLoop}, "
        + $"popup {BasePopup.CurrentlyDisplayed}, screen {ScreenManager.Current}, buttons {string.Join(' ', Buttons().Select(static button => button.Name))}";
}
