using System.Collections;
using System.Numerics;
using Assets.Code.Client.Authentication;
using Client.Account;
using Client.EntrySequence.Product.Configuration;
using Client.Localisation;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Pellora;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.Classroom;
using Timer = Tech.Flow.Timer;

namespace Client.Screens.SetupFlow;

/// <summary>Signs in, or goes on without an account. Where there is no choice, it tries until a sign-in succeeds.</summary>
public sealed class AuthPromptPanel : SetupFlowPanel
{
    private const int OutcomeTimeMs = 5000;

    private readonly BuildProduct _product;
    private readonly bool _shouldAutoLogin;
    private readonly AuthPromptPanelContent _content;
    private readonly PelloraAuthSequence _sequence = new();
    private readonly PhysicalGeneric _spinner;
    private readonly ConnectionIndicator _indicator;

    private string? _signInError;

    public AuthPromptPanel(Scope scope, BuildProduct product, SetupFlowSettings settings) : base(scope, settings)
    {
        _product = product;
        _shouldAutoLogin = ShouldAutoLogin();
        _content = new AuthPromptPanelContent(scope);
        _spinner = new PhysicalGeneric(scope, Assets.Screens.LoadingScreen.MiniWorld);
        // It shows the outcome while the setup is already gone.
        _indicator = new ConnectionIndicator(GlobalScope.Instance!);
        Deleted += _ => new Timer(OutcomeTimeMs).Elapsed += _indicator.Delete;
    }

    /// <summary>Whether this build signs in without asking first, as builds for the desktop do.</summary>
    public static bool AlwaysHidePrompt =>
        WrenfoldApp.Product is ClassroomPCProductConfiguration or ClassroomWebsiteApkProductConfiguration
            or GameWorldPCProductConfiguration or GameWorldWebsiteApkProductConfiguration
        || SetupFlowDebug.ForceHiddenAuthPromptLogin
        || WrenfoldApp.BuildManifest.Platform is BuildPlatform.Windows or BuildPlatform.Windows64;

    /// <summary>Whether somebody is signed in already, as after most restarts.</summary>
    internal static bool IsSignedIn => Pellora.Initialized && Pellora.BaseService is { HttpClient.RequiresAuth: false };

    public override bool ShouldInstantiate() => !IsSignedIn;

    public override IEnumerator Prepare()
    {
        yield return base.Prepare();
        Layout.Header.SetTextAndRelocaliseFont(GetHeaderLocalisation());
        if (_shouldAutoLogin || !HasBackend)
            InvokeRequestShowSetupFlowScreen(false);
    }

    public override IEnumerator Shown()
    {
        yield return base.Shown();
        if (!HasBackend)
            yield return ContinueOffline();
        else if (_shouldAutoLogin)
            yield return Login(breakOnNoRefreshToken: !AlwaysHidePrompt);
    }

    /// <summary>The prompt has buttons of its own.</summary>
    public override void SetContinueActive(bool active)
    {
    }

    /// <inheritdoc cref="SetContinueActive"/>
    public override void SetBackActive(bool active)
    {
    }

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();
        yield return _indicator.Load();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        MaskEnabled = false;
        _content.Instantiate();
        _content.SetParentAndReset(Layout.Content.Transform);
        _content.YesClicked += OnYesClicked;
        _content.NoClicked += OnNoClicked;
        Layout.Header.SetTextAndRelocaliseFont(GetHeaderLocalisation());
        base.SetContinueActive(false);
        base.SetBackActive(false);

        _spinner.Instantiate();
        _spinner.SetParentAndReset(_content.SceneObject);
        _spinner.SetActive(false);
        _spinner.SceneObject.Get<UiRect>()!.AnchoredPosition = Vector2.Zero;

