using System;
using System.Collections;
using Client.EntrySequence.Product.Configuration;
using Client.EntrySequence.Product.EntryFlow;
using Client.Localisation;
using Client.Screens.LoadingIcons;
using Client.Screens.LoadingScreen;
using Client.Screens.SetupFlow;
using Client.TeacherPlatform;
using Client.UIs;
using Tech.Engine;
using Tech.Flow;

namespace Client.EntrySequence;

/// <summary>Runs the setup wizard, then loads the edition and enters it. A restart runs this sequence again.</summary>
public sealed class EnterApplicationSequence
{
    // Static, because a restart can interrupt this sequence, and the next run must then remove the handler.
    private static Action? _followLanguage;

    /// <param name="loadLocalisations">Whether to reload the UI texts first. Always false at present, because the callers have just loaded them.</param>
    public IEnumerator Perform(bool loadLocalisations)
    {
        WrenfoldApp.State = ApplicationState.Loading;
        var loading = LoadingScreen.Overlay(showLogo: !SetupFlow.FirstTimeSetupCompleted);
        yield return loading;
        var screen = loading.Value;
        screen.BottomText = "";
        if (loadLocalisations)
            yield return LocalisationManager.EngineLoad();

        LoadingIcon.UseIcon(LoadingIcons.Instance.Dashboard);
        ShowLoadingText(screen);
        yield return ScreenManager.Overlay(new SetupFlow(WrenfoldApp.BuildManifest.Product));

        screen.TopTeacherDashboardText.SetTextAndRelocaliseFont(Strings.LoadingScreen.GettingThingsReady);
        var factory = WrenfoldApp.Product.Factory;
        var flow = factory.CreateEntryFlow();
        screen.BottomText = Strings.LoadingScreen.LoadingCurriculum;
        yield return LoadCurriculum(factory);

        flow.Initialize();
        yield return Branding.Initialise();
        yield return flow.CreateApplicationRuntime();

        WrenfoldApp.State = ApplicationState.Entering;
        LoadingIcon.UseIcon(LoadingIcons.Instance.Game);
        DebugMenuController.Enabled = WrenfoldApp.Platform.AlwaysShowDebugMenu || WrenfoldApp.Configuration.ShowDebugMenu;
        yield return flow.EnterAppSequence();

        StopFollowingLanguage();
        if (flow.Result.HasFlag(EntryFlowResult.Restart))
            new RestartApplication().Perform(flow.Result.HasFlag(EntryFlowResult.Logout));
        else
            WrenfoldApp.State = ApplicationState.Running;
    }

    private static Transient LoadCurriculum(IProductFactory factory)
    {
        factory.CreateCurriculumLoadSettings(out var collections, out var additionalContent);
        CollectionManager.Unload();
        return CollectionManager.Initialize(collections, additionalContent);
    }

    /// <summary>Tells the user that the account is loading, in the language that the user may still change during the setup.</summary>
    private static void ShowLoadingText(LoadingScreen screen)
    {
        StopFollowingLanguage();
        _followLanguage = () => screen.BottomTeacherDashboardText.SetTextAndRelocaliseFont(Strings.LoadingScreen.LoadingUserData);
        _followLanguage();
        LocalisationManager.LanguageChangedAndLoaded += _followLanguage;
    }

    private static void StopFollowingLanguage()
    {
        LocalisationManager.LanguageChangedAndLoaded -= _followLanguage;
        _followLanguage = null;
    }
}
