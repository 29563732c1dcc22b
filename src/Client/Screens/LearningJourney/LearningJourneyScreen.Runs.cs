using System.Collections;
using System.Linq;
using Client.Account;
using Client.Activities;
using Client.Areas.Transitions;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Permissions;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.LearningJourney;

// Playing the activities, and celebrating their completion.
public sealed partial class LearningJourneyScreen
{
    private const float PageChangeDelaySeconds = 1;
    private const float PageChangeSeconds = 0.7f;

    private static readonly ActivitySequenceConfiguration WithoutGrowthMindset = new() { GrowthMindsetSequenceEnabled = false };

    private Coroutine? _runActivityCoro;
    private Coroutine? _celebration;

    public bool ActivityIsRunning => IsNotNullAndNotDeleted(_runActivityCoro);

    private bool IsCelebrating => IsNotNullAndNotDeleted(_celebration);

    /// <summary>Starts an activity in front of this screen, unless another one is running or being celebrated.</summary>
    public void RunActivity(ActivityConfiguration config, ActivityData data)
    {
        if (!ActivityIsRunning && !IsCelebrating)
            _runActivityCoro = NewCoroutine(() => Run(config, data));
    }

    /// <summary>Whether the activity of a page has not been completed before.</summary>
    public static bool ShouldDoWellDoneSequence(LearningJourneyPage page) => page is not LearningJourneyActivityPage { IsComplete: true };

    /// <summary>Completes and celebrates the activity of the current page. Does nothing on the first and the last page, and during a celebration.</summary>
    public void SetCurrentActivityComplete()
    {
        if (IsCelebrating || !_savedActivities.TryGetValue(CurrentPage, out var activity))
            return;
        activity.IsComplete = true;
        Save();
        _celebration = NewCoroutine(WellDoneSequence);
        if (IsLearningJourneyIsCompleted())
            SetAccountLearningJourneyCompleted();
    }

    public bool IsLearningJourneyIsCompleted() => _savedActivities.Values.All(static activity => activity.IsComplete);

    /// <summary>Reports the completion to the backend, without waiting for a response.</summary>
    public void SetAccountLearningJourneyCompleted() => Pellora.WorldService!.Account!.SetLearningJourneyComplete();

    /// <summary>Completes every activity without a celebration.</summary>
    public void DebugSetAllActivitiesCompleted()
    {
        SetAccountLearningJourneyCompleted();
        foreach (var activity in _savedActivities.Values)
            activity.IsComplete = true;
        foreach (var dot in _dots)
            dot.SetComplete(true);
        foreach (var page in _pages.OfType<LearningJourneyActivityPage>())
            page.SetComplete(true);
        PostDataLoadSetup();
        Save();
    }

    /// <summary>A routine that marks the current activity as done, draws the path to its dot, and scrolls to the next page.</summary>
    public IEnumerator WellDoneSequence()
    {
        _ui.HorizontalScrollingEnabled(false);
        HideArrowButtons();
        if (CurrentPage is LearningJourneyActivityPage page)
            yield return Celebrate(page, (LearningJourneyProgressionDot)_dots[_currentActivityPage]);
        _ui.HorizontalScrollingEnabled(true);
        RefreshArrowButtons();
    }

    private static bool LacksMicrophone(ActivityConfiguration config) =>
        config.RequiresMicrophone && !WrenfoldApp.Platform.Factory.GetDevicePermissions().HasMicrophonePermission();

    private IEnumerator Run(ActivityConfiguration config, ActivityData data)
    {
        var page = _currentActivityPage;
        if (LacksMicrophone(config))
            yield return MicrophonePermissions.RequestPermission(showCustomPopupFirst: false, accessRequiredImmediately: true);
        if (LacksMicrophone(config))
            yield break;
        var variation = config.CreateActivityVariationExecutor();
        yield return variation?.Initialise();
        // The hub may not have been entered yet, and two changes of area must not overlap.
        yield return _enteringWorld;
        yield return ActivityAreaSwitcher.SwitchArea(config.Type);

        var exitTransition = TransitionHelper.CreateTransition(this, TransitionType.CircleFade)!;
        var sequence = new ActivitySequence(
            config, data, variation, AdaptiveLearning.GetLearningJourneyInstance(), activitySequenceConfig: WithoutGrowthMindset,
            externalEnterTransition: TransitionHelper.CreateTransition(this, TransitionType.CircleFade), externalExitTransition: exitTransition);
        yield return Play(sequence);
        yield return exitTransition.Finish();

        // A nursery rhyme has no goal, so it is complete if it has not been quit.
        var isCompleted = config.Type == EngineActivityType.NurseryRhyme ? !sequence.IsQuiting : sequence.Completed;
        if (isCompleted && ShouldDoWellDoneSequence(_pages[page]))
        {
            // The child may have chosen another page while the activity loaded or left the screen.
            _ui.Pager.ScrollToPage(page);
            SetCurrentActivityComplete();
        }

        if (ActivityAreaSwitcher.HasSwitcher(config.Type))
            yield return EnterWorld();
    }

    /// <summary>Runs an activity, and hides this screen until it has ended.</summary>
    private IEnumerator Play(ActivitySequence sequence)
    {
        _bgm.StopEvent();
        // The loading screen lies below this one, and would cover the activity.
        var loadingScreen = ScreenManager.GetScreen<LoadingScreen.LoadingScreen>();
        loadingScreen?.SetActive(false);
        ScreenManager.BringToFront(sequence);
        var runtime = (Screen)RuntimeInstance.Runtime!;
        ScreenManager.SendToBack(runtime);
        LoadingIcon.Show(sequence.Loading);
        yield return sequence.Loading;
        sequence.SetReady();
        _ui.SetActive(false);
        yield return sequence.Start();
        yield return sequence;

        _bgm.Play();
        _ui.SetActive(true);
        ScreenManager.SendToBack(runtime);
        loadingScreen?.SetActive(true);
        _ui.Transform.MoveToLast();
    }

    private IEnumerator Celebrate(LearningJourneyActivityPage page, LearningJourneyProgressionDot dot)
    {
        var index = _currentActivityPage;
        NewCoroutine(page.PerformWellDoneSequence);
        dot.PlayBobbleAnimation();
        yield return _ui.SetGradient(index);
        dot.PlayGreenTickAnimation();
        yield return null;
        while (dot.IsFilling)
            yield return null;
        dot.Animator.Enabled = false;
        dot.SetComplete(true);

        CurrentActivityPageIndex = index + 1;
        if (IsLearningJourneyIsCompleted())
            _ui.SetGradient(index + 1);
        yield return PageChangeDelaySeconds;
        _ui.ScrollRight();
        yield return PageChangeSeconds;
        page.SetComplete(true);
        page.SetBackToNormal();
    }
}
