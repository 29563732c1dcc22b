using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Areas.Transitions;
using Client.GrowthMindset;
using Client.Learning;
using Client.ParentDashboard;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using Client.Sequences.RewardSticker;
using EngineClient;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;

namespace Client.Entities.ActivityLauncher;

/// <summary>The screen that owns one activity with all its runs, from its loading to its rewards.</summary>
/// <remarks>Create it, call <see cref="StartWhenReady"/> and wait for its end. To end it early, call <see cref="Quit"/> and never delete it.</remarks>
public sealed partial class ActivitySequence : Screen
{
    private readonly ILearningElementTracker? _learningElementTracker;
    private readonly Transition? _enterTransition;
    private readonly Transition? _externalExitTransition;
    private readonly List<Service> _suspendedServices = [];
    private Transient? _startBlocker;
    private Transient? _mainLoopRun;
    private FMODEvent? _cullWorldSfx;
    private FMODEvent? _backgroundMusic;
    private Player? _player;
    private Vector3 _playerOriginalPosition;
    private Vector3? _playerOriginalPositionOverride;
    private Phase _phase = Phase.Loading;

    /// <summary>Creates the sequence, and puts it on top of the screen stack.</summary>
    /// <param name="externalEnterTransition">Replaces the activity's own enter transition.</param>
    /// <param name="externalExitTransition">Replaces the activity's own exit transition. The caller has to finish it.</param>
    public ActivitySequence(
        ActivityConfiguration activityConfig,
        ActivityData? activityData,
        ActivityVariationExecutor? activityVariationExecutor = null,
        ILearningElementTracker? learningElementTracker = null,
        ActivityLauncherPhysical? activityLauncher = null,
        ActivitySequenceConfiguration? activitySequenceConfig = null,
        Transition? externalEnterTransition = null,
        Transition? externalExitTransition = null)
    {
        ActivityConfig = activityConfig;
        ActivityData = activityData;
        ActivityVariationExecutor = activityVariationExecutor;
        ActivityLauncher = activityLauncher;
        ActivitySequenceConfig = activitySequenceConfig ?? ActivitySequenceConfiguration.Default;
        IsTeacherPlatformActivity = ShouldRunInClassroomMode();
        _learningElementTracker = learningElementTracker;
        _externalExitTransition = externalExitTransition;
        Preferences.SetFloat("time_filter", (float)Clock.Game); // The program itself never reads this value.
        ActivityManager.Instance!.Current = this;
        Deleted += CheckDeletion;
        try
        {
            MainLoop = CreateMainLoop();
            WowMoment = CreateWowMoment();
        }
        catch
        {
            // Otherwise no other activity could be started, nor the program restarted.
            Delete();
            ClearCurrentActivity();
            throw;
        }

        ScreenManager.Overlay(this);
        _enterTransition = externalEnterTransition ?? MainLoop.CreateEnterTransition(this);
        EnteringTransitionStart = _enterTransition?.Start();
        EnteringTransitionStart?.Deleted += _ => OnFadeToBlackCompleted?.Invoke();
    }

    /// <summary>The course of an activity. One that is quit before its run skips the phases of the run.</summary>
    private enum Phase
    {
        Loading,
        Running,

        /// <summary>The run is over, and the child is praised and rewarded.</summary>
        Celebrating,

        Exiting,

        /// <summary>The activity has left the screen.</summary>
        Gone,
    }

    /// <summary>Raised when the enter transition has covered the screen. Not used at present.</summary>
    public event Action? OnFadeToBlackCompleted;

    public ActivityConfiguration ActivityConfig { get; }

    public ActivityData? ActivityData { get; }

    public ActivityVariationExecutor? ActivityVariationExecutor { get; }

    /// <summary>The launcher in the world that started the activity, or null if it was started elsewhere.</summary>
    public ActivityLauncherPhysical? ActivityLauncher { get; }

    public ActivitySequenceConfiguration ActivitySequenceConfig { get; }

    public EngineActivityType Type => ActivityConfig.Type;

