using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Areas.Transitions;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Permissions;
using Client.Screens.Common;
using Client.TeacherPlatform;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;

namespace Client.Screens.LearningJourney;

/// <summary>The lesson that a school has set for home: its words, then one activity after another, and at the end the way into the world.</summary>
/// <remarks>Page and dot 0 are the words and the last ones the castle; those between are the steps. Without steps there is only the castle.</remarks>
public sealed class LearningJourneyScreen : Screen, IPremiumFlow
{
    public const string PlayedSecondsKey = "LearningJourneyPlayedSeconds";

    private static readonly ActivitySequenceConfiguration WithoutPraise = new() { GrowthMindsetSequenceEnabled = false };

    private readonly LearningJourneyActivityData _content = new();
    private readonly LearningJourneyPlanner _planner;
    static LearningJourneyScreen() => StaticState.Register(static () => Array.Clear(DebugCheatGWActivities));

    private readonly List<(LearningJourneyPage Page, LearningJourneyDot Dot)> _stops = [];
    private List<Future<WordAssets>> _words = [];
    private LearningJourneyUI _ui = null!;
    private FMODEvent _bgm = null!;
    private Transient? _busy;

    public LearningJourneyScreen() => _planner = new LearningJourneyPlanner(_content);

    /// <summary>The World activities that a journey may contain.</summary>
    public static IReadOnlyList<EngineActivityType> GWActivityTypes { get; } =
    [
        EngineActivityType.Mushroom, EngineActivityType.Fishing, EngineActivityType.Battle,
        EngineActivityType.RobotTalk, EngineActivityType.Firework, EngineActivityType.Drawing,
    ];

    /// <summary>Filled by the debug menu: World activities that the next new journey contains in place of random ones.</summary>
    public static EngineActivityType?[] DebugCheatGWActivities { get; } = new EngineActivityType?[LearningJourneyPlanner.MaxGWActivities];

    public override bool ManagerCheck => false;

    public PremiumWorldFlow NextPremiumFlow { get; set; }

    public List<LearningJourneyActivity> Steps => _planner.Steps;

    /// <summary>Also while one is celebrated.</summary>
    public bool ActivityIsRunning => IsNotNullAndNotDeleted(_busy);

    /// <summary>Whether swiping stops at the first step that is not complete.</summary>
    public bool PagesLocked
    {
        get => _ui.Pager.LockPages;
        set => _ui.Pager.LockPages = value;
    }

    private bool IsComplete => Steps.TrueForAll(static step => step.IsComplete);

    public override void GainedFocus()
    {
        base.GainedFocus();
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
    }

    /// <summary>Completes and celebrates the step whose page is showing. Does nothing on the first and the last page.</summary>
    public void SetCurrentActivityComplete()
    {
        var index = _ui.Pager.CurrentPoint;
        if (_stops[index] is (LearningJourneyActivityPage page, LearningJourneyProgressionDot dot))
            Do(() => NewCoroutine(() => Complete(Steps[index - 1], page, dot)));
    }

    /// <summary>Completes every step without a celebration.</summary>
    public void DebugSetAllActivitiesCompleted()
    {
        Pellora.WorldService!.Account!.SetLearningJourneyComplete();
        foreach (var (index, step) in Steps.Index())
        {
            step.IsComplete = true;
            var (page, dot) = _stops[index + 1];
            ((LearningJourneyActivityPage)page).Show(step);
            ((LearningJourneyProgressionDot)dot).Show(step);
        }

        ShowProgress();
        _planner.Save();
    }

    protected override void CreatePhysicals()
    {
        _ui = new LearningJourneyUI(this);
        _ = new LearningJourneyInfoPage(this);
        _ = new LearningJourneyActivityPage(this);
        _ = new LearningJourneyFinalPage(this);
        _ = new LearningJourneyProgressionDot(this);
        _bgm = new FMODEvent(FMOD.Banks.Master_Bank.bgm.Overrides.bgm_LearningJourney, this, fadeOutOnStop: true);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        _words = [.. _content.CurriculumWords.Take(LearningJourneyInfoPage.MaxLearningElementsToDisplay)
            .Select(word => word.LoadAssets<CurriculumWordAssetMapping, WordAssets>(this))];
        yield return NewBarrier([_bgm.Loading, _planner.Plan(), .. _words]);
        yield return ActivityAreaSwitcher.EnterWorld();
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _bgm.Play();
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        _ui.Instantiate();
        _ui.Layout.QuitButton.OnClick += BackToWelcomeScreen;
        AddStops();
        _ui.Pager.OnSnapped += Focus;
        ShowProgress();
        Pellora.WorldService!.Analytics.StartTimePoll(this, PlayedSecondsKey);
    }

