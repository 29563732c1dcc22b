/*
 * Leads the player through the welcome screen and the intro into free play, with the world's
 * runtime loaded beforehand and lying beneath both. CreateApplicationRuntime fills
 * _gameWorldRuntime, so it must finish before EnterAppSequence uses it. Welcome reports a restart
 * or sign-out only through Result, which EnterAppSequence checks before it goes on.
 */
using System.Collections;
using Client.Account;
using Client.Areas;
using Client.Dialogue;
using Client.GameData.Common;
using Client.Localisation;
using Client.ParentDashboard;
using Client.Screens;
using Client.Screens.LearningJourney;
using Client.Screens.LoadingScreen;
using Client.Stories;
using GameEngine;
using Tech.Engine;

namespace Client.EntrySequence.Product.EntryFlow;

/// <summary>The World edition's entry flow: the welcome screen, the intro, then the world.</summary>
public sealed class GameWorldEntryFlow : IProductEntryFlow
{
    private GameWorldRuntime _gameWorldRuntime = null!;

    public EntryFlowResult Result { get; private set; }

    public void Initialize()
    {
        LearningJourneyProgressionSave.Initialize();
        ActorOutfit.Initialize();
        AreaManager.Initialize();
        StoryThreads.Initialize();
        DialogueManager.Initialize();
        StoryThreadSync.Initialize();
        AudioSetting.Create().Apply();
    }

    public IEnumerator CreateApplicationRuntime()
    {
        _gameWorldRuntime = new GameWorldRuntime();
        yield return _gameWorldRuntime.Loading;
        _gameWorldRuntime.InstantiatePhysicals();
    }

    public IEnumerator EnterAppSequence()
    {
        GameManager.ResetTimer();
        // The runtime goes below the screens already shown, so the welcome screen and the intro
        // can cover it until they end.
        ScreenManager.Underlay(_gameWorldRuntime);
        yield return Welcome();
        // Signing out also sets Restart, so this one test stops both cases before the intro and
        // the playtime poll start.
        if (Result.HasFlag(EntryFlowResult.Restart))
            yield break;

        ParentDashboardModel.Instance.ExitDashboard();
        yield return PlayIntro();
        GameManager.StartGameMode(GameMode.FreePlay);
        Pellora.BaseService!.Analytics.StartTimePoll(_gameWorldRuntime, "PlaytimeSeconds");
    }

    private static GenericScreen<WelcomeScreen> CreateWelcomeScreen()
    {
        var screen = new GenericScreen<WelcomeScreen>(isCommonUIScreen: false, shouldShowLoadingIcon: false, doManagerCheck: false);
        // The welcome screen counts as part of the parents' area.
        screen.GainingFocus += static _ => ParentDashboardModel.Instance.SetInDashboard();
        screen.LosingFocus += static _ => ParentDashboardModel.Instance.ExitDashboard();
        return screen;
    }

    private static IEnumerator PlayIntro()
    {
        // This is null when no loading screen is up; the intro then loads without a message.
        var loading = ScreenManager.GetScreen<LoadingScreen>();
        if (loading != null)
        {
            loading.ShowLogo = false;
            loading.TopTeacherDashboardText.SetTextAndRelocaliseFont(Strings.LoadingScreen.GettingWorldReady);
        }

        var intro = new IntroSequence();
        yield return intro.Loading;
        yield return intro.Setup();
        // The setup has loaded the bedroom, and the garbage of that would add to the memory that the intro needs.
        Application.CompactMemory();
        // The loading screen goes only now, after the intro's loading and set-up, so that it
        // covers both waits.
        if (loading != null)
            ScreenManager.Back(loading);
        ScreenManager.Overlay(intro);
        yield return intro.Run();
    }

    /// <summary>Shows the welcome screen until the user goes on, or chooses there to restart or to sign out.</summary>
    private IEnumerator Welcome()
    {
        var welcome = CreateWelcomeScreen();
        yield return welcome.Loading;
        Application.CompactMemory();
        ScreenManager.Overlay(welcome);
        // The choice is polled once a frame. Physical is read only after the wait for Loading
        // above.
        while (welcome.Physical.NextPremiumFlow == PremiumWorldFlow.None)
            yield return null;
        switch (welcome.Physical.NextPremiumFlow)
        {
            case PremiumWorldFlow.Logout:
                // The flags combine to 2 | 4 = 6, so a test for Restart still succeeds.
                Result = EntryFlowResult.Restart | EntryFlowResult.Logout;
                break;
            case PremiumWorldFlow.Restart:
                Result = EntryFlowResult.Restart;
                break;
            default:
                // Any other choice means going on, and only then is the welcome screen closed
                // here; for a restart it stays up.
                ScreenManager.Back(welcome);
                break;
        }
    }
}
