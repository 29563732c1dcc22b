using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.EntrySequence;
using Client.Layouts.Screens.TeacherPlatform.PlayLesson.PlayLesson;
using Client.Localisation;
using Client.Screens;
using Client.Screens.LoadingIcons;
using Client.TeacherPlatform.Sections.Common;
using GameEngine;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.Classroom;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>The page on which a class plays a lesson. At the end it adds the lesson to the class's history.</summary>
public sealed class PlayLessonsSection : Section<PlayLessonLayout>
{
    /// <summary>
    /// The longest wait for the backend after a lesson. Until it answers, the lesson's row in the history has no teacher's name and cannot be opened.
    /// </summary>
    private const float MaxSecondsToPost = 3;

    /// <summary>The longest wait for the class's pupils before a lesson, which otherwise begins without a roll call.</summary>
    private const float MaxSecondsToLoadClass = 10;

    private HistoricalLessonComplex? _historyData;
    private ClassroomLesson? _lesson;

    public PlayLessonsSection(SceneObject sectionSceneObject) : base(sectionSceneObject) => DisplayBuffer = new ActivityDisplayBuffer(this);

    /// <summary>The player of the running lesson, or null.</summary>
    public static ActivityPlayer? ActivityPlayerInstance { get; private set; }

    /// <inheritdoc cref="ActivityPlayerInstance"/>
    public ActivityPlayer? ActivityPlayer
    {
        get => ActivityPlayerInstance;
        private set => ActivityPlayerInstance = value;
    }

    /// <summary>A description of the running lesson, for diagnostics.</summary>
    public string DebugText { get; private set; } = "";

    public ActivityDisplayBuffer DisplayBuffer { get; }

    public LoadingIconDashboard LoadingIcon { get; } = new();

    public bool IsLoadingWorld { get; private set; }

    /// <summary>The number of buttons before the first activity's button.</summary>
    public int ShiftActivityIndex { get; set; }

    private static IClassStore? SelectedClass => Pellora.ClassroomService!.SelectedClass;

    public static HistoricalLessonComplex CreateHistoryData(ClassroomLesson lesson) =>
        CreateHistoryData(lesson, Platform.LessonScheduler.IsScheduledSoon(lesson), lesson.Name);

    /// <summary>Creates the history record of a lesson that begins now, without time spent or attendance.</summary>
    public static HistoricalLessonComplex CreateHistoryData(ClassroomLesson lesson, bool isScheduled, string? name) => new()
    {
        LessonName = name,
        LessonId = lesson.Guid,
        StartedAt = Clock.UtcNow,
        TeacherId = Pellora.ClassroomService!.Account?.Id,
        Scheduled = isScheduled,
        Activities = lesson.DigitalActivities.ConvertAll(static activity => new HistoricalActivity
        {
            ActivityId = ParseGuidOrEmpty(activity.ID.ToString()),
            ActivityDataSourceId = ParseGuidOrEmpty(activity.ActivityData?.SourceCurriculumDocumentId),
        }),
        Roll = CreateRoll(),
    };

    /// <summary>Adds to the time that the class has spent on an activity.</summary>
    /// <param name="activityIndex">The index of the activity's button on the bar.</param>
    public void UpdateActivityHistory(int activityIndex, int durationInSeconds) =>
        _historyData?.Activities![activityIndex - ShiftActivityIndex].TimeSpent += durationInSeconds;

    public RollCallStatus GetStudentRollCallStatus(Guid studentId) => FindRollCallRecord(studentId)?.Status ?? RollCallStatus.NotSpecified;

    /// <summary>Records a pupil's attendance. Does nothing for a pupil who is not on the roll.</summary>
    public void SetStudentRollCallStatus(Guid studentId, RollCallStatus status) => FindRollCallRecord(studentId)?.Status = status;

    public void SetLoadingScreenVisible(bool isVisible)
    {
        ShowEndScreen(false);
        Layout.LoadingScreen.Active = isVisible;
        SetLoadingIconVisible(isVisible);
    }

    public void SetLoadingIconVisible(bool isVisible) => Layout.LoadingIconDashboardSceneObject.Active = isVisible;

    public void ShowEndScreen(bool shouldDisplay) => Layout.EndScreenSceneObject.Active = shouldDisplay;

    /// <summary>Plays a lesson with the selected class, and starts its history record.</summary>
    public void BeginLesson(ClassroomLesson lesson)
    {
        Layout.DebugDisplay.SceneObject.Active = WrenfoldApp.BuildManifest.Configuration == BuildConfiguration.Debug;
        Layout.DebugDisplay.Text = RichText.Escape($"[DEBUG] {lesson.ParentCurriculumName} | {lesson.Name} id: {lesson.GetId()}");
        _lesson = lesson;
        _historyData = CreateHistoryData(lesson);
        Begin(lesson.DigitalActivities, showRollCall: CurriculumBranding.HasRollCall && _historyData.Roll!.Count > 1);
        Pellora.ClassroomService!.RegisterOpenWork(ActivityPlayer!, AddHistoryOfFinishedLesson);
    }

    /// <summary>Plays activities without a history record.</summary>
    public void BeginActivities(List<ClassroomActivity>? activities)
    {
        LogMissingData(activities);
        Layout.DebugDisplay.SceneObject.Active = false;
        Begin(activities ?? [], showRollCall: false);
    }

    /// <summary>Removes the loading screen from the lesson.</summary>
    public void FinishedLoad()
    {
        SetLoadingScreenVisible(false);
        IsLoadingWorld = false;
    }

