/*
 * Checks the bar of activity cards in a running lesson. One test goes through a lesson with an
 * activity that can't start, up to the posted result. The other measures where the cards stand
 * when the bar scrolls and a card is removed, and reaches the bar through a private field of the
 * player.
 */
using System;
using System.Linq;
using System.Runtime.CompilerServices;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Sections.DIYLessons;
using Client.TeacherPlatform.Sections.PlayLessons;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.Classroom;

public sealed class LessonBarTests : SchoolTest
{
    private static ActivityInfoBar Bar => BarOf(Player!);

    [Fact]
    public void ALessonGoesOnPastAnActivityThatCantBeStarted()
    {
        SignIn();
        ChooseClass("Robins");
        var lesson = Lessons[0];
        var missing = lesson.DigitalActivities.Find(static activity => activity.IsDigitalActivity)!;
        // Without its configuration the activity can't be started, though its card stays in the
        // lesson.
        ActivityConfigurations.GetInstance().Collection.Remove(missing.EngineActivityType);
        Navigation.NavigateTo(new NavigationPackage { Section = Section.PlayLessons, Lesson = lesson });
        Frames(3);
        Shot("lesson-loading");
        UntilActivityIsOn();

        Open($"LessonContainer/{missing.Name}");
        UntilActivityIsOn();
        Assert.Single(TakeErrors().Distinct());
        Assert.Null(ActivityManager.Instance!.Current);
        var next = lesson.DigitalActivities[lesson.DigitalActivities.IndexOf(missing) + 1];
        Open($"LessonContainer/{next.Name}");
        UntilActivityIsOn();
        Assert.Equal(next.Name, Player!.CurrentlySelectedBtn!.SceneObjectName);

        Open("RightArrow");
        Open("END");
        Tap("ReturnButton");
        UntilAnswered(static () => Player == null);
        Assert.Equal(lesson.DigitalActivities.Count, ((JArray)Assert.Single(PostedLessons())["Activities"]!).Count);
    }

    [Fact]
    public void TheBarScrollsByThreeCardsAndClosesTheGapOfARemovedOne()
    {
        SignIn();
        ChooseClass("Robins");
        var activity = Lessons[0].DigitalActivities[0];
        Play([.. Enumerable.Repeat(activity, 8)]);
        Assert.Equal(109, XOf(0));
        Assert.False(Bar.LeftArrow.IsActive);

        Open("RightArrow");
        // 109 - 50 - 388 = -329 is the right end of the bar, as the right arrow is then off. Going
        // back adds 388 and ends at 59, not at 109.
        Assert.Equal(109 - 50 - 388, XOf(0));
        Assert.True(Bar.LeftArrow.IsActive && !Bar.RightArrow.IsActive);
        Open("LeftArrow");
        Assert.Equal(59, XOf(0));

        Bar.RemoveActivityInfoItem(2, deleteImmediately: true);
        Wait(0.1f);
        // The card after the removed one slides from 59 + 3 * 159 = 536 to 59 + 2 * 159 = 377, so
        // at this moment it must be strictly between them.
        Assert.InRange(XOf(2), 59 + 2 * 159 + 1, 59 + 3 * 159 - 1);
        Wait(0.2f);
        Assert.Equal(59 + 2 * 159, XOf(2));
    }

    /// <summary>
    /// The name must match the private field exactly, or the call throws at run time.
    /// </summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_activityBar")]
    private static extern ref ActivityInfoBar BarOf(ActivityPlayer player);

    private static float XOf(int card) =>
        MathF.Round(Bar.Layout.LessonContainer.Transform.Child(card).UiRect!.AnchoredPosition.X);
}
