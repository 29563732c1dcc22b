using System;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.TeacherPlatform.CourseData;
using Client.TeacherPlatform.Levels;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.TeacherPlatform.Lessons;

/// <summary>Assigns a course's lessons to a class's teaching days, starting after the last lesson taught.</summary>
public sealed class LessonScheduler
{
    private const int DaysWithoutTerms = 365;
    private const int DaysPerWeek = 7;

    /// <summary>The number of next lessons that count as scheduled soon.</summary>
    private const int LessonsSoon = 3;

    private static readonly DayOfWeek[] DefaultDaysOfWeek = [DayOfWeek.Monday, DayOfWeek.Wednesday, DayOfWeek.Friday];

    private List<LessonLevelPackage> _allPossibleLessons = [];

    /// <summary>The class for which the lessons are scheduled; null if that was done before its history had loaded.</summary>
    private Class? _plannedClass;

    /// <summary>The scheduled lessons, in course order.</summary>
    public List<ScheduledLesson> ScheduledLessons { get; private set; } = [];

    /// <summary>The class's teaching days in all school terms, including past ones, or in the next year if there are no terms.</summary>
    public List<DateTime> AvailableDays { get; private set; } = [];

    public CurriculumCourse? ScheduledCourse { get; private set; }

    public ScheduledLesson? NextLesson => GetOrderedSchedule(TeacherPlatform.CurrentClass).FirstOrDefault();

    public int AvailableDaysCountInCurrentTerm
    {
        get
        {
            var term = GetCurrentTerm();
            return AvailableDays.Count(day => IsWithin(day, term));
        }
    }

    /// <summary>The number of teaching days in the current term, but at most the number of lessons in the course.</summary>
    public int TotalLessonsInTerms => Math.Min(AvailableDaysCountInCurrentTerm, _allPossibleLessons.Count);

    /// <summary>The number of lessons left in the course, but at most the number of teaching days in the current term, including past ones.</summary>
    public int RemainingLessons => Math.Min(AvailableDaysCountInCurrentTerm, _allPossibleLessons.Count - GetIndexOfHighestLesson() - 1);

    /// <summary>The selected class's lesson history.</summary>
    internal static IEnumerable<HistoricalLesson> History => Pellora.ClassroomService?.SelectedClass?.RecentHistory ?? [];

    private static List<SchoolTerms> Terms => Pellora.ClassroomService?.School?.School?.Terms ?? [];

    /// <param name="classData">Not used: the lessons know themselves whether they are complete.</param>
    public static int GetIncompleteCount(List<ScheduledLesson> lessons, Class? classData) => lessons.Count(static lesson => !lesson.IsComplete());

    public static List<LessonLevelPackage> GetAllLessons(CurriculumCourse course) =>
        [.. course.Levels.SelectMany(static level => level.GetAllLessons().Select(lesson => new LessonLevelPackage(lesson, level)))];

    /// <param name="daysAvailable">The teaching weekdays; if empty, the default days are added.</param>
    /// <param name="terms">The school terms; if empty, one year from today is used.</param>
    public static List<DateTime> GetDaysAvailable(List<DayOfWeek> daysAvailable, List<SchoolTerms>? terms)
    {
        if (daysAvailable.Count == 0)
            daysAvailable.AddRange(DefaultDaysOfWeek);
        if (terms is not { Count: > 0 })
            return [.. Days(Clock.Now, DaysWithoutTerms).Where(day => daysAvailable.Contains(day.DayOfWeek))];
        var start = terms.Min(static term => term.Start);
        // Compare dates only, or the last day would be missing if the first term starts later in the day than the last one ends.
        var days = (terms.Max(static term => term.End).Date - start.Date).Days;
        return [.. Days(start, days + 1).Where(day => daysAvailable.Contains(day.DayOfWeek) && terms.Exists(term => IsWithin(day, term)))];
    }

    public void BuildSchedule(Class cl) => BuildSchedule(cl, UserCourseData.GetDefaultCourse(cl));

    public void BuildSchedule(Class cl, CurriculumCourse? selectedCourse)
    {
        ScheduledCourse = selectedCourse ?? UserCourseData.GetDefaultCourse(cl);
        _plannedClass = Pellora.ClassroomService?.SelectedClass is ClassStore { HasHistory: false } ? null : cl;
        cl.ClassDays ??= [];
        AvailableDays = GetDaysAvailable(cl.ClassDays, Terms);
        _allPossibleLessons = ScheduledCourse == null ? [] : GetAllLessons(ScheduledCourse);
        ScheduledLessons =
        [
            .. AvailableDays.Where(static day => day >= Clock.Now.Date)
                .Zip(_allPossibleLessons.Skip(GetIndexOfHighestLesson() + 1), static (day, next) => new ScheduledLesson(next.Lesson, day, next.Level)),
        ];
    }

