using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.Learning;
using Client.Screens.Common;
using Client.TeacherPlatform;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Screens.LearningJourney;

/// <summary>The learning journey: homework from a school, with a series of activities that ends with access to the world.</summary>
/// <remarks>
/// Pages and dots with the same index belong together: first the overview of the words, then the activities, and last the castle.
/// A journey without content has only the castle.
/// </remarks>
public sealed partial class LearningJourneyScreen : Screen, IPremiumFlow
{
    public const string PlayedSecondsKey = "LearningJourneyPlayedSeconds";

    /// <summary>The interval in seconds at which play time is reported. Each report adds this number of seconds.</summary>
    public const int PlayedSecondsInterval = 30;

    private readonly LearningJourneyActivityData _learningJourneyData = new();
    private readonly LearningJourneyPlanner _planner;
    private readonly List<LearningJourneyPage> _pages = [];
    private readonly List<LearningJourneyDot> _dots = [];

    /// <summary>The saved activity of each activity page. Changes to it are part of the next save.</summary>
    private readonly Dictionary<LearningJourneyPage, LearningJourneyActivity> _savedActivities = [];

    private GenericScreen<ParentAuthenticationScreen>? _parentalGate;
    private int _currentActivityPage = 1;
    private List<Future<WordAssets>> _loadedWordData = [];
    private LearningJourneyUI _ui = null!;
    private LearningJourneyCastleDot _castleDot = null!;
    private FMODEvent _bgm = null!;
    private Transient? _enteringWorld;

    public LearningJourneyScreen() => _planner = new LearningJourneyPlanner(_learningJourneyData);

    /// <summary>Whether the account has a journey with data sources.</summary>
    public static bool LearningJourneyDataAvailable => Pellora.WorldService?.Account?.LearningJourney?.ActivityDataSources is { Length: > 0 };

    public override bool ManagerCheck => false;

    public PremiumWorldFlow NextPremiumFlow { get; set; }

    /// <summary>Whether scrolling stops at the last unlocked page.</summary>
    public bool PagesLocked
    {
        get => _ui.Pager.LockPages;
        set => _ui.Pager.LockPages = value;
    }

    /// <summary>The index of the current page. Setting it also makes that page the last unlocked one, but does not scroll.</summary>
    public int CurrentActivityPageIndex
    {
        get => _currentActivityPage;
        set
        {
            _currentActivityPage = value;
            _ui.Pager.MaxUnlockedPage = value;
        }
    }

    public LearningJourneyPage CurrentPage => _pages[_currentActivityPage];

    public override void GainedFocus()
    {
        base.GainedFocus();
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
    }

    /// <summary>Updates the pages and dots after a page has been chosen, even if it is unchanged.</summary>
    public void OnSnapped(int pageIndex)
    {
        if (_pages.Count == 0)
            return;
        _currentActivityPage = pageIndex;
        for (var i = 0; i < _pages.Count; i++)
        {
            _pages[i].SetFocused(i == pageIndex);
            _dots[i].SetFocused(i == pageIndex);
        }
    }

    public void ScrollToLatestActivityPage() => _ui.Pager.ScrollToPage(_ui.Pager.MaxUnlockedPage);

    public void HideArrowButtons()
    {
        _ui.Layout.ArrowLeftSceneObject.Active = false;
        _ui.Layout.ArrowRightSceneObject.Active = false;
    }

    public void RefreshArrowButtons()
    {
        _ui.Layout.ArrowLeftSceneObject.Active = _currentActivityPage > 0;
        _ui.Layout.ArrowRightSceneObject.Active = _currentActivityPage < _pages.Count - 1;
        _ui.Layout.ArrowRightButton.Interactable = _ui.Pager.MaxUnlockedPage > _currentActivityPage;
    }

    public void TrackLearningJourneyPlayTime() => Pellora.WorldService!.Analytics.UpdateDailyStatistic(PlayedSecondsKey, PlayedSecondsInterval);

    /// <summary>Places the player in front of the bedroom's door in the hub.</summary>
    public Transient EnterWorld() => AreaManager.EnterArea(WorldAreaData.Global.DoorwayToBedroom, TransitionType.None);

    /// <summary>Closes this screen, after which the welcome screen enters the world.</summary>
    public void EnterGW()
    {
        NextPremiumFlow = PremiumWorldFlow.World;
        _ui.SetActive(false);
        ScreenManager.Remove(this);
    }

    /// <summary>Returns to the welcome screen, after the question for parents has been answered.</summary>
    public void BackToWelcomeScreen()
    {
        if (ActivityIsRunning || IsNotNullAndNotDeleted(_parentalGate))
            return;
        _parentalGate = ParentAuthenticationScreen.Overlay(Answer, ParentAuthenticationScreen.Mode.Dashboard);
        _parentalGate.Instantiated += () => SetVisible(false);

        void Answer(ParentAuthenticationScreen.AuthenticationResult answer)
        {
            SetVisible(true);
            if (answer != ParentAuthenticationScreen.AuthenticationResult.Confirmed)
                return;
            NextPremiumFlow = PremiumWorldFlow.None;
            ScreenManager.Back(this);
        }
    }

