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
using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.Classroom;

namespace Client.Screens.SetupFlow;

/// <summary>The setup panel that signs the user in, or continues without an account if this build allows it.</summary>
public sealed class AuthPromptPanel : SetupFlowPanel
{
    private const int IndicatorVisibleMs = 5000;
    private const int SimulatedConnectionTestMs = 2000;

    /// <summary>The time after which the user is asked to sign in in the browser. A browser that still knows the user is done before.</summary>
    private const float BrowserHintSeconds = 3;

    private readonly BuildProduct _product;
    private readonly bool _shouldAutoLogin;
    private readonly AuthPromptPanelContent _content;
    private readonly PelloraAuthSequence _sequence = new();
    private readonly PhysicalGeneric _spinner;
    private readonly ConnectionIndicator _indicator;

    private Transient? _browserHint;
    private SignInResult _signInResult;

    /// <summary>The message for the user if the last attempt has failed, otherwise an empty string.</summary>
    private string _signInError = "";

    public AuthPromptPanel(Scope scope, BuildProduct product, SetupFlowSettings settings) : base(scope, settings)
    {
        _product = product;
        _shouldAutoLogin = ShouldAutoLogin();
        _content = new AuthPromptPanelContent(scope);
        _spinner = new PhysicalGeneric(scope, Assets.Screens.LoadingScreen.MiniWorld);
        // The indicator is still visible for a while after the setup has closed.
        _indicator = new ConnectionIndicator(GlobalScope.Instance!);
        Deleted += _ =>
        {
            new Timer(IndicatorVisibleMs).Elapsed += _indicator.Delete;
            // The client lives until the next restart, and would keep the assets of the whole setup in memory.
            Pellora.BaseService?.HttpClient.PromptingChanged -= UpdateBrowserHint;
        };
    }

    /// <summary>The result of an attempt to sign in.</summary>
    private enum SignInResult
    {
        SignedIn,

        /// <summary>The stored sign-in is no longer valid. The user is asked whether to sign in again, without an error message.</summary>
        Expired,

        Failed,
    }

    /// <summary>Whether this build signs in without asking first, as all builds for the platform "Windows" do. It then repeats failed attempts.</summary>
    public static bool AlwaysHidePrompt =>
        WrenfoldApp.Product is ClassroomPCProductConfiguration or ClassroomWebsiteApkProductConfiguration
            or GameWorldPCProductConfiguration or GameWorldWebsiteApkProductConfiguration
        || SetupFlowDebug.ForceHiddenAuthPromptLogin
        || WrenfoldApp.BuildManifest.Platform is BuildPlatform.Windows or BuildPlatform.Windows64;

    /// <summary>Whether the signed-in user's account is already loaded, as after most restarts.</summary>
    internal static bool IsSignedIn => Pellora.Initialized && Pellora.BaseService!.HttpClient is { RequiresAuth: false, HasChangedUser: false };

    /// <summary>Whether this build has a backend. Without one, the panel continues offline without a prompt.</summary>
    internal static bool HasBackend => !string.IsNullOrEmpty(WrenfoldApp.BuildManifest.ServerAddress);

