using System;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Localisation;
using Client.TeacherPlatform.CourseData;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Levels;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.TeacherPlatform.Sections.InspectClass;

public sealed partial class InspectClass
{
    public const int MaxScheduledLessons = 25;

    private const int DaysPerWeek = 7;

    private List<CurriculumCourse> _courses = [];

    private static LessonScheduler Scheduler => Platform.LessonScheduler;

    /// <summary>The heading of the lessons of a day: the week of its term, or how far away it is.</summary>
    public static string HeaderOf(DateTime day, List<SchoolTerms>? terms)
    {
        if (terms?.Find(term => term.Start.Date <= day.Date && day.Date <= term.End.Date) is { } term)
            return string.Format(Strings.InspectClass.ScheduledLessons.ScheduleTermHeader, RichText.Escape(term.Name ?? ""), WeeksBetween(term.Start, day) + 1);
        return WeeksBetween(Clock.Now, day) switch
        {
            <= 0 => Strings.InspectClass.ScheduledLessons.ScheduleHeaderThisWeek,
            1 => Strings.InspectClass.ScheduledLessons.ScheduleHeaderNextWeek,
            _ => Strings.InspectClass.ScheduledLessons.ScheduleHeaderFuture,
        };
    }

    // Weeks begin on Sunday.
    private static int WeeksBetween(DateTime start, DateTime day) => (day.Date - start.Date.AddDays(-(int)start.DayOfWeek)).Days / DaysPerWeek;

    private static void ViewLesson(ClassroomLesson lesson) =>
        Platform.Navigation.NavigateTo(new NavigationPackage { Section = Section.LessonPreview, Lesson = lesson });

    private void SetUpLessons()
    {
        Layout.ViewNextUpButton.OnClick += static () => ViewLesson(Scheduler.NextLesson!.Lesson);
        Layout.StartNextUpButton.OnClick += () => LessonStarter.Start(this, Scheduler.NextLesson!.Lesson);
        Layout.CourseSelectionDropdown.Changed += ChooseCourse;
    }

    private void BuildSchedule()
    {
        if (Store != null)
            Scheduler.BuildSchedule(Store.Class);
        _courses = [.. UserCourseData.GetCoursesThatUserCanSchedule().Where(static course => course.Levels.Count > 0)];
        var chooser = Layout.CourseSelectionDropdown;
        chooser.Changed -= ChooseCourse;
        chooser.SceneObject.Active = Store != null && _courses.Count > 1;
        chooser.Options = _courses.ConvertAll(static course => new UiDropdownOption((course.DisplayName ?? "").ReplaceLineEndings(" ")));
        chooser.Value = Math.Max(0, _courses.FindIndex(static course => course.ID == Scheduler.ScheduledCourse?.ID));
        chooser.Changed += ChooseCourse;
    }

    private void ChooseCourse(int index)
    {
        Scheduler.SetSelectedCourse(_courses[index], Store!.Class, buildSchedule: true);
        ClearRows();
        ShowLessonsTab();
    }

    private void ShowLessonsTab()
    {
        var coming = Store == null ? [] : Scheduler.GetOrderedSchedule(Store.Class).Take(MaxScheduledLessons).ToList();
        Layout.LessonsNextUpSection.Active = Layout.LessonsScheduledLessonsSection.Active = coming.Count > 0;
        Layout.NoContentSceneObject.Active = coming.Count == 0;
        if (coming.Count == 0)
            return;
        ShowNextUp(coming[0]);
        ShowProgress();
        foreach (var week in coming.GroupBy(static lesson => HeaderOf(lesson.LessonDate, Pellora.ClassroomService!.School.School?.Terms)))
        {
            AddRow<ScheduledHeader>(Layout.ScheduledItemsHolder).Layout.Title.Text = week.Key;
            foreach (var lesson in week)
                AddRow<ScheduledItemRow>(Layout.ScheduledItemsHolder).Initialize(lesson);
        }
    }

    private void ShowNextUp(ScheduledLesson next)
    {
        Layout.NextUpLessonText.Text = next.Lesson.DisplayName ?? "";
        Layout.NextUpUnitText.Text = next.LevelName;
        Layout.NextUpStatusText.Text = ScheduledItemRow.StatusText(LessonScheduler.History.Any(taught => taught.LessonId == next.Lesson.Guid));
        Layout.NextUpStatusText.Transform.Parent!.SceneObject.Find("Icon")!.Get<UiImage>()!.ShowIcon(next.Lesson.Icon, this);
        Layout.ViewNextUpButton.SceneObject.Active = Platform.AllowOverview;
        Layout.StartNextUpButton.SceneObject.Active = next.Lesson.PlayableActivities.Count > 0;
    }

    private void ShowProgress()
    {
        var done = Scheduler.GetLessonCompleteForTerm();
        var total = Scheduler.TotalLessonsInTerms;
        var remaining = Math.Max(0, Scheduler.RemainingLessons);
        var format = done == 1 ? Strings.InspectClass.LessonsCompletedSingle : Strings.InspectClass.LessonsCompleted;
        Layout.NoOfLessonsCompletedText.Text = string.Format(format, done);
        Layout.NoOfRemainingLessonsText.Text = string.Format(Strings.InspectClass.LessonsRemaining, remaining);
        Layout.ProgressBarCurrentLesson.FillAmount = remaining == 0 || total == 0 ? 1 : Math.Min(1, (float)done / total);
    }
}