    private void AddStops()
    {
        if (Steps.Count > 0)
        {
            var info = Add<LearningJourneyInfoPage>(new LearningJourneyInfoDot(_ui.Layout.InfoDot, this));
            info.SetLearningElements(_content.CurriculumWords, _words.ConvertAll(static word => word.Value));
            info.OnClick += () => _ui.Pager.ScrollToPage(_ui.Pager.MaxUnlockedPage);
        }

        foreach (var step in Steps)
        {
            var dot = CloneMaster<LearningJourneyProgressionDot>();
            var page = Add<LearningJourneyActivityPage>(dot);
            dot.Show(step);
            page.Show(step);
            page.OnClick += () => Do(() => NewCoroutine(() => RunActivity(step, page, dot)));
        }

        var castle = new LearningJourneyCastleDot(_ui.Layout.CastleDotParent, this);
        Add<LearningJourneyFinalPage>(castle).OnClick += () => Leave(PremiumWorldFlow.World);
    }

    private void ShowProgress()
    {
        if (IsComplete)
            ((LearningJourneyCastleDot)_stops[^1].Dot).UnlockCastle();
        var done = Steps.FindLastIndex(static step => step.IsComplete) + 1;
        _ui.Show(_stops.Count, lastOpen: done + 1, lineTo: IsComplete ? _stops.Count - 1 : done);
    }

    private TPage Add<TPage>(LearningJourneyDot dot) where TPage : LearningJourneyPage
    {
        var page = CloneMaster<TPage>();
        _ui.Add(page, dot);
        _stops.Add((page, dot));
        return page;
    }

    private void Focus(int index)
    {
        for (var i = 0; i < _stops.Count; i++)
        {
            _stops[i].Page.SetFocused(i == index);
            _stops[i].Dot.SetFocused(i == index);
        }
    }

    /// <summary>One thing at a time.</summary>
    private void Do(Func<Transient> start)
    {
        if (!ActivityIsRunning)
            _busy = start();
    }

    private void BackToWelcomeScreen() => Do(() => ParentAuthenticationScreen.Overlay(
        answer =>
        {
            if (answer == ParentAuthenticationScreen.AuthenticationResult.Confirmed)
                Leave(PremiumWorldFlow.None);
        },
        ParentAuthenticationScreen.Mode.Dashboard));

    private void Leave(PremiumWorldFlow next)
    {
        NextPremiumFlow = next;
        ScreenManager.Back(this);
    }

    private IEnumerator RunActivity(LearningJourneyActivity step, LearningJourneyActivityPage page, LearningJourneyProgressionDot dot)
    {
        var kind = LearningJourneyPlanner.ConfigurationOf(step);
        if (LacksMicrophone())
            yield return MicrophonePermissions.RequestPermission(showCustomPopupFirst: false, accessRequiredImmediately: true);
        if (LacksMicrophone())
            yield break;
        var variation = kind.CreateActivityVariationExecutor();
        yield return variation?.Initialise();
        yield return ActivityAreaSwitcher.SwitchArea(kind.Type);

        var exit = TransitionHelper.CreateTransition(this, TransitionType.CircleFade)!;
        var sequence = new ActivitySequence(
            kind, LearningJourneyPlanner.DataOf(step), variation, AdaptiveLearning.GetLearningJourneyInstance(), activitySequenceConfig: WithoutPraise,
            externalEnterTransition: TransitionHelper.CreateTransition(this, TransitionType.CircleFade), externalExitTransition: exit);
        sequence.OnFadeToBlackCompleted += () => StandAside(true);
        sequence.StartWhenReady();
        yield return sequence;

        StandAside(false);
        yield return exit.Finish();
        yield return ActivityAreaSwitcher.EnterWorld();
        // A rhyme can't be won: it is done when it has been heard to its end.
        var isDone = kind.Type == EngineActivityType.NurseryRhyme ? !sequence.IsQuiting : sequence.Completed;
        if (isDone && !step.IsComplete)
            yield return Complete(step, page, dot);

        bool LacksMicrophone() => kind.RequiresMicrophone && !WrenfoldApp.Platform.Factory.GetDevicePermissions().HasMicrophonePermission();
    }

    /// <summary>The loading screen still lies below this one, and would hide the activity too.</summary>
    private void StandAside(bool forActivity)
    {
        _ui.SetActive(!forActivity);
        ScreenManager.GetScreen<LoadingScreen.LoadingScreen>()?.SetActive(!forActivity);
        _ui.Transform.MoveToLast();
        if (forActivity)
            _bgm.StopEvent();
        else
            _bgm.Play();
    }

    private IEnumerator Complete(LearningJourneyActivity step, LearningJourneyActivityPage page, LearningJourneyProgressionDot dot)
    {
        step.IsComplete = true;
        _planner.Save();
        if (IsComplete)
            Pellora.WorldService!.Account!.SetLearningJourneyComplete();

        var index = Steps.IndexOf(step) + 1;
        _ui.HorizontalScrollingEnabled(false);
        NewCoroutine(page.PerformWellDoneSequence);
        dot.PlayBobbleAnimation();
        yield return _ui.SetGradient(index);
        yield return dot.PlayGreenTickAnimation();
        _ui.Pager.MaxUnlockedPage = index + 1;
        if (IsComplete)
            _ui.SetGradient(index + 1);
        yield return 1f;
        _ui.Pager.ScrollToPage(index + 1);
        yield return 0.7f;
        page.SetBackToNormal();
        page.Show(step);
        _ui.HorizontalScrollingEnabled(true);
    }
}