    protected override void CreatePhysicals()
    {
        _ui = new LearningJourneyUI(this);
        _ = new LearningJourneyInfoPage(this);
        _ = new LearningJourneyActivityPage(this);
        _ = new LearningJourneyProgressionDot(this);
        _ = new LearningJourneyFinalPage(this);
        _bgm = new FMODEvent(FMOD.Banks.Master_Bank.bgm.Overrides.bgm_LearningJourney, this, fadeOutOnStop: true);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return _bgm.Loading;
        // Only these words are shown with a picture.
        _loadedWordData = [.. _learningJourneyData.CurriculumWords.Take(LearningJourneyInfoPage.MaxLearningElementsToDisplay)
            .Select(word => word.LoadAssets<CurriculumWordAssetMapping, WordAssets>(this))];
        yield return NewBarrier([.. _loadedWordData]);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        NewCoroutine(SetUp);
    }

    /// <summary>Shows or hides the journey together with the loading screen, which lies between the journey and the world.</summary>
    private void SetVisible(bool visible)
    {
        _ui.SetActive(visible);
        ScreenManager.GetScreen<LoadingScreen.LoadingScreen>()?.SetActive(visible);
    }

    private IEnumerator SetUp()
    {
        _bgm.Play();
        _enteringWorld = EnterWorld();
        SetUpInterface();
        SetUpInfoPage();
        yield return SetUpActivityPages();
        SetUpFinalPage();
        PostDataLoadSetup();
        _ui.Pager.SetScreens(_pages.Count);
        RefreshArrowButtons();
        NewSchedulef(PlayedSecondsInterval, TrackLearningJourneyPlayTime);
    }

    private void SetUpInterface()
    {
        _ui.Instantiate();
        _ui.OnSnapped += OnSnapped;
        _ui.QuitButton.OnClick += BackToWelcomeScreen;
        PagesLocked = true;
        // The first activity is unlocked from the start. Its page is the initial value of _currentActivityPage.
        _ui.Pager.MaxUnlockedPage = _currentActivityPage;
        _ui.Layout.ArrowLeftButton.Clicked += _ui.Pager.Left;
        _ui.Layout.ArrowRightButton.Clicked += _ui.Pager.Right;
        _ui.Pager.OnScrollBegan += HideArrowButtons;
        _ui.Pager.OnScrollEnded += () =>
        {
            // A celebration hides the arrows until it has ended.
            if (_ui.Layout.ScrollRect.Horizontal)
                RefreshArrowButtons();
        };
        HideArrowButtons();
    }

    private void SetUpInfoPage()
    {
        if (!LearningJourneyDataAvailable || _learningJourneyData.IsEmpty())
        {
            // The path leads directly to the castle.
            _ui.Layout.InfoDot.Active = false;
            _ui.Layout.CurveCreator.SetGradientPosition(1);
            return;
        }

        var page = AddPage<LearningJourneyInfoPage>();
        page.OnClick += ScrollToLatestActivityPage;
        page.SetLearningElements(_learningJourneyData.CurriculumWords, _loadedWordData.ConvertAll(static word => word.Value));
        _dots.Add(new LearningJourneyInfoDot(_ui.Layout.InfoDot, this));
    }

    private void SetUpFinalPage()
    {
        AddPage<LearningJourneyFinalPage>().OnClick += EnterGW;
        _castleDot = new LearningJourneyCastleDot(_ui.Layout.CastleDotParent, this);
        _dots.Add(_castleDot);
        _castleDot.Transform.MoveToLast();
        _ui.ShowPath();
    }

    private TPage AddPage<TPage>() where TPage : LearningJourneyPage
    {
        var page = CloneMaster<TPage>();
        page.SetSizeAndParent(_ui.Layout.ViewportRectTransform, _ui.ActivityParent);
        _pages.Add(page);
        return page;
    }

    /// <summary>Colours the path up to the last completed activity, and unlocks the page after it.</summary>
    private void PostDataLoadSetup()
    {
        var last = _pages.Count - 1;
        var reached = Math.Max(0, _pages.FindLastIndex(static page => page is LearningJourneyActivityPage { IsComplete: true }));
        if (reached > 0)
        {
            // Only the castle follows the last activity.
            if (reached == last - 1)
                reached = last;
            _ui.SetGradient(reached, finishOffset: 0, duration: 0, playAudio: false);
            _ui.Pager.MaxUnlockedPage = Math.Min(reached + 1, last);
        }

        if (reached < last && _pages[reached + 1] is LearningJourneyActivityPage next)
            next.SetActivityButtonLocked(false);
        if (LearningJourneyProgressionSave.Instance.Completed)
            _castleDot.UnlockCastle();
    }
}