        _indicator.Instantiate();
        _indicator.SetCanvasAsParent();
        _indicator.SceneObject.Get<UiRect>()!.FillToParent();
        if (_shouldAutoLogin || !HasBackend)
            HidePrompt();
        else
            ShowPrompt();
    }

    /// <summary>Without a backend there is nothing to sign in to, and so nothing to ask.</summary>
    private static bool HasBackend => !string.IsNullOrEmpty(WrenfoldApp.BuildManifest.ServerAddress);

    private static string SignInError => string.Format(Strings.SetupFlow.Auth.SignInError, WrenfoldApp.BuildManifest.ProductShortName);

    private static bool ShouldAutoLogin() => AlwaysHidePrompt || !string.IsNullOrEmpty(new EngineClientAuthenticationStore().RefreshToken);

    private static bool UserIsNotAllowedToBeHere() =>
        Pellora.ClassroomService is { Account.FeatureLevel: ClassroomFeatureLevel.WrongAccount };

    /// <summary>The sign-in page may lie behind this window, so the loading screen mentions it.</summary>
    private static void ShowWhatIsAwaited(bool isUserPrompted)
    {
        var text = isUserPrompted ? Strings.LoadingScreen.SignInInBrowser : Strings.LoadingScreen.LoadingUserData;
        ScreenManager.GetScreen<LoadingScreen.LoadingScreen>()?.BottomTeacherDashboardText.SetTextAndRelocaliseFont(text);
    }

    private string GetHeaderLocalisation()
    {
        var region = UserRegion.RegionSetByUser;
        return Settings.AuthPromptLocalisationMapping?.Find(mapping => mapping.CountryCode == region) is { } mapping
            ? LocalisationManager.GetLocalisation(mapping.LocalisationKey)
            : Strings.SetupFlow.Auth.DefaultHeader;
    }

    private void OnYesClicked() => NewCoroutine(() => Login(breakOnNoRefreshToken: false));

    private void OnNoClicked() => NewCoroutine(ContinueOffline);

    private void HidePrompt()
    {
        _content.ShowPrompt(false);
        Layout.Header.SceneObject.Active = false;
        _spinner.SetActive(true);
    }

    private void ShowPrompt()
    {
        _spinner.SetActive(false);
        Layout.Header.SceneObject.Active = true;
        _content.ShowPrompt(true);
    }

    /// <param name="breakOnNoRefreshToken">Whether a stored sign-in that no longer holds leads back to the prompt, not to the browser.</param>
    private IEnumerator Login(bool breakOnNoRefreshToken)
    {
        SetInteractable(false);
        while (true)
        {
            InvokeRequestShowSetupFlowScreen(false);
            HidePrompt();
            yield return TryLogin(breakOnNoRefreshToken);
            if (_signInError == null)
            {
                InvokeContinueEvent();
                yield break;
            }

            if (!AlwaysHidePrompt)
                break;
            yield return GenericPopup.Show(Strings.Common.Error.Occurred, _signInError, GenericPopup.PopupDesign.SetupFlow, forceOnTop: true);
        }

        _content.ErrorMessage = _signInError;
        InvokeRequestShowSetupFlowScreen(true);
        ShowPrompt();
        SetInteractable(true);
    }

    /// <summary>One attempt. It leaves in <see cref="_signInError"/> what to tell the user, or null if all went well.</summary>
    private IEnumerator TryLogin(bool breakOnNoRefreshToken)
    {
        // Also what the user reads if a step throws.
        _signInError = SignInError;
        _indicator.Display(ConnectionIndicatorState.Connecting);
        yield return _sequence.Initialise(_product);

        var client = Pellora.BaseService!.HttpClient;
        var test = client.TestConnection().AsFuture();
        yield return test;
        var error = test.Value;
        if (WrenfoldApp.Configuration.AllowCheats && SetupFlowDebug.ForceInternetConnectivityFail)
        {
            yield return 2000;
            error = AuthenticationError.GetInternetError();
        }

        if (error != null)
        {
            _indicator.Display(ConnectionIndicatorState.Failed);
            _signInError = LocalisationManager.GetLocalisation("Connection/Error/" + error.ErrorCode);
            yield break;
        }

        _indicator.Display(ConnectionIndicatorState.Connected);
        client.PromptingChanged -= ShowWhatIsAwaited;
        client.PromptingChanged += ShowWhatIsAwaited;
        var refresh = client.RefreshToken().AsFuture();
        yield return refresh;
        if (breakOnNoRefreshToken && !refresh.Value)
        {
            _signInError = "";
            yield break;
        }

        var isSignedIn = true;
        yield return Pellora.Connect(doRefresh: false, _ => isSignedIn = false);
        if (isSignedIn)
            yield return CheckAccount(Pellora.BaseService);
    }

    /// <summary>Lets in only an account that has loaded and is meant for this edition.</summary>
    private IEnumerator CheckAccount(PelloraService service)
    {
        var isNoTeacher = UserIsNotAllowedToBeHere();
        if (!isNoTeacher && service.IsAccountLoaded)
        {
            _signInError = null;
            yield break;
        }

        service.Close();
        if (!isNoTeacher && !service.IsAccountRefused)
        {
            _indicator.Display(ConnectionIndicatorState.Failed);
            _signInError = Strings.Connection.Error.AuthDown;
            yield break;
        }

        yield return service.HttpClient.AbandonSession().AsTransient();
        _signInError = isNoTeacher ? Strings.Restriction.TeacherPlatform.Error.MustBeTeacher : SignInError;
    }

    private IEnumerator ContinueOffline()
    {
        SetInteractable(false);
        _content.Interactible = false;
        yield return _sequence.Initialise(_product);
        yield return Pellora.ContinueOffline();
        InvokeContinueEvent();
    }
}
