/*
 * Checks on which dates a class gets the lessons of its course, and how taught lessons, class days
 * and school terms change this. The constructor makes a course of six lessons named 1 to 6, signs
 * in as an offline guest and selects a class. A test may then add history, class days or terms,
 * which has to happen before it calls BuildSchedule, and finally reads the results from the
 * scheduler. Schedule turns the planned dates into one line of text for comparison.
 */
using System;
using System.Collections;
using System.Linq;
using Client;
using Client.Account;
using Client.Classroom.Curriculum;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Levels;
using Client.TeacherPlatform.Utility;
using Tech.Flow;
using Tech.Pellora;
using Tests.Support;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using WrenfoldTools.Bench;
using Xunit;

namespace Tests.Curriculum;

/// <summary>Tests of the dates of scheduled lessons. The clock starts on Tuesday, 1 September 2026, at nine.</summary>
public sealed class LessonSchedulerTests : HostTestBase
{
    private readonly LessonScheduler _scheduler = new();
    private readonly TaughtClass _class = new();
    private readonly CurriculumCourse _course;

    public LessonSchedulerTests()
    {
        var level = new CurriculumLevel { ID = Guid.NewGuid().ToString(), Lessons = [.. Enumerable.Range(1, 6).Select(Lesson)] };
        // The six lessons are in a single level, so the position of a lesson in GetAllLessons is
        // its name minus one. Taught relies on this.
        _course = new CurriculumCourse { ID = Guid.NewGuid().ToString(), Levels = [new Level(level)] };
        WrenfoldApp.BuildManifest = new BuildManifest { Product = Product.WrenfoldTeacherPlatform };
        var start = new Coroutine(StartAsGuest);
        // The class is selected on ClassroomService, so the constructor first waits until the
        // sign-in has ended.
        UntilInRealTime(() => start.IsDeleted);
        Pellora.ClassroomService!.SelectedClass = _class;
    }

    /// <summary>
    /// Gives each lesson as name:day.month., so "1:2.9." is lesson 1 on 2 September.
    /// </summary>
    private string Schedule => string.Join(' ', _scheduler.ScheduledLessons.Select(static lesson => $"{lesson.Lesson.Name}:{lesson.LessonDate:d.M.}"));

    [Fact]
    public void LessonSchedulerUsesThreeWeekdaysByDefault()
    {
        _scheduler.BuildSchedule(_class.Class, _course);
        // The clock starts on a Tuesday, so the first of the three weekdays is Wednesday, 2
        // September. BuildSchedule also leaves the days that it used in ClassDays.
        Assert.Equal("1:2.9. 2:4.9. 3:7.9. 4:9.9. 5:11.9. 6:14.9.", Schedule);
        Assert.Equal([DayOfWeek.Monday, DayOfWeek.Wednesday, DayOfWeek.Friday], _class.Class.ClassDays);
    }

    [Fact]
    public void LessonSchedulerFindsTheLessonsOfThisWeek()
    {
        _scheduler.BuildSchedule(_class.Class, _course);
        // Lessons 1 and 2 are on Wednesday and Friday; lesson 3 is on Monday, 7 September, and so
        // belongs to the next week.
        Assert.Equal(["1", "2"], _scheduler.GetLessonsForThisWeek().Select(static lesson => lesson.Lesson.Name));
    }

    [Fact]
    public void LessonSchedulerCountsOnlyTheNextThreeLessonsAsScheduledSoon()
    {
        _scheduler.BuildSchedule(_class.Class, _course);
        Assert.Equal([true, true, true, false], _scheduler.ScheduledLessons.Take(4).Select(lesson => _scheduler.IsScheduledSoon(lesson.Lesson)));

        // The schedule is still that of the last class until the next one has loaded.
        Pellora.ClassroomService!.SelectedClass = new TaughtClass();
        Assert.DoesNotContain(_scheduler.ScheduledLessons, lesson => _scheduler.IsScheduledSoon(lesson.Lesson));
    }

