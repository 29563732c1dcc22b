/*
 * Fills the lessons tab of the class page with the next lesson, the progress in the terms and a
 * schedule grouped by week. SetUpLessons connects the controls once. BuildSchedule then lists the
 * courses and has the platform's scheduler plan the selected class, and ShowLessonsTab reads the
 * result from that scheduler, so it has to run after it. Choosing a course in the dropdown plans
 * again and refreshes the tab.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Localisation;
using Client.TeacherPlatform.CourseData;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Levels;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.InspectClass;

public sealed partial class InspectClass
{
    /// <summary>
    /// Limits the lessons listed in the tab; week headers are not counted.
    /// </summary>
    public const int MaxScheduledLessons = 25;

    private const int PreparedRows = 8;

    /// <summary>Slightly more than 1, so that the progress bar's fill amount is never exactly 0. This makes no visible difference at present.</summary>
    private const float FullBar = 1.000001f;

    private PooledList<ScheduledItemRow> _scheduledRows = null!;
    /// <summary>
    /// Owns the week headers of the schedule on display, so that they can be deleted together.
    /// </summary>
    private Transient? _headers;

    private static LessonScheduler Scheduler => Platform.LessonScheduler;

    public void StartLessonCheckingReqs(ClassroomLesson? lesson)
    {
        // The start button passes null when the scheduler has no next lesson; the click then does
        // nothing.
        if (lesson != null)
            LessonStarter.Start(this, lesson);
    }

    private static void ViewLesson(ClassroomLesson lesson) =>
        Platform.Navigation.NavigateTo(new NavigationPackage { Section = Section.LessonPreview, Lesson = lesson });

    private void SetUpLessons()
    {
        _scheduledRows = new PooledList<ScheduledItemRow>(this, PreparedRows);
        Layout.ViewNextUpButton.OnClick += static () => ViewLesson(Scheduler.NextLesson!.Lesson);
        Layout.StartNextUpButton.OnClick += () => StartLessonCheckingReqs(Scheduler.NextLesson?.Lesson);
        Layout.PlanLessonButton.OnClick += static () => Platform.Navigation.NavigateTo(Section.MyLessonsSection);
        Layout.CourseSelectionDropdown.Changed += ChooseCourse;
    }

    private void BuildSchedule()
    {
        // The options must be filled before SetSchedulerDropdown, which searches them for the
        // scheduled course. This also happens without a class, when the dropdown is hidden and
        // nothing is scheduled.
        SetCourses([.. UserCourseData.GetCoursesThatUserCanSchedule()]);
        if (Store == null)
            return;
        Scheduler.BuildSchedule(Store.Class);
        SetSchedulerDropdown(Scheduler.ScheduledCourse);
    }

    /// <summary>Lists the courses that have levels. The dropdown is shown only for a class, and only if the teacher has several courses.</summary>
    private void SetCourses(List<CurriculumCourse> courses)
    {
        var dropdown = Layout.CourseSelectionDropdown;
        dropdown.Options = [.. courses.Where(static course => course.Levels.Count > 0).Select(static course => new CourseOptionData(course))];
        dropdown.SceneObject.Active = Store != null && courses.Count > 1;
    }

    /// <summary>Selects a course in the dropdown without treating it as the teacher's choice.</summary>
    private void SetSchedulerDropdown(CurriculumCourse? course)
    {
        var dropdown = Layout.CourseSelectionDropdown;
        // Courses are matched by ID, not by instance. If the course is not listed, the index is -1
        // and the dropdown keeps its selection.
        var index = dropdown.Options.Cast<CourseOptionData>().ToList().FindIndex(option => option.Course.ID == course?.ID);
        if (index < 0)
            return;
        // While the handler is detached, a change event from setting Value can't reach
        // ChooseCourse, which would build the schedule again.
        dropdown.Changed -= ChooseCourse;
        dropdown.Value = index;
        dropdown.Changed += ChooseCourse;
    }

    private void ChooseCourse(int index)
    {
        if (Layout.CourseSelectionDropdown.Options.ElementAtOrDefault(index) is not CourseOptionData option)
            return;
        // The dropdown is active only while a class is selected, which is why Store is expected to
        // exist here.
        Scheduler.SetSelectedCourse(option.Course, Store!.Class, buildSchedule: true);
        ShowLessonsTab();
    }

    private void ShowLessonsTab()
    {
        var next = Store == null ? null : Scheduler.NextLesson;
        Layout.LessonsNextUpSection.Active = next != null;
        if (next != null)
            PopulateStaticInfo_Lessons(next);

        // Completed lessons don't count here: the section is hidden once no scheduled lesson is
        // incomplete.
        Layout.LessonsScheduledLessonsSection.Active = Store != null && LessonScheduler.GetIncompleteCount(Scheduler.ScheduledLessons, Store.Class) > 0;
        if (Layout.LessonsScheduledLessonsSection.Active)
            PopulateSchedule_Lessons();

        Layout.LessonsMyLessonsSection.Active = Platform.Navigation.OffersMyLessons;
        // Reads the three flags set above, so it has to come after them.
        Layout.NoContentSceneObject.Active =
            !Layout.LessonsNextUpSection.Active && !Layout.LessonsScheduledLessonsSection.Active && !Layout.LessonsMyLessonsSection.Active;
    }

    private void PopulateStaticInfo_Lessons(ScheduledLesson next)
    {
        Layout.NextUpLessonText.Text = next.Lesson.DisplayName ?? "";
        Layout.NextUpUnitText.Text = next.LevelName;
        Layout.NextUpStatusText.Text = ScheduledItemRow.StatusText(LessonScheduler.History.Any(taught => taught.LessonId == next.Lesson.Guid));
        Layout.NextUpStatusText.Transform.Parent!.SceneObject.Require("Icon").Get<UiImage>()!.ShowIcon(next.Lesson.Icon, this);
        Layout.ViewNextUpButton.SceneObject.Active = Platform.AllowOverview;

        var done = Scheduler.GetLessonCompleteForTerm();
        var total = Scheduler.TotalLessonsInTerms;
        // A negative number of remaining lessons is shown as 0 and fills the bar.
        var remaining = Math.Max(0, Scheduler.RemainingLessons);
        var format = done == 1 ? Strings.InspectClass.LessonsCompletedSingle : Strings.InspectClass.LessonsCompleted;
        Layout.NoOfLessonsCompletedText.Text = string.Format(format, done);
        Layout.NoOfRemainingLessonsText.Text = string.Format(Strings.InspectClass.LessonsRemaining, remaining);
        // The bar shows the completed share. With 5 of 20 lessons done, it is 1.000001 - 15/20 =
        // 0.250001. Testing total for 0 first avoids a division by zero and gives a full bar.
        Layout.ProgressBarCurrentLesson.FillAmount = remaining == 0 || total == 0 ? 1 : FullBar - Math.Clamp((float)(total - done) / total, 0, 1);
    }

    private void PopulateSchedule_Lessons()
    {
        _scheduledRows.Clear();
        _headers?.Delete();
        _headers = NewTransient("Headers");
        ScheduleWeek? lastWeek = null;
        foreach (var lesson in Scheduler.GetOrderedSchedule(Store!.Class).Take(MaxScheduledLessons))
        {
            var week = ScheduleWeek.Of(lesson.LessonDate, Pellora.ClassroomService!.School.School?.Terms);
            // A header is added only when the week differs from that of the previous lesson, so
            // the lessons must come in order. Lessons in weeks A, A, B give header A, two rows,
            // header B, one row.
            if (week != lastWeek)
                CreateHeader(week.Header);
            lastWeek = week;

            var row = _scheduledRows.AddTo(Layout.ScheduledItemsHolder);
            row.Initialize(lesson);
            row.OnStartClicked += StartLessonCheckingReqs;
            row.OnViewClicked += ViewLesson;
        }
    }

    private void CreateHeader(string text)
    {
        // Needs the _headers that PopulateSchedule_Lessons has just renewed.
        var header = _headers!.SetDependant(CloneMaster<ScheduledHeader>());
        header.AppendTo(Layout.ScheduledItemsHolder);
        header.SetHeader(text);
    }
}