    /// <summary>Assigns a course to the class, and updates the backend in the background.</summary>
    public void SetSelectedCourse(CurriculumCourse course, Class classData, bool buildSchedule)
    {
        if (Pellora.ClassroomService?.SelectedClass is { } selected)
            _ = new Coroutine(() => selected.UpdateCourse(Guid.Parse(course.ID.ToString()!), static () => TeacherPlatform.Instance?.CourseRefused()));
        if (buildSchedule)
            BuildSchedule(classData, course);
    }

    /// <summary>Returns the lessons after the last completed one, ordered by date.</summary>
    /// <param name="classData">Not used: the history of the selected class counts.</param>
    public IOrderedEnumerable<ScheduledLesson> GetOrderedSchedule(Class? classData)
    {
        var taught = History.Where(static lesson => lesson.Scheduled).Select(static lesson => lesson.LessonId).ToHashSet();
        var last = ScheduledLessons.FindLastIndex(lesson => taught.Contains(lesson.Lesson.Guid));
        return ScheduledLessons.Skip(last + 1).OrderBy(static lesson => lesson.LessonDate);
    }

    /// <summary>Whether a lesson is one of the selected class's next few; false until these are known.</summary>
    public bool IsScheduledSoon(ClassroomLesson lesson) =>
        _plannedClass == TeacherPlatform.CurrentClass
        && GetOrderedSchedule(TeacherPlatform.CurrentClass).Take(LessonsSoon).Any(scheduled => scheduled.Lesson.Guid == lesson.Guid);

    /// <summary>Returns the lessons from last Sunday to next Sunday. Not used at present.</summary>
    public IEnumerable<ScheduledLesson> GetLessonsForThisWeek()
    {
        var sunday = Clock.Now.StartOfWeek(DayOfWeek.Sunday);
        return GetAllBetweenDates(sunday, sunday.AddDays(DaysPerWeek));
    }

    /// <summary>Returns the lessons that are scheduled between two times, both included. Not used at present.</summary>
    public IEnumerable<ScheduledLesson> GetAllBetweenDates(DateTime start, DateTime end) =>
        ScheduledLessons.Where(lesson => lesson.LessonDate >= start && lesson.LessonDate <= end);

    public SchoolTerms GetCurrentTerm() => Terms.Find(static term => IsWithin(Clock.Now, term)) ?? new SchoolTerms
    {
        Name = "This Year",
        Start = Clock.Now.Date.AddDays(-DaysWithoutTerms),
        End = Clock.Now.Date.AddDays(DaysWithoutTerms),
    };

    /// <summary>Returns the course index of the most recently taught lesson, or -1. Lessons taught earlier may have a higher index.</summary>
    public int GetIndexOfHighestLesson()
    {
        var last = GetLastScheduled();
        return last == null ? -1 : _allPossibleLessons.FindIndex(package => package.Lesson.Guid == last.LessonId);
    }

    /// <summary>Returns the course's most recently taught lesson, or null. Lessons that were taught outside the schedule do not count.</summary>
    /// <remarks>Lessons that start more than a day from now count as the oldest, because the clock was wrong when they were taught.</remarks>
    public HistoricalLesson? GetLastScheduled()
    {
        var lessons = LessonIds();
        var latestStart = Clock.UtcNow.AddDays(1);
        return History.Where(taught => taught.Scheduled && taught.LessonId is { } id && lessons.Contains(id))
            .OrderBy(taught => taught.StartedAt > latestStart)
            .ThenByDescending(static taught => taught.StartedAt)
            .FirstOrDefault();
    }

    /// <summary>Counts the lessons completed this term. Those on its first day are left out, and those on its last day too if its end has no time.</summary>
    public int GetLessonCompleteForTerm()
    {
        var term = GetCurrentTerm();
        var lessons = LessonIds();
        return History.Count(taught => taught.Scheduled && taught.LessonId is { } id && lessons.Contains(id)
            && taught.StartedAt?.Date > term.Start && taught.StartedAt?.Date < term.End);
    }

    private static bool IsWithin(DateTime day, SchoolTerms term) => day.Date >= term.Start.Date && day.Date <= term.End.Date;

    private static IEnumerable<DateTime> Days(DateTime start, int count) => Enumerable.Range(0, Math.Max(0, count)).Select(i => start.AddDays(i));

    private HashSet<Guid> LessonIds() => [.. _allPossibleLessons.Select(static package => package.Lesson.Guid)];

    /// <summary>A lesson with its top level.</summary>
    public sealed class LessonLevelPackage(ClassroomLesson lesson, Level level)
    {
        public Level Level { get; } = level;

        public ClassroomLesson Lesson { get; } = lesson;
    }
}