    /// <summary>Whether the activity is played outside the world. It then waits for <see cref="SetReady"/>, and has neither tutorial nor rewards.</summary>
    public bool IsTeacherPlatformActivity { get; }

    /// <summary>The logic of the current run. A restart replaces it, the wow moment and the tutorial.</summary>
    public ActivityMainLoop MainLoop { get; private set; }

    public ActivityWowMoment WowMoment { get; private set; }

    /// <summary>The tutorial of the current run, or null until the main loop has loaded.</summary>
    public UITutorial? Tutorial { get; private set; }

    /// <summary>The first part of the enter transition, which covers the screen, or null if there is no transition.</summary>
    public Transient? EnteringTransitionStart { get; }

    /// <summary>Judges whether the child tries hard. Not used at present, so it is always null.</summary>
    public EffortTracker? EffortTracker { get; set; }

    /// <summary>The transients that keep the common UI hidden until all of them have ended.</summary>
    public List<Transient> CommonUIBlockers { get; } = [];

    /// <summary>Whether the activity has ever started to run.</summary>
    public bool HasStarted { get; private set; }

    /// <summary>Whether the activity has started, and is neither being quit nor leaving the screen.</summary>
    public bool IsRunning => (_phase is Phase.Running or Phase.Celebrating) && !IsQuiting;

    /// <summary>Whether a restart has been requested, but the new run has not begun yet.</summary>
    public bool IsRestarting { get; private set; }

    public bool IsSuspended { get; private set; }

    public bool Completed => MainLoop.Completed;

    public bool IsMainLoopRunning => MainLoop.IsRunning;

    /// <summary>The owner of everything that lasts for one run. Not used at present.</summary>
    public Scope MainLoopScope => MainLoop;

    /// <summary>The position to which the player's avatar returns after the activity.</summary>
    public Vector3 PlayerOriginalPosition => _playerOriginalPositionOverride ?? _playerOriginalPosition;

    public static bool ShouldRunInClassroomMode() =>
        BaseGame.Instance == null || TeacherPlatform.TeacherPlatform.IsRunning || ParentDashboardModel.IsInDashboard;

    public void StartWhenReady()
    {
        if (IsTeacherPlatformActivity)
        {
            _startBlocker = new Transient("Teacher Platform Start Blocker");
        }
        else
        {
            // The main loop would show the icon only once it creates its physicals, which may take seconds.
            LoadingIcon.Show(Loading);
        }

        Loading.Deleted += _ => NewCoroutine(Start);
    }

    /// <summary>Starts an activity outside the world, as soon as it has loaded.</summary>
    public void SetReady() => _startBlocker?.Delete();

    /// <summary>Starts the activity at a moment chosen by the caller. The routine does not wait for the activity to end.</summary>
    public IEnumerator Start()
    {
        if (_startBlocker is { IsDeleted: false })
            yield return _startBlocker;
        if (IsQuiting)
            yield break;
        if (IsLoading)
            throw new InvalidOperationException("Can't start an activity while it's still loading");
        _phase = Phase.Running;
        HasStarted = true;
        _player = GameWorldRuntime.PlayerOrNull;
        ActivityManager.FireActivityStarted(this);
        _playerOriginalPosition = _player?.Position ?? default;
        Report(InteractiveWorldObserver.Action.PlayActivity);
        NewCoroutine(Run);
        _player?.SetPlayerOutlineActive(false);
    }

    public void OverridePlayerOriginalPosition(Vector3 position) => _playerOriginalPositionOverride = position;

    /// <summary>Plays again from the beginning, with the same data.</summary>
    public void Restart()
    {
        Report(InteractiveWorldObserver.Action.RestartActivity);
        IsRestarting = true;
        StopRun();
        KillTutorial();
    }

    public override void Suspend() => Suspend(servicesToExcludeFromSuspension: null);

