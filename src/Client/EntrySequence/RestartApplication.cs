using System.Collections;
using System.Linq;
using Client.Account;
using Client.Activities;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Areas.Tutorials;
using Client.Localisation;
using Client.Screens;
using Client.Screens.LoadingScreen;
using Client.TeacherPlatform.Sections.PlayLessons;
using EngineClient;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;

namespace Client.EntrySequence;

/// <summary>Tears down the running edition, keeping only process-wide services, and enters it again.</summary>
/// <remarks>
/// Only one restart runs at a time. Requests made during the teardown join it, including any request to log out. A later
/// request starts a new restart, which first cancels the entry in progress.
/// </remarks>
public sealed class RestartApplication
{
    private static Coroutine? _running;
    private static bool _isClearing;
    private static bool _logout;

    private Coroutine? _restartCoroutine;

    /// <returns>A transient that ends when the edition is running again, or when a later restart replaces this one.</returns>
    public Transient Perform(bool logout)
    {
        Assert.True(Transient.IsNullOrDeleted(_restartCoroutine), "Tried restarting the app twice");
        if (_isClearing)
        {
            _logout |= logout;
            return _running!;
        }

        // An entry that is still waiting would otherwise resume in the middle of the new one.
        (_running ?? BaseGame.Instance?.Setup)?.Delete();
        _isClearing = true;
        _logout = logout;
        // The restart has no owner, because its caller is about to be deleted.
        var restart = new Coroutine(RestartOrFail);
        _restartCoroutine = restart;
        _running = restart;
        restart.Deleted += _ =>
        {
            _restartCoroutine = null;
            if (_running == restart)
                Reset();
        };
        return restart;
    }

    private static void Reset()
    {
        _running = null;
        _isClearing = false;
        _logout = false;
    }

    private static IEnumerator RestartOrFail()
    {
        // A nested routine, because an error in it must not prevent the check.
        yield return RestartInternal();
        BaseGame.FailUnlessRunning();
    }

    private static IEnumerator RestartInternal()
    {
        Pellora.BaseService?.SaveOpenWork();
        WrenfoldApp.State = ApplicationState.Loading;
        GameManager.Reset();
        var loading = LoadingScreen.Overlay(showLogo: false);
        yield return loading;
        var screen = loading.Value;
        yield return LocalisationManager.EngineLoad();

        screen.TopTeacherDashboardText.SetTextAndRelocaliseFont(Strings.LoadingScreen.Restarting);
        screen.BottomText = "";
        ScreenManager.BringToFront(screen);
        yield return EndActivity();

        var transition = IsSigningOut() ? TransitionHelper.CreateTransition(GlobalScope.Instance!, TransitionType.Fade) : null;
        yield return transition?.Start();
        AreaManager.Instance?.Current?.Hide();
        DeleteScopes(screen);
        if (ScreenManager.GetScreenImplementing(typeof(IApplicationRuntime)) is IApplicationRuntime runtime)
            yield return runtime.Destroy(_logout);

        ScreenManager.RemoveAll(screen);
        // Signing out can take seconds, during which the screen must say what happens.
        transition?.Finish(back: false);
        if (IsSigningOut())
            yield return SignOut(screen);

        _isClearing = false;
        yield return new EnterApplicationSequence().Perform(loadLocalisations: false);
    }

    private static IEnumerator EndActivity()
    {
        PlayLessonsSection.ActivityPlayerInstance?.Delete();
        ActivityManager.Instance?.Current?.Quit();
        while (GameManager.PlayerIsInActivity())
            yield return null;
    }

    private static IEnumerator SignOut(LoadingScreen screen)
    {
        screen.TopText = Strings.LoadingScreen.LoggingOut;
        yield return Pellora.BaseService!.SignOut();
        MonkeyInstructions.Reset();
        // The loading screen stays during the next sign-in.
        screen.TopTeacherDashboardText.SetTextAndRelocaliseFont(Strings.LoadingScreen.GettingThingsReady);
    }

    private static bool IsSigningOut() => _logout && Pellora.Initialized && !Pellora.BaseService!.IsOffline;

    /// <summary>Deletes all scopes of the edition, and keeps the loading screen.</summary>
    private static void DeleteScopes(LoadingScreen loadingScreen)
    {
        // Deleting a screen's physical pops every screen above it, so the loading screen must be below them.
        ScreenManager.SendToBack(loadingScreen);
        foreach (var scope in Scope.LivingScopes.ToArray())
        {
            if (scope is not (GlobalScope or FMODIndependentScope or LoadingScreen))
                scope.Delete();
        }

        ScreenManager.BringToFront(loadingScreen);
    }
}
