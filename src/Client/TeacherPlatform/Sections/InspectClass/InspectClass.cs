/*
 * Presents the selected class as a heading with four tabs, of which one is open at a time.
 * CreatePhysicals makes the masters, PostLoad clones the tabs, and ShowInternal fills the heading,
 * builds the schedule and simulates a click on the first tab to open. Real and simulated clicks
 * both lead to ActivateTab, which switches the views, deletes the old rows and fills the chosen
 * tab. WaitForClass blocks the page while a class loads.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Extensions;
using Client.Layouts.Screens.TeacherPlatform.ClassDetail.InspectClass;
using Client.Localisation;
using Client.Screens.LoadingIcons;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Sections.Library;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>The page of the selected class, with tabs for its scheduled lessons, pupils, lesson history and report.</summary>
public sealed partial class InspectClass(SceneObject sectionSceneObject) : Section<InspectClassLayout>(sectionSceneObject)
{
    private const int MaxHistoryRows = 30;
    private const float UnderlineSeconds = 0.1f;
    private const float BlockedAlpha = 0.5f;

    private readonly Dictionary<TabType, Tab> _tabs = [];
    /// <summary>
    /// Owns the pupil or history rows of the open tab. ClearRows replaces it at each tab
    /// activation.
    /// </summary>
    private Transient? _rows;
    private Transient? _loadingClass;
    /// <summary>
    /// Whether this page has set its own loading icon and still has to restore the usual one.
    /// </summary>
    private bool _visible;

    /// <summary>The tabs of the page.</summary>
    public enum TabType
    {
        Lessons = 0,
        Students = 2,
        History = 3,
        Reports = 4,
    }

    private static IClassStore? Store => Pellora.ClassroomService!.SelectedClass;

    /// <summary>
    /// Null without a class or a report page for it; ShowInternal then hides the reports tab.
    /// </summary>
    private static string? ReportPage => Store == null ? null : TeacherPages.Report(Store.Class);

    /// <summary>Whether the page is blocked, because the selected class has not loaded yet.</summary>
    public bool IsWaitingForClass => !IsNullOrDeleted(_loadingClass);

    public override string BreadCrumbName(NavigationPackage package) => Store?.Class.Name ?? Strings.ClassSelect.NoClass;

    /// <summary>Dims and blocks the page until the selected class has loaded. Meanwhile, all pages show the loading icon.</summary>
    /// <remarks>Until then it shows the previous class, whose lessons would be started for the new one, or a schedule without the taught lessons.</remarks>
    public void WaitForClass(Transient loading)
    {
        _loadingClass = loading;
        // The group is reused if an earlier wait has already added it.
        var page = SectionSceneObject.Get<UiGroup>() ?? SectionSceneObject.Add<UiGroup>();
        page.Alpha = BlockedAlpha;
        page.TakesPointer = false;
        Platform.Navigation.UpdateLoadingIcon();
        // If class B is chosen while A is loading, the end of A leaves the page blocked, and only
        // the end of B unblocks it.
        loading.Deleted += _ =>
        {
            // The teacher may have chosen another class in the meantime.
            if (IsDeleted || _loadingClass != loading)
                return;
            page.Alpha = 1;
            page.TakesPointer = true;
            Platform.Navigation.UpdateLoadingIcon();
        };
    }

    protected override void CreatePhysicals()
    {
        // These masters must exist before PostLoad, where AddTab clones the one for tabs.
        base.CreatePhysicals();
        _ = new Tab(this);
        _ = new HistoryRow(this);
        _ = new StudentRow(this);
        _ = new ConnectPopup(this);
        _ = new ScheduledItemRow(this);
        _ = new ScheduledHeader(this);
        LessonHistoryPopup.Initialise(this);
    }

    protected override void PostLoad()
    {
        // The tabs are appended in the order of these calls.
        AddTab(TabType.Lessons, Strings.InspectClass.Tabs.Lessons);
        AddTab(TabType.Students, Strings.InspectClass.Tabs.Students);
        AddTab(TabType.History, Strings.InspectClass.Tabs.History);
        AddTab(TabType.Reports, Strings.InspectClass.Tabs.Reports);
        Layout.ViewReportButton.OnClick += OnViewReportPrssed;
        SetUpLessons();
        // Restore the usual loading icon, because the page's own one is deleted with the platform.
        Deleted += _ => Hide();
    }

    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        var students = Store?.Enrollment.Count() ?? 0;
        Layout.ClassNameText.Text = RichText.Escape(BreadCrumbName(package));
        Layout.AgeGroupText.Text = Store?.Class.AgeGroup.UserFriendlyString() ?? "";
        Layout.StudentCountText.Text = $"{students} {(students == 1 ? Strings.Admin.Student : Strings.Admin.Students)}";
        _tabs[TabType.Reports].SetActive(ReportPage != null);
        // Must precede the simulated click below, because the lessons tab shows what the scheduler
        // has planned.
        BuildSchedule();

        SetAsActiveSection();
        _visible = true;
        LoadingIcon.UseIcon(Platform.SpinnerLoadingIcon);
        // Showing or hiding the reports tab can move the others, and ActivateTab reads a tab's
        // position for the underline, so the layout is brought up to date first.
        UiLayout.RebuildNow(Layout.TabsHolder.Get<UiRect>()!);
        // Navigation to Section.InspectClass opens the lessons; any other section that leads here
        // opens the pupils.
        _tabs[package.Section == Section.InspectClass ? TabType.Lessons : TabType.Students].SimulateClick();
        yield break;
    }

    protected override void Hide()
    {
        // Hide also runs when the page is deleted. The check keeps a second call from replacing an
        // icon that has been set since.
        if (_visible)
            LoadingIcon.UseIcon(LoadingIcons.Instance.Dashboard);
        _visible = false;
    }

    private static void OnViewReportPrssed() => TeacherPages.Open(ReportPage);

    private void AddTab(TabType type, string title)
    {
        var tab = CloneMaster<Tab>();
        _tabs[type] = tab;
        tab.AppendTo(Layout.TabsHolder);
        tab.SceneObjectName = $"{type}Tab";
        tab.SetText(title);
        tab.OnClick += () => ActivateTab(type);
    }

    private void ActivateTab(TabType type)
    {
        foreach (var (other, tab) in _tabs)
            tab.SetSelected(other == type);
        var line = Layout.TabUnderline.Transform;
        // Both ends are read once before the animation, so the underline slides from wherever it
        // is now, even in the middle of an earlier slide.
        var from = line.Position.X;
        var to = _tabs[type].Position.X;
        AnimateFor(UnderlineSeconds, progress => line.Position = line.Position with { X = float.Lerp(from, to, progress) });

        Layout.LessonsView.Active = type == TabType.Lessons;
        Layout.StudentsView.Active = type == TabType.Students;
        Layout.HistoryView.Active = type == TabType.History;
        Layout.ReportsView.Active = type == TabType.Reports;
        SectionSceneObject.GetBelow<UiScrollView>().ForEach(static view => view.ScrollToTop());
        // Runs for each tab and also when the open tab is clicked again, so the fill methods start
        // with an empty _rows and a repeated click refreshes the list.
        ClearRows();
        if (type == TabType.Lessons)
            ShowLessonsTab();
        else if (type == TabType.Students)
            ShowStudents();
        else if (type == TabType.History)
            ShowHistory();
    }

    private void ClearRows()
    {
        _rows?.Delete();
        _rows = NewTransient("Rows");
    }

    private void ShowStudents()
    {
        // When a row reports a change, the simulated click deletes all rows and spawns them again
        // from the current enrolment.
        foreach (var student in (Store?.Enrollment ?? []).OrderBy(static student => student.Name, StringComparer.CurrentCulture))
            _rows!.SetDependant(StudentRow.Spawn(this, student, Layout.StudentHolder)).OnNeedsUpdate += _tabs[TabType.Students].SimulateClick;
    }

    private void ShowHistory()
    {
        // The limit applies before Spawn rejects entries without a date or lesson id, so 30
        // entries with 2 such ones give 28 rows. Entries without a date sort last.
        var newest = LessonScheduler.History.OrderByDescending(static taught => taught.StartedAt).Take(MaxHistoryRows).ToList();
        Layout.NoLessonsTaughtSceneObject.Active = newest.Count == 0;
        foreach (var taught in newest)
        {
            if (HistoryRow.Spawn(this, taught) is { } row)
                _rows!.SetDependant(row).AppendTo(Layout.HistoryHolder);
        }
    }
}
