/*
 * Drives the teacher platform through its automation, AutoTP, and compares the lessons it teaches
 * with the history requests that reach the backend. A run signs in, waits for a class and then
 * teaches in laps; control passes to the client by setting a goal and playing until a condition
 * holds. ObserveLesson is polled during that play and fills the two flags that the closing
 * assertions read. The second test teaches nothing and checks in which section a goal comes to
 * rest.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.CompilerServices;
using Client.Account;
using Client.Activities;
using Client.Learning;
using Client.TeacherPlatform;
using Client.TeacherPlatform.CourseData;
using Client.TeacherPlatform.Sections.PlayLessons;
using Client.TeacherPlatform.Utility;
using Client.UIs.DebugMenu;
using Newtonsoft.Json.Linq;
using Tests.Support;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.AutoplayClassroom;

public sealed class ClassroomRun : AutoplayTestBase
{
    private const int LessonsPerLap = 3;

    private readonly List<Guid> _taughtLessons = [];
    private bool _sawRollCall;
    private bool _sawMaterials;

    private static TeacherPlatformNavigation Navigation => TeacherPlatform.Instance!.Navigation;

    /// <summary>
    /// The query runs when it is enumerated, so the assertion sees the requests recorded by then. A
    /// body without a LessonId makes the cast throw instead of being skipped.
    /// </summary>
    private IEnumerable<Guid> PostedLessons => Backend.Requests
        .Where(static request => request.Method == "POST" && request.Address.EndsWith("/History"))
        .Select(static request => (Guid)JObject.Parse(request.Body)["LessonId"]!);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void AutoTPTeachesTheScheduleAndPostsEachLessonOnce(int seed)
    {
        ChooseClass(seed);
        // Two laps run even if no time is left, which makes at least six lessons.
        for (var lap = 0; lap < 2 || HasTimeLeft; lap++)
        {
            for (var lesson = 0; lesson < LessonsPerLap; lesson++)
                TeachLesson();
            Reach(AutoTP.TPGoal.Idle, Section.LevelSelect);
            CheckForLeaks();
        }

        // Order and number count too: a lesson that is posted twice, left out or posted out of
        // turn fails here.
        Assert.Equal(_taughtLessons, PostedLessons);
        // A class of one pupil, or of none, needs no roll call.
        Assert.Equal(Pellora.ClassroomService!.SelectedClass!.Enrollment.Count() > 1, _sawRollCall);
        Assert.True(_sawMaterials, "No lesson had materials.");
    }

    [Fact]
    public void AutoTPReachesTheSectionOfItsGoalAndStaysThere()
    {
        ChooseClass(seed: 1);
        Reach(AutoTP.TPGoal.PlayRandomCustomLessons, Section.MyLessonsSection);
        Reach(AutoTP.TPGoal.RunThroughCurriculum, Section.LevelSelect);
        Reach(AutoTP.TPGoal.PlayRandomCustomLessons, Section.MyLessonsSection);
        Reach(AutoTP.TPGoal.Idle, Section.LevelSelect);
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_historyQueue")]
    private static extern ref List<HistoricalLesson> HistoryOf(ClassStore store);

    private void ChooseClass(int seed)
    {
        SignIn(Product.WrenfoldTeacherPlatform, "head", seed);
        PlayUntil(static () => TeacherPlatform.CurrentClass != null);
        Note($"Class {TeacherPlatform.CurrentClass!.Name}");
    }

    private void TeachLesson()
    {
        // Before the first lesson the class keeps the course it already has. Later, a missing next
        // lesson means that the schedule is used up.
        if (_taughtLessons.Count > 0 && TeacherPlatform.Instance!.LessonScheduler.NextLesson == null)
            BeginNextCourse();
        AutoTP.CurrentGoal = AutoTP.TPGoal.TeachSchedule;
        PlayUntil(ObserveLesson, "the start of a lesson");
        var lesson = Navigation.CurrentNavigationPackage!.Lesson!;
        Note($"Lesson \"{lesson.FullDisplayName}\"");
        _taughtLessons.Add(lesson.Guid);
        // Polling ObserveLesson until the end also catches materials and roll calls that appear in
        // mid-lesson.
        PlayUntil(() => !ObserveLesson(), "the end of the lesson");
    }

    /// <summary>A long run outlasts any course, so the class forgets what it was taught and goes on with the next one.</summary>
    private void BeginNextCourse()
    {
        Reach(AutoTP.TPGoal.Idle, Section.LevelSelect);
        var scheduler = TeacherPlatform.Instance!.LessonScheduler;
        var courses = UserCourseData.GetCoursesThatUserCanSchedule().Where(static course => course.Levels.Count > 0).ToList();
        // Wraps round: with three courses, index 2 leads to (2 + 1) % 3 = 0. If the scheduled
        // course is not in the list, IndexOf gives -1 and the first course is taken.
        var next = courses[(courses.IndexOf(scheduler.ScheduledCourse!) + 1) % courses.Count];
        // The accessor returns a reference to the store's own list, so this empties it in place,
        // before the new schedule is built.
        HistoryOf((ClassStore)Pellora.ClassroomService!.SelectedClass!).Clear();
        scheduler.SetSelectedCourse(next, TeacherPlatform.CurrentClass!, buildSchedule: true);
        Note($"Course \"{next.DisplayName}\"");
        Play(seconds: 1);
    }

    /// <summary>Remembers whether materials or the roll call are on the screen, and returns whether a lesson is being taught.</summary>
    private bool ObserveLesson()
    {
        // The |= keeps a sighting after the popup has gone, so the flags speak for the whole run
        // and not for one lesson.
        _sawMaterials |= BasePopup.CurrentlyDisplayed is GenericClassroomPopup;
        // Some lessons contain a roll call of their own, for every class.
        var beginsWithRollCall = Navigation.PlayLessons.ShiftActivityIndex > 0;
        _sawRollCall |= beginsWithRollCall && ActivityManager.Instance?.Current is { Type: EngineActivityType.RollCall, IsMainLoopRunning: true };
        return Navigation.CurrentSection == Section.PlayLessons && PlayLessonsSection.ActivityPlayerInstance != null;
    }

    private void Reach(AutoTP.TPGoal goal, Section section)
    {
        AutoTP.CurrentGoal = goal;
        // The pattern does not match while Navigation is null, so CurrentSection is not read then.
        PlayUntil(() => Navigation is { IsNavigating: false } && Navigation.CurrentSection == section, seconds: 30, $"{goal} reaches {section}");
        // Arrival alone is not enough: the same package must still be current after five more
        // seconds.
        var arrival = Navigation.CurrentNavigationPackage;
        Play(seconds: 5);
        Require(Navigation.CurrentNavigationPackage == arrival, $"{goal} does not rest in {section}");
    }
}
