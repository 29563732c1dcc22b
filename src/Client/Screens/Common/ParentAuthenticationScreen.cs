using System;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Layouts.Screens.ParentDashboard.ParentDashboardBlockeerScreen;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>The parental gate. Before a feature for parents opens, it asks a question that a young child can't answer.</summary>
public sealed class ParentAuthenticationScreen(Scope scope) : Physical(scope)
{
    /// <summary>The tutor's "Go and get a grown-up!".</summary>
    private const string FetchParentsLine = "General_GW_25GF_GAHS";

    private ParentDashboardBlockeerScreenLayout _layout = null!;
    private PlayTimeSettingDisplay _timeSetter = null!;
    private ParentAuthorisationDisplay _parentAuthenticationDisplay = null!;
    private Action<AuthenticationResult>? _answered;
    private Mode _mode;

    /// <summary>The purposes for which parents are asked.</summary>
    public enum Mode
    {
        /// <summary>Extends the play time, and therefore also asks for the minutes. The gate can't be closed without an answer.</summary>
        GamePlayTimer,

        /// <summary>Not used at present.</summary>
        LogOut,

        Dashboard,

        /// <summary>Not used at present.</summary>
        Generic,
    }

    /// <summary>Whether a parent has answered the question and, if the gate asks for the play time, confirmed that too.</summary>
    public enum AuthenticationResult
    {
        Confirmed,
        Denied,
    }

    public override object PrefabKey => Assets.Screens.ParentDashboard.ParentDashboardBlockeerScreen;

    public override bool CanvasObject => true;

    /// <summary>The question and its answer field, or null until the gate is visible.</summary>
    internal ParentAuthorisationDisplay? ParentAuthenticationDisplay => _parentAuthenticationDisplay;

    /// <summary>Opens the gate as soon as it has loaded, unless the current screen closes before that.</summary>
    /// <remarks>After a correct answer the caller must close it, except in the mode <see cref="Mode.GamePlayTimer"/>.</remarks>
    public static GenericScreen<ParentAuthenticationScreen> Overlay(Action<AuthenticationResult>? onAuth, Mode mode = Mode.GamePlayTimer)
    {
        var gate = Create(onAuth, mode);
        gate.Instantiated += () => ScreenManager.Overlay(gate);
        ScreenManager.Current?.SetDependant(gate);
        return gate;
    }

    /// <summary>Asks a parent to extend the play time, and returns the granted minutes, or 0 if none were granted.</summary>
    public static Future<int> AuthenticateAndGetTime()
    {
        var minutes = new Future<int>();
        ScreenManager.Overlay(Create(Answer, Mode.GamePlayTimer));
        return minutes;

        void Answer(AuthenticationResult result) => minutes.SetValue(result == AuthenticationResult.Confirmed ? FreePlaySettings.FreePlayDuration : 0);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ParentDashboardBlockeerScreenLayout(SceneObject);
        _timeSetter = new PlayTimeSettingDisplay(_layout.TimeSetter, Scope);
        _parentAuthenticationDisplay = new ParentAuthorisationDisplay(_layout.ParentAuthorisationDisplay, Scope);
        _parentAuthenticationDisplay.SetCallback(OnAuthorised);
        _layout.CloseButton.Clicked += () => Close(AuthenticationResult.Denied);
    }

    private static GenericScreen<ParentAuthenticationScreen> Create(Action<AuthenticationResult>? answered, Mode mode)
    {
        var gate = new GenericScreen<ParentAuthenticationScreen>(isCommonUIScreen: true, shouldShowLoadingIcon: false, doManagerCheck: false);
        gate.Instantiated += () => gate.Physical.Show(mode, answered);
        return gate;
    }

    private static string DescriptionOf(Mode mode) => mode switch
    {
        Mode.GamePlayTimer => Strings.HomePlay.BlockerScreen.DescriptionTimeSettings,
        Mode.LogOut => Strings.HomePlay.BlockerScreen.DescriptionLogOutSettings,
        Mode.Dashboard => Strings.HomePlay.BlockerScreen.DescriptionDashboardSettings,
        _ => "",
    };

    private void Show(Mode mode, Action<AuthenticationResult>? answered)
    {
        _mode = mode;
        _answered = answered;
        var asksForTime = mode == Mode.GamePlayTimer;
        _layout.TimeSetter.Active = asksForTime;
        _layout.CloseButton.SceneObject.Active = !asksForTime;
        _layout.DescriptionText.Text = DescriptionOf(mode);
        _parentAuthenticationDisplay.SetButtonText(asksForTime ? Strings.Dashboard.Settings.SaveButton : Strings.PasswordRecovery.Submit);
        if (asksForTime)
            TutorVoice.Say(FetchParentsLine, Scope);
        else
            RemoveGapOfTimeSetter();
    }

    /// <summary>Moves the parts above and below the hidden selector of the play time together, and makes the card smaller.</summary>
    private void RemoveGapOfTimeSetter()
    {
        var timeSetter = _layout.TimeSetter.Get<UiRect>()!;
        var gap = timeSetter.SizeDelta.Y;
        var card = SceneObject.Require("Card").Get<UiRect>()!;
        card.SizeDelta -= new Vector2(0, gap);
        foreach (var part in SceneObject.Transform.Children)
        {
            var rect = part.SceneObject.Get<UiRect>()!;
            if (rect == card)
                continue;
            var isAbove = rect.AnchoredPosition.Y > timeSetter.AnchoredPosition.Y;
            rect.AnchoredPosition += new Vector2(0, isAbove ? -gap / 2 : gap / 2);
        }
    }

    private void OnAuthorised()
    {
        SetActive(false);
        if (_mode != Mode.GamePlayTimer)
        {
            _answered?.Invoke(AuthenticationResult.Confirmed);
            return;
        }

        _timeSetter.SaveCurrentSetPlayTime().Arrived += response =>
            Close(response.Value == GenericPopup.ResponseState.Confirmed ? AuthenticationResult.Confirmed : AuthenticationResult.Denied);
    }

    private void Close(AuthenticationResult result)
    {
        Delete();
        _answered?.Invoke(result);
    }
}