    [Fact]
    public void LessonSchedulerSkipsHolidays()
    {
        BuildScheduleWithHolidays();
        // Between the terms, Thursday the 10th to Thursday the 17th are skipped. The last day of a
        // term still counts, as lesson 4 on the 24th shows. No term follows, so lessons 5 and 6
        // get no date.
        Assert.Equal("1:3.9. 2:7.9. 3:21.9. 4:24.9.", Schedule);
    }

    [Fact]
    public void LessonSchedulerCountsOnlyTheLessonDaysOfTheCurrentTerm()
    {
        BuildScheduleWithHolidays();
        // The five days are 24, 27 and 31 August and 3 and 7 September. Days before today count,
        // and so does the first day of the term, although its start has a time of day.
        Assert.Equal(5, _scheduler.AvailableDaysCountInCurrentTerm);
        Assert.Equal(5, _scheduler.TotalLessonsInTerms);
    }

    [Fact]
    public void LessonSchedulerContinuesAfterTheLastTaughtLesson()
    {
        Taught(4, day: 1, scheduled: true);
        // The clock was some hours ahead during this lesson, which was taught just now.
        Taught(2, day: 2, scheduled: true, month: 9);
        Taught(5, day: 3, scheduled: false);
        // The clock was a year ahead during this lesson.
        Taught(1, day: 1, scheduled: true, year: 2027);
        _scheduler.BuildSchedule(_class.Class, _course);
        // Lesson 2 has the latest date that is still accepted, so the schedule goes on with lesson
        // 3. Lesson 5 was not a scheduled one and does not move the start.
        Assert.Equal("3:2.9. 4:4.9. 5:7.9. 6:9.9.", Schedule);
        // Lesson 4 was already taught, so the next one is lesson 5, although lesson 3 is still in the schedule.
        Assert.Equal("5", _scheduler.NextLesson!.Lesson.Name);
    }

    [Fact]
    public void LessonSchedulerCountsTaughtAndRemainingLessons()
    {
        Taught(1, day: 1, scheduled: true);
        Taught(2, day: 2, scheduled: true);
        Taught(5, day: 3, scheduled: false);
        _scheduler.BuildSchedule(_class.Class, _course);
        // Lesson 5 was taught outside the schedule and is not counted, which leaves 6 - 2 = 4
        // lessons.
        Assert.Equal(2, _scheduler.GetLessonCompleteForTerm());
        Assert.Equal(4, _scheduler.RemainingLessons);
    }

    private static IEnumerator StartAsGuest()
    {
        yield return Pellora.Initialise(Endpoint.VelmontClassroom).AsTransient();
        yield return Pellora.ContinueOffline();
    }

    private static CurriculumLesson Lesson(int number) => new() { ID = Guid.NewGuid().ToString(), Name = $"{number}" };

    private void BuildScheduleWithHolidays()
    {
        // The later term comes first on purpose of the test: the result must not depend on the
        // order of the list.
        Pellora.ClassroomService!.School.School!.Terms =
        [
            new SchoolTerms { Start = new DateTime(2026, 9, 21), End = new DateTime(2026, 9, 24) },
            new SchoolTerms { Start = new DateTime(2026, 8, 24, 8, 30, 0), End = new DateTime(2026, 9, 8) },
        ];
        _class.Class.ClassDays = [DayOfWeek.Monday, DayOfWeek.Thursday];
        _scheduler.BuildSchedule(_class.Class, _course);
    }

    /// <summary>
    /// The lesson is given by its number from 1. By default the date is in August 2026, before the
    /// clock starts; other months and years serve for lessons dated after it.
    /// </summary>
    private void Taught(int lesson, int day, bool scheduled, int month = 8, int year = 2026) => _class.History.Add(new HistoricalLesson
    {
        LessonId = _course.GetAllLessons()[lesson - 1].Guid,
        StartedAt = new DateTime(year, month, day),
        Scheduled = scheduled,
    });
}