    private static string GeneralSignInError => string.Format(Strings.SetupFlow.Auth.SignInError, WrenfoldApp.BuildManifest.ProductShortName);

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
            yield return InternalNoClicked();
        else if (_shouldAutoLogin)
            yield return Login(breakOnNoRefreshToken: !AlwaysHidePrompt);
    }

    /// <summary>Does nothing, because the prompt has its own buttons.</summary>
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
            DisplayConnecting(shouldModifyScreenVisibility: false);
        else
            ShowPrompt(shouldModifyScreenVisibility: false);
    }

    private static bool ShouldAutoLogin() => AlwaysHidePrompt || !string.IsNullOrEmpty(new EngineClientAuthenticationStore().RefreshToken);

    private static bool UserIsNotAllowedToBeHere() =>
        Pellora.ClassroomService is { Account.FeatureLevel: ClassroomFeatureLevel.WrongAccount };

    private static void SetLoadingScreenText(string text) =>
        ScreenManager.GetScreen<LoadingScreen.LoadingScreen>()?.BottomTeacherDashboardText.SetTextAndRelocaliseFont(text);

    /// <summary>Tells a user who is slow to sign in to do so in the browser, whose window may be hidden behind this one.</summary>
    private void UpdateBrowserHint(bool isUserPrompted)
    {
        _browserHint?.Delete();
        if (isUserPrompted)
            _browserHint = NewScheduleOncef(BrowserHintSeconds, static () => SetLoadingScreenText(Strings.LoadingScreen.SignInInBrowser));
        else
            SetLoadingScreenText(Strings.LoadingScreen.LoadingUserData);
    }

    private string GetHeaderLocalisation()
    {
        var region = UserRegion.RegionSetByUser;
        return Settings.AuthPromptLocalisationMapping?.Find(mapping => mapping.CountryCode == region) is { } mapping
            ? LocalisationManager.GetLocalisation(mapping.LocalisationKey)
            : Strings.SetupFlow.Auth.DefaultHeader;
    }

    private void OnYesClicked() => NewCoroutine(() => Login(breakOnNoRefreshToken: false));

    private void OnNoClicked() => NewCoroutine(InternalNoClicked);

    private void DisplayConnecting(bool shouldModifyScreenVisibility)
    {
        _content.ShowPrompt(false);
        Layout.Header.SceneObject.Active = false;
        _spinner.SetActive(true);
        if (!shouldModifyScreenVisibility)
            return;
        InvokeRequestShowSetupFlowScreen(false);
        // The indicator is not part of this panel, so it would cover the buttons of an earlier one.
        _indicator.Display(ConnectionIndicatorState.Connecting);
    }

    private void ShowPrompt(bool shouldModifyScreenVisibility)
    {
        if (shouldModifyScreenVisibility)
            InvokeRequestShowSetupFlowScreen(true);
        _spinner.SetActive(false);
        Layout.Header.SceneObject.Active = true;
        _content.ShowPrompt(true);
    }

    /// <param name="breakOnNoRefreshToken">
    /// Whether to return to the prompt, without an error, if the stored sign-in has expired and the user does not renew it.
    /// </param>
    private IEnumerator Login(bool breakOnNoRefreshToken)
    {
        DisplayConnecting(shouldModifyScreenVisibility: true);
        SetInteractable(false);
        yield return TryLogin(breakOnNoRefreshToken);
        if (_signInResult == SignInResult.SignedIn)
            InvokeContinueEvent();
        else
            yield return HandleError(_signInError, breakOnNoRefreshToken);
    }

    /// <summary>Returns to the prompt. A build without one shows the error in a popup, and then tries again.</summary>
    private IEnumerator HandleError(string errorMessage, bool breakOnNoRefreshToken)
    {
        if (AlwaysHidePrompt)
        {
            yield return GenericPopup.Show(Strings.Common.Error.Occurred, errorMessage, GenericPopup.PopupDesign.SetupFlow, forceOnTop: true);
            yield return Login(breakOnNoRefreshToken);
            yield break;
        }

        _content.ErrorMessage = errorMessage;
        ShowPrompt(shouldModifyScreenVisibility: true);
        SetInteractable(true);
    }

    /// <summary>Makes one attempt to sign in, and sets <see cref="_signInResult"/>.</summary>
    private IEnumerator TryLogin(bool breakOnNoRefreshToken)
    {
        // This remains the result if a step throws.
        SetFailed(GeneralSignInError);
        yield return _sequence.Initialise(_product);

        var client = Pellora.BaseService!.HttpClient;
        var test = client.TestConnection().AsFuture();
        yield return test;
        var error = test.Value;
        if (WrenfoldApp.Configuration.AllowCheats && SetupFlowDebug.ForceInternetConnectivityFail)
        {
            yield return SimulatedConnectionTestMs;
            error = AuthenticationError.GetInternetError();
        }

        if (error != null)
        {
            _indicator.Display(ConnectionIndicatorState.Failed);
            SetFailed(LocalisationManager.GetLocalisation("Connection/Error/" + error.ErrorCode));
            yield break;
        }

        _indicator.Display(ConnectionIndicatorState.Connected);
        yield return SignIn(client, breakOnNoRefreshToken);
    }

    /// <summary>Signs in with the stored token or in the browser, and then loads and checks the account.</summary>
    private IEnumerator SignIn(SecuredHttpClient client, bool breakOnNoRefreshToken)
    {
        client.PromptingChanged -= UpdateBrowserHint;
        client.PromptingChanged += UpdateBrowserHint;
        var refresh = client.RefreshToken().AsFuture();
        yield return refresh;
        if (breakOnNoRefreshToken && !refresh.Value && client.RequiresAuth)
        {
            SetResult(SignInResult.Expired);
            yield break;
        }

        var isSignedIn = true;
        yield return Pellora.Connect(doRefresh: false, _ => isSignedIn = false);
        if (isSignedIn)
            yield return CheckAccount(Pellora.BaseService!);
    }

    /// <summary>Completes the sign-in if the account has loaded and may use this edition.</summary>
    /// <remarks>
    /// If the account may not use it or was refused, the user is signed out again. If it has only failed to load, the user stays signed in for the next
    /// attempt.
    /// </remarks>
    private IEnumerator CheckAccount(PelloraService service)
    {
        var isWrongAccount = UserIsNotAllowedToBeHere();
        if (!isWrongAccount && service.IsAccountLoaded)
        {
            SetResult(SignInResult.SignedIn);
            yield break;
        }

        service.Close();
        if (!isWrongAccount && !service.IsAccountRefused)
        {
            _indicator.Display(ConnectionIndicatorState.Failed);
            SetFailed(Strings.Connection.Error.AuthDown);
            yield break;
        }

        yield return service.HttpClient.AbandonSession().AsTransient();
        SetFailed(isWrongAccount ? Strings.Restriction.TeacherPlatform.Error.MustBeTeacher : GeneralSignInError);
    }

    private void SetFailed(string error)
    {
        _signInResult = SignInResult.Failed;
        _signInError = error;
    }

    private void SetResult(SignInResult result)
    {
        _signInResult = result;
        _signInError = "";
    }

    private IEnumerator InternalNoClicked()
    {
        SetInteractable(false);
        _content.Interactible = false;
        yield return _sequence.Initialise(_product);
        yield return Pellora.ContinueOffline();
        InvokeContinueEvent();
    }
}