    public void SetupEndScreen()
    {
        Layout.ReturnButton.ClearOnClickEvents();
        Layout.ReturnButton.OnClick += () => Platform.BlockAllInput(NewCoroutine(NavigateFromEndScreen));
        Layout.ReturnButtonText.Text = Strings.PlayLessons.EndScreen.FinishLesson;
    }

    /// <summary>A routine that saves the lesson's history record, and returns to the page from which the lesson was started.</summary>
    public IEnumerator NavigateFromEndScreen()
    {
        yield return WaitFor(AddHistory(), MaxSecondsToPost);
        Platform.Navigation.BreadCrumbs.ReloadCurrent();
    }

    /// <summary>Saves the lesson's history record to the class and discards it here.</summary>
    /// <returns>A transient that ends when the backend has answered, or that has already ended if there is nothing to save.</returns>
    public Transient AddHistory()
    {
        if (_historyData is not { } record || SelectedClass is not { } selected)
            return DeletedTransient();
        _historyData = null;
        // The pupils and the history may have loaded during the lesson.
        if (record.Roll!.Count == 0)
            record.Roll = CreateRoll();
        record.Scheduled |= Platform.LessonScheduler.IsScheduledSoon(_lesson!);
        record.TimeSpent = record.Activities!.Sum(static activity => activity.TimeSpent);
        var posting = Platform.SaveLesson(selected, record);
        Platform.UpdateClassIcon();
        return posting;
    }

    protected override void PostLoad()
    {
        LoadingIcon.Initialize(Layout.LoadingIconDashboardSceneObject, isParentDashboard: false, isTeacherPlatform: false);
        Branding.BrandingInitialized += ShowLogo;
        ShowEndScreen(false);
        Deleted += _ =>
        {
            Branding.BrandingInitialized -= ShowLogo;
            ActivityPlayerInstance = null;
        };
    }

    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        // Stop a lesson that was left unfinished and discard its record.
        Hide();
        SetupEndScreen();
        if (package.Lesson is not { } lesson)
        {
            DebugText = "Custom activities";
            BeginActivities(package.Activities);
            yield break;
        }

        DebugText = $"Lesson: {lesson.Name} ID: {lesson.GetId()}";
        if (SelectedClass is not { } selected)
        {
            BeginActivities([.. lesson.DigitalActivities]);
            yield break;
        }

        var loading = selected.Load();
        if (selected is not ClassStore { HasAllPupils: true })
            yield return WaitFor(loading, MaxSecondsToLoadClass);
        BeginLesson(lesson);
    }

    protected override void Hide()
    {
        Platform.DisplayGameCamera(false);
        // A lesson that is left without pressing the button of its end screen is not recorded.
        _historyData = null;
        if (ActivityPlayerInstance == null)
            return;
        ActivityPlayerInstance.Delete();
        ActivityPlayerInstance = null;
        Platform.Navigation.Banner.Display(Banner.DisplayType.Banner, isInstant: true);
        ContentPack.ReleaseUnused();
    }

    private static List<RollCallRecord> CreateRoll() =>
        [.. (SelectedClass?.Enrollment ?? []).Select(static student => new RollCallRecord { AccountId = student.Id })];

    private static void LogMissingData(List<ClassroomActivity>? activities)
    {
        if (activities is not { Count: > 0 })
            Log.Error("No activities, what did you do?: " + activities);
        var withoutData = activities?.FindAll(static activity => activity.ActivityData == null) ?? [];
        if (withoutData.Count > 0)
            Log.Error("No activity variation for some activities!");
        foreach (var activity in withoutData)
            Log.Error("no activity variation for: " + activity.GetType().Name);
    }

    private static Guid ParseGuidOrEmpty(string? id) => Guid.TryParse(id, out var guid) ? guid : Guid.Empty;

    private IEnumerator WaitFor(Transient request, float maxSeconds)
    {
        var timeout = NewTimerf(maxSeconds);
        while (!request.IsDeleted && !timeout.IsDeleted)
            yield return null;
    }

    /// <summary>Records the lesson if the program ends on the end screen, before the teacher has pressed its button.</summary>
    private void AddHistoryOfFinishedLesson()
    {
        if (Layout.EndScreenSceneObject.Active)
            AddHistory();
    }

    private void ShowLogo() => Layout.LogoBackImage.Sprite = Branding.VerticalBlackBg;

    private RollCallRecord? FindRollCallRecord(Guid studentId) => _historyData?.Roll!.Find(record => record.AccountId == studentId);

    private void Begin(List<ClassroomActivity> activities, bool showRollCall)
    {
        SetLoadingScreenVisible(true);
        IsLoadingWorld = true;
        Layout.PlayLessonContainer.Active = true;
        ActivityPlayer = SetDependant(new ActivityPlayer(activities, this, Layout.ActivityInfoBar, showRollCall));
        SetAsActiveSection();
        ActivityPlayer.NewCoroutine(WaitForWorld);
    }

    private bool IsReadyToPlay() =>
        RuntimeInstance.Runtime is { IsLoading: false } && !ActivityPlayer!.IsLoading && WrenfoldApp.State == ApplicationState.Running;

    private IEnumerator WaitForWorld()
    {
        Platform.LoadingBlocker.Delete();
        while (!IsReadyToPlay())
            yield return null;
        Platform.DisplayGameCamera(true);
        FinishedLoad();
    }
}
