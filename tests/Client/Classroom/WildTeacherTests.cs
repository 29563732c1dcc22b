/*
 * Plays a teacher who acts at random and checks that no deed causes an error and that she can
 * always get back to the pages. Each round plays a lesson of four activities, disturbs it with
 * DoAnything, leaves it through FindBackToThePages, and then does the same on the pages. The
 * choices come from _whim, which the test seeds before anything uses it. Describe adds the current
 * state to the message of a failure.
 */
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

/// <summary>A teacher who taps and drags wherever she likes, on the pages and in lessons. WRENFOLD_SEEDS=7,8,9 plays other teachers.</summary>
public sealed class WildTeacherTests : SchoolTest
{
    private const int Rounds = 4;
    private const int DeedsOnPages = 70;
    private const int DeedsPerActivity = 50;

    /// <summary>What closes a popup or a panel, the most harmless first.</summary>
    private static readonly string[] WaysOut = ["Cancel", "CancelButton", "CloseButton", "Close", "CloseProfilePanelButton", "ButtonOne"];

    private Random _whim = null!;

    /// <summary>
    /// Each number becomes a test case of its own, and 7 is used if the variable is not set. An
    /// entry that is not a number throws.
    /// </summary>
    public static TheoryData<int> Seeds => [.. (Environment.GetEnvironmentVariable("WRENFOLD_SEEDS") ?? "7").Split(',').Select(int.Parse)];

    private static Vector2 View => GameCanvas.CanvasResolution;

    [Theory]
    [MemberData(nameof(Seeds))]
    public void NothingBreaksAndEachLessonCanBeFinished(int seed)
    {
        _whim = new Random(seed);
        // Seeded along with _whim, so that a seed which failed can be played again.
        Rand.Seed(seed);
        SignIn();
        ChooseClass("Robins");
        // Grouped by type, so that a type with many activities is drawn no more often than a rare
        // one.
        var kinds = Lessons.SelectMany(static lesson => lesson.DigitalActivities).Where(static activity => activity.IsDigitalActivity)
            .GroupBy(static activity => activity.EngineActivityType).Select(static kind => kind.ToArray()).ToArray();
        for (var round = 0; round < Rounds; round++)
        {
            // Three drawn activities come first and a fixed one last. The loop below steps through
            // the three, and the fourth is on when she may touch the bar too.
            Play([.. _whim.GetItems(kinds, 3).Select(kind => kind[_whim.Next(kind.Length)]), Lessons[0].DigitalActivities[0]]);
            for (var activity = 0; activity < 3; activity++)
            {
                // Taps on the bar could leave the activity early, so only its InfoButton is
                // allowed until the Right key moves on.
                DoAnything(DeedsPerActivity, leavesTheBarAlone: true);
                InputFeed.Key(Key.Right);
            }

            DoAnything(DeedsPerActivity);
            FindBackToThePages();
            DoAnything(DeedsOnPages);
            FindBackToThePages();
        }
    }

    private static bool IsOnTheBar(SceneObject thing) => Navigation.PlayLessons.Layout.ActivityInfoBar.GetBelow<Transform>().Contains(thing.Transform);

    private static List<SceneObject> Buttons() =>
        [.. All<UiPart>().Where(static part => part is UiControl or TeacherDashboardButton).Select(static part => part.SceneObject)];

    private Vector2 Anywhere() => new Vector2(_whim.NextSingle(), _whim.NextSingle()) * View;

    /// <summary>
    /// Falls back to any point of the view when there is nothing to choose from, as Next(0) would
    /// give an index into an empty list.
    /// </summary>
    private Vector2 AnyOf(List<SceneObject> things) => things.Count > 0 ? PlaceOf(things[_whim.Next(things.Count)]) : Anywhere();

    private Vector2 AnyPiece() => All<Collider2D>() is [_, ..] pieces ? PlaceOf(pieces[_whim.Next(pieces.Count)].Transform.Position) : Anywhere();

    private void DoAnything(int deeds, bool leavesTheBarAlone = false)
    {
        for (var deed = 0; deed < deeds; deed++)
        {
            // Of 100 draws, 50 tap a button, 20 tap a piece, 20 drag, and 5 each press Left and
            // Right. If the bar is left alone, the last 10 do nothing.
            var whim = _whim.Next(100);
            if (whim < 50)
                Tap(AnyOf(Buttons().FindAll(button => !leavesTheBarAlone || !IsOnTheBar(button) || button.Name == "InfoButton")));
            else if (whim < 70)
                Tap(AnyPiece());
            else if (whim < 90)
                Drag(AnyPiece(), AnyPiece(), _whim.Next(2, 10));
            else if (!leavesTheBarAlone)
                InputFeed.Key(whim < 95 ? Key.Left : Key.Right);
            // One deed in three is followed by a pause of up to 1.5 seconds; the others follow at
            // once, which also tries taps during transitions.
            Wait(_whim.Next(3) == 0 ? _whim.NextSingle() * 1.5f : 0);
            Assert.False(HasErrors, $"{Describe()}\n{string.Join('\n', TakeErrors().Distinct().Take(3))}");

            // She neither logs out nor ends the program.
            if (BasePopup.CurrentlyDisplayed is TPConfirmationPopup)
                Tap("Cancel");
        }
    }

    /// <summary>Does what a calm person would: closes whatever is open, and finishes the lesson.</summary>
    private void FindBackToThePages()
    {
        // The limit turns an endless search for a way out into a failure with a description.
        for (var tries = 0; tries < 40; tries++)
        {
            // A book from the web holds the lesson up until it has arrived, which takes real time.
            OpenRequests.WaitForAll(() => Frames(1, 0.0001f));
            // A reply that is still on its way may open a popup.
            UntilAnswered(static () => !Navigation.IsNavigating && !TaskExtensions.IsAnyPending && LoadingIcon.LoadCount == 0);
            // The remainder moves on to another exit with each try, so one that has no effect does
            // not block the rest: three exits are tapped as 0, 1, 2, 0. During a lesson they count
            // only while a popup is displayed.
            if (WaysOut.SelectMany(All).ToList() is [_, ..] exits && (Player == null || BasePopup.CurrentlyDisplayed != null))
                Tap(exits[tries % exits.Count]);
            else if (Player == null)
            {
                // A book that was left takes a moment to close.
                if (ActivityManager.Instance!.Current == null)
                    break;
            }
            else if (All("ReturnButton") is [var finish])
                Tap(finish);
            else
                InputFeed.Key(Key.Right);
        }

        Assert.True(Player == null && ActivityManager.Instance!.Current == null, $"Stuck: {Describe()}");
        Open("TabButtons/Library");
        // Being back is not enough: navigation must still work, and no activity may have left the
        // sound effects muted.
        Assert.True(Navigation.CurrentSection == Section.LibraryCategories && !FMODController.Instance!.IsSfxMuted, $"Deaf or mute: {Describe()}");
        Open("TabButtons/DunmarrowLessons");
    }

    private static string Describe() =>
        $"{Navigation.CurrentSection}, button {Player?.CurrentlySelectedBtn?.SceneObjectName}, activity {ActivityManager.Instance!.Current?.MainLoop}, "
        + $"popup {BasePopup.CurrentlyDisplayed}, screen {ScreenManager.Current}, buttons {string.Join(' ', Buttons().Select(static button => button.Name))}";
}