    /// <summary>Suspends all running services that depend on the sequence, but not the sequence itself.</summary>
    public void Suspend(IEnumerable<Service>? servicesToExcludeFromSuspension)
    {
        Assert.False(IsSuspended, "Can't Suspend Activity when already suspended!");
        var excluded = (servicesToExcludeFromSuspension ?? []).Where(static service => service.Running).ToList();
        foreach (var service in GetDependantServices())
        {
            if (!service.Running || excluded.Contains(service))
                continue;
            service.Suspend();
            _suspendedServices.Add(service);
        }

        // Suspending their owners has suspended them too.
        excluded.ForEach(static service => service.Resume());
        IsSuspended = true;
    }

    public override void Resume()
    {
        Assert.True(IsSuspended, "Can't Resume Activity when not suspended!");
        ResumeSuspendedServices();
    }

    /// <param name="specifiedTutorial">The tutorial to delete, or null for the current one.</param>
    public void KillTutorial(UITutorial? specifiedTutorial = null)
    {
        if ((specifiedTutorial ?? Tutorial) is not { IsDeleted: false } tutorial)
            return;
        tutorial.Hand.Delete();
        tutorial.Delete();
    }

    public void KillWowMoment() => WowMoment.Delete();

    public IEnumerator ReCreateTutorial()
    {
        var old = Tutorial;
        var tutorial = Tutorial = CreateTutorial();
        if (old != null)
            KillTutorial(old);
        yield return tutorial.Load();
        yield return tutorial.Hand.Load();
    }

    public override void HandleInput()
    {
        base.HandleInput();
        if (!MainLoop.IsLoading)
            MainLoop.HandleInput();
    }

    protected override void CreatePhysicals()
    {
    }

    protected override IEnumerator LoadAllContent()
    {
        ActivityManager.FireActivityPreStarted(this);
        if (MainLoop.CullWorldSfx)
        {
            _cullWorldSfx = new FMODEvent(FMOD.Banks.Master_Bank.sfx.Utility.sfxCullWorld, this, fadeOutOnStop: true);
            yield return _cullWorldSfx.Loading;
        }

        if (MainLoop.BackgroundMusicFMODKey is { } music)
        {
            _backgroundMusic = new FMODEvent(music, this, fadeOutOnStop: true);
            yield return _backgroundMusic.Loading;
        }

        yield return EnteringTransitionStart;
        yield return PrepareMainLoop();
        Tutorial = CreateTutorial();
        yield return base.LoadAllContent();
    }

    private ActivityMainLoop CreateMainLoop() =>
        ActivityConfig.CreateActivity(ActivityData, this, ActivityVariationExecutor, _learningElementTracker);

    private ActivityWowMoment CreateWowMoment() => SetDependant(ActivityConfig.CreateActivityWowMoment(MainLoop));

    private UITutorial CreateTutorial() => IsTeacherPlatformActivity ? new DummyTutorial(MainLoop) : ActivityConfig.CreateActivityTutorial(MainLoop);

    private IEnumerator PrepareMainLoop()
    {
        yield return MainLoop.Loading;
        yield return WowMoment.Loading;
        if (MainLoop.CreateActivityCameraAtStart)
            MainLoop.CreateActivityCamera();
    }

    private IEnumerator Run()
    {
        _cullWorldSfx?.Play();
        while (true)
        {
            yield return RunMainLoop();
            if (CommonUI.CurrentDisplayMode == CommonUI.DisplayMode.InGame)
                CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN, updateStats: false);
            GameCanvas.GraphicRayCaster.Enabled = false;
            // Whoever supplied the transition returns to another screen, so the child should not see the world for a moment.
            if (_externalExitTransition != null && MainLoop.HidesWorld && !IsRestarting)
                yield return StartExitTransition();
            yield return MainLoop.Cleanup();
            Tutorial?.Cleanup();
            var runAgain = IsRestarting && !IsQuiting;
            if (runAgain)
                yield return Rebuild();
            GameCanvas.GraphicRayCaster.Enabled = true;
            if (!runAgain)
                break;
        }

