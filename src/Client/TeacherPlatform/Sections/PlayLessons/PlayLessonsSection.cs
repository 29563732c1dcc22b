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

/// <summary>Where a class plays its lesson. It keeps the record of the lesson, and hands it to the class at the end.</summary>
public sealed class PlayLessonsSection : Section<PlayLessonLayout>
{
    // The page that follows shall know of the lesson, but a slow network shall not keep the teacher.
    private const float MostSecondsToPost = 3;

    private HistoricalLessonComplex? _historyData;

    public PlayLessonsSection(SceneObject sectionSceneObject) : base(sectionSceneObject) => DisplayBuffer = new ActivityDisplayBuffer(this);

    /// <summary>Null while nothing is played.</summary>
    public static ActivityPlayer? ActivityPlayerInstance { get; private set; }

    /// <inheritdoc cref="ActivityPlayerInstance"/>
    public ActivityPlayer? ActivityPlayer
    {
        get => ActivityPlayerInstance;
        private set => ActivityPlayerInstance = value;
    }

    /// <summary>What is being played, for diagnostics.</summary>
    public string DebugText { get; private set; } = "";

    public ActivityDisplayBuffer DisplayBuffer { get; }

    public LoadingIconDashboard LoadingIcon { get; } = new();

    public bool IsLoadingWorld { get; private set; }

    /// <summary>How many buttons stand before that of the first activity.</summary>
    public int ShiftActivityIndex { get; set; }

    private static IClassStore? SelectedClass => Pellora.ClassroomService!.SelectedClass;

    public static HistoricalLessonComplex CreateHistoryData(ClassroomLesson lesson) =>
        CreateHistoryData(lesson, Platform.LessonScheduler.IsScheduledSoon(lesson), lesson.Name);

    /// <summary>The record of a lesson that begins now: no time spent, and nobody known to be there.</summary>
    public static HistoricalLessonComplex CreateHistoryData(ClassroomLesson lesson, bool isScheduled, string? name) => new()
    {
        LessonName = name,
        LessonId = lesson.Guid,
        StartedAt = Clock.UtcNow,
        TeacherId = Pellora.ClassroomService!.Account?.Id,
        Scheduled = isScheduled,
        Activities = lesson.DigitalActivities.ConvertAll(static activity => new HistoricalActivity
        {
            ActivityId = GuidOf(activity.ID.ToString()),
            ActivityDataSourceId = GuidOf(activity.ActivityData?.SourceCurriculumDocumentId),
        }),
        Roll = [.. (SelectedClass?.Enrollment ?? []).Select(static student => new RollCallRecord { AccountId = student.Id })],
    };

    /// <param name="activityIndex">The place of its button in the bar.</param>
    public void UpdateActivityHistory(int activityIndex, int durationInSeconds) =>
        _historyData?.Activities![activityIndex - ShiftActivityIndex].TimeSpent += durationInSeconds;

    public RollCallStatus GetStudentRollCallStatus(Guid studentId) => RollOf(studentId)?.Status ?? RollCallStatus.NotSpecified;

    /// <summary>Does nothing for somebody who is not on the roll.</summary>
    public void SetStudentRollCallStatus(Guid studentId, RollCallStatus status) => RollOf(studentId)?.Status = status;

    public void SetLoadingScreenVisible(bool isVisible)
    {
        ShowEndScreen(false);
        Layout.LoadingScreen.Active = isVisible;
        SetLoadingIconVisible(isVisible);
    }

    public void SetLoadingIconVisible(bool isVisible) => Layout.LoadingIconDashboardSceneObject.Active = isVisible;

    public void ShowEndScreen(bool shouldDisplay) => Layout.EndScreenSceneObject.Active = shouldDisplay;

