/*
 * Plays the roll call of a lesson from the choice of the class to the marked cards, then moves on
 * with the right key and back with the left one. The marks are checked on the screen and in
 * PlayLessons.
 */
using System.Linq;
using Client.Account;
using GameEngine;
using Tests.Classroom;
using Velmont.Wrenfold.Shared.Classroom;
using Xunit;

namespace Tests.Activities;

public sealed class RollCallTests : SignedInClassroomTestBase
{
    [Fact]
    public void RollCallKeepsTappedStudentsMarkedForTheLesson()
    {
        SignIn();
        ChooseClass("Robins");
        Open("TabButtons/MyClasses");
        Open("NextLessonBox/StartButton");
        Open("Button1");
        UntilActivityIsOn();
        Until(static () => Shows("0/6"));
        // Only one of the characters stands beside the board.
        Assert.Single(Find("RollCallUI/Character").Transform.Children, static friend => friend.SceneObject.Active);

        // The second tap marks a pupil as absent.
        foreach (var card in new[] { 0, 1, 1, 4 })
            Tap(All("StudentCard")[card]);
        ShotAfter("roll-call", seconds: 0.6f);
        // Cards 0 and 4 were tapped once and count as present. Card 1 was tapped twice and does
        // not, which makes 2 of 6.
        Assert.True(Shows("2/6"));
        Assert.Equal(
            [RollCallStatus.Present, RollCallStatus.Absent, RollCallStatus.NotSpecified],
            Pellora.ClassroomService!.SelectedClass!.Enrollment.Take(3).Select(static pupil => Navigation.PlayLessons.GetStudentRollCallStatus(pupil.Id)));

        InputFeed.Key(Key.Right);
        Wait(1);
        UntilActivityIsOn();
        // The cards must be gone first, or the check after the return could be met by the old
        // screen.
        Assert.Empty(All("StudentCard"));
        InputFeed.Key(Key.Left);
        Until(static () => Shows("2/6") && All("StudentCard/Flag").Count == 2, seconds: 10);
    }
}