        yield return EndRun();
    }

    private IEnumerator RunMainLoop()
    {
        if (IsRestarting)
            MainLoop.RestartingActivity();
        if (!IsTeacherPlatformActivity)
            CountStickerPoints();
        IsRestarting = false;
        if (Tutorial is { IsLoaded: true, IsDeleted: false })
            Tutorial.Instantiate();
        PlayBackgroundMusic();
        ActivityManager.FireActivityMainLoopStarted(MainLoop);
        var showingCommonUI = NewCoroutine(TurnOnCommonUIWhenReady);
        if (_enterTransition != null)
            yield return _enterTransition.Finish(true);

        // If the activity was quit or restarted during the transition, there was no run to stop yet.
        if (!IsQuiting && !IsRestarting)
            yield return _mainLoopRun = MainLoop.RunActivity();
        showingCommonUI.Delete();
    }

    /// <summary>Ends the run, also while the activity is suspended. The routine that waits for the run then goes on.</summary>
    private void StopRun()
    {
        var isWaitingForRun = _mainLoopRun is { IsDeleted: false };
        MainLoop.StopActivity();

        // Before and after a run, that routine is itself among the suspended services, and nothing else would resume it.
        if (!isWaitingForRun)
            ResumeSuspendedServices();
    }

    private void CountStickerPoints()
    {
        if (IsRestarting)
            RewardStickerSequence.ResetNewStickerPoints();
        else
            RewardStickerSequence.StartMonitoringNewStickerPoints(this);
    }

    private void PlayBackgroundMusic()
    {
        if (_backgroundMusic == null)
            return;
        var paused = _backgroundMusic is { IsSuspended: true, IsPlaying: true };
        _backgroundMusic.Resume();
        if (!paused)
            _backgroundMusic.Play(force: true);
    }

    private IEnumerator TurnOnCommonUIWhenReady()
    {
        while (!MainLoop.IsRunning)
            yield return null;
        do
        {
            CommonUIBlockers.RemoveAll(static blocker => blocker.IsDeleted);
            yield return null;
        }
        while (CommonUIBlockers.Count > 0);
        CommonUI.SetVisible(MainLoop.CommonUIDisplayMode, updateStats: false);
    }

    private IEnumerator Rebuild()
    {
        var old = MainLoop;
        ActivityManager.FireActivityMainLoopRestarting(old);
        var transition = old.CreateRestartTransition(this);
        yield return transition?.Start();
        yield return WowMoment.Cleanup();
        KillWowMoment();
        old.DestroyActivityCamera();
        MainLoop = CreateMainLoop();
        // The main loop itself would show the icon only after it has loaded another area.
        if (MainLoop.ShouldShowLoadingIcon)
            LoadingIcon.Show(MainLoop.Loading);
        yield return MainLoop.Transplant(old);
        old.Delete();
        WowMoment = CreateWowMoment();
        yield return PrepareMainLoop();
        yield return ReCreateTutorial();

        // The music is resumed when the new run starts.
        _suspendedServices.Remove(_backgroundMusic!);
        ResumeSuspendedServices();
        ActivityManager.FireActivityMainLoopRestarted(MainLoop);
        yield return transition?.Finish(true);
    }

    private void ResumeSuspendedServices()
    {
        foreach (var service in _suspendedServices)
        {
            if (!service.IsDeleted)
                service.Resume();
        }

        _suspendedServices.Clear();
        IsSuspended = false;
    }

    private List<Service> GetDependantServices()
    {
        try
        {
            return [.. GetDependantsRecursive().OfType<Service>()];
        }
        catch (InsufficientExecutionStackException exception)
        {
            Log.Error("Stack Overflow Exception from ActivitySequence.GetDependantsRecursive. Do you have circular dependencies? "
                + "\nError = " + exception.Message);
            return [];
        }
    }

    private void Report(InteractiveWorldObserver.Action action) => InteractiveWorldObserver.Report(action, Type.ToString());

    private void CheckDeletion(Transient sequence)
    {
        if (HasStarted && _phase != Phase.Gone)
            throw new InvalidOperationException("You have attempted to delete the Activity Sequence scope incorrectly");
    }
}