    /// <summary>Plays a lesson with the selected class, and keeps its record.</summary>
    public void BeginLesson(ClassroomLesson lesson)
    {
        Layout.DebugDisplay.SceneObject.Active = WrenfoldApp.BuildManifest.Configuration == BuildConfiguration.Debug;
        Layout.DebugDisplay.Text = RichText.Escape($"[DEBUG] {lesson.ParentCurriculumName} | {lesson.Name} id: {lesson.GetId()}");
        _historyData = CreateHistoryData(lesson);
        Begin(lesson.DigitalActivities, showRollCall: CurriculumBranding.HasRollCall && _historyData.Roll!.Count > 1);
    }

    /// <summary>Plays activities without keeping a record.</summary>
    public void BeginActivities(List<ClassroomActivity>? activities)
    {
        if (activities is not { Count: > 0 })
            Log.Error("No activities, what did you do?: " + activities);
        var withoutData = activities?.FindAll(static activity => activity.ActivityData == null) ?? [];
        if (withoutData.Count > 0)
            Log.Error("No activity variation for some activities!");
        foreach (var activity in withoutData)
            Log.Error("no activity variation for: " + activity.GetType().Name);
        Layout.DebugDisplay.SceneObject.Active = false;
        Begin(activities ?? [], showRollCall: false);
    }

    /// <summary>Uncovers the lesson.</summary>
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

    /// <summary>A routine that hands over the record of the lesson, and goes back to the page that the teacher came from.</summary>
    public IEnumerator NavigateFromEndScreen()
    {
        var posting = AddHistory();
        var patience = NewTimerf(MostSecondsToPost);
        while (!posting.IsDeleted && !patience.IsDeleted)
            yield return null;
        Platform.Navigation.BreadCrumbs.ReloadCurrent();
    }

    /// <summary>Hands the record of the lesson to the class. Afterwards there is none.</summary>
    /// <returns>Ends when the record has been answered, or at once if there is nothing to hand over.</returns>
    public Transient AddHistory()
    {
        if (_historyData is not { } record || SelectedClass is not { } selected)
            return DeletedTransient();
        _historyData = null;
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
        // What was left in the middle must not go on, nor post its record with this one.
        Hide();
        SetupEndScreen();
        if (package.Lesson is not { } lesson)
        {
            DebugText = "Custom activities";
            BeginActivities(package.Activities);
            yield break;
        }

        DebugText = $"Lesson: {lesson.Name} ID: {lesson.GetId()}";
        if (SelectedClass != null)
            BeginLesson(lesson);
        else
            BeginActivities([.. lesson.DigitalActivities]);
    }

    // A lesson that is left in any other way than by its last button leaves no record.
    protected override void Hide()
    {
        Platform.DisplayGameCamera(false);
        _historyData = null;
        if (ActivityPlayerInstance == null)
            return;
        ActivityPlayerInstance.Delete();
        ActivityPlayerInstance = null;
        Platform.Navigation.Banner.Display(Banner.DisplayType.Banner, isInstant: true);
        ContentPack.ReleaseUnused();
    }

    private static Guid GuidOf(string? id) => Guid.TryParse(id, out var guid) ? guid : Guid.Empty;

    private void ShowLogo() => Layout.LogoBackImage.Sprite = Branding.VerticalBlackBg;

    private RollCallRecord? RollOf(Guid studentId) => _historyData?.Roll!.Find(record => record.AccountId == studentId);

    private void Begin(List<ClassroomActivity> activities, bool showRollCall)
    {
        SetLoadingScreenVisible(true);
        IsLoadingWorld = true;
        Layout.PlayLessonContainer.Active = true;
        ActivityPlayer = SetDependant(new ActivityPlayer(activities, this, Layout.ActivityInfoBar, showRollCall));
        SetAsActiveSection();
        ActivityPlayer.NewCoroutine(WaitForWorld);
    }

    private IEnumerator WaitForWorld()
    {
        Platform.LoadingBlocker.Delete();
        while (RuntimeInstance.Runtime is not { IsLoading: false } || ActivityPlayer!.IsLoading || WrenfoldApp.State != ApplicationState.Running)
            yield return null;
        Platform.DisplayGameCamera(true);
        FinishedLoad();
    }
}
