using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common.UITutorial;
using Client.Layouts.Screens.ParentDashboard.ParentDashboardBlockeerScreen;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Screens.Common;

/// <summary>The parental gate. Before a feature for parents opens, it asks a question that a young child can't answer.</summary>
public sealed class ParentAuthenticationScreen(Scope scope) : Physical(scope)
{
    /// <summary>The tutor's "Go and get Mummy or Daddy!".</summary>
    private const string FetchParentsLine = "General_GW_25GF_GAHS";

    /// <summary>The number of times that the tutor repeats his call by himself.</summary>
    private const int RepeatedCalls = 4;

    private const float SecondsBetweenCalls = 8;

    /// <summary>The time after the last key or arrow before the tutor calls again.</summary>
    private const float AnsweringSeconds = 15;

    // The moving picture of a child who fetches her mother. The distances and the height of a step are in units of the canvas.
    private const float RunSeconds = 1;
    private const float MeetingSeconds = 0.5f;
    private const float ReturnSeconds = 1.4f;
    private const float RestSeconds = 1.2f;
    private const float RunDistance = 210;
    private const float ReturnDistance = -184;
    private const float StepHeight = 12;
    private const int StepCount = 4;

    private ParentDashboardBlockeerScreenLayout _layout = null!;
    private PlayTimeSettingDisplay _timeSetter = null!;
    private ParentAuthorisationDisplay _parentAuthenticationDisplay = null!;
    private Action<AuthenticationResult>? _answered;
    private Mode _mode;
    private FMODEvent? _voice;
    private Transient? _nextCall;

    /// <summary>The purposes for which parents are asked.</summary>
    public enum Mode
    {
        /// <summary>Extends the play time, and therefore also asks for the minutes. The gate can't be closed without an answer.</summary>
        GamePlayTimer,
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
        _parentAuthenticationDisplay.Layout.AnswerInputField.Changed += _ => PostponeNextCall();
        foreach (var arrow in _layout.TimeSetter.GetBelow<UiButton>())
            arrow.SceneObject.Add<EngineComponentListener>().PointerDown += _ => OnArrowPressed();
        _layout.CloseButton.Clicked += () => Close(AuthenticationResult.Denied);
        _parentAuthenticationDisplay.ConfirmedWithoutAnswer += CallForParents;
        // Receives the presses on everything that is no control.
        SceneObject.Add<EngineComponentListener>().PointerDown += _ =>
        {
            _parentAuthenticationDisplay.Focus();
            CallForParents();
        };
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

    private static Vector3 PositionInWalk(float share, float distance)
    {
        var height = MathF.Abs(MathF.Sin(share * StepCount * MathF.PI)) * StepHeight;
        return new Vector3(share * distance, height, 0);
    }

    /// <summary>Shows how a child runs to her parents and leads her mother to the locked computer, because a child who can't read has to do the same.</summary>
    private IEnumerator ShowChildFetchingMother()
    {
        var child = SceneObject.Require("Child");
        var mother = _layout.SettingsImage.Require("Mother");
        var both = SceneObject.Require("ChildWithMother");
        var computer = SceneObject.Require("Stage/Computer");
        var childStart = child.Transform.LocalPosition;
        var bothStart = both.Transform.LocalPosition;
        while (true)
        {
            yield return Walk(child, childStart, RunDistance, RunSeconds);
            ShowTogether(true);
            Flourish.Bounce(both);
            yield return MeetingSeconds;
            yield return Walk(both, bothStart, ReturnDistance, ReturnSeconds);
            ShowUnlocked(true);
            yield return RestSeconds;
            ShowUnlocked(false);
            ShowTogether(false);
            Flourish.Arrive(child);
        }

        void ShowTogether(bool areTogether)
        {
            child.Transform.LocalPosition = childStart;
            both.Transform.LocalPosition = bothStart;
            child.Active = !areTogether;
            mother.Active = !areTogether;
            both.Active = areTogether;
        }

        void ShowUnlocked(bool isUnlocked)
        {
            computer.Require("Locked").Active = !isUnlocked;
            computer.Require("Unlocked").Active = isUnlocked;
        }
    }

    private Transient Walk(SceneObject figure, Vector3 start, float distance, float seconds) =>
        AnimateFor(seconds, share => figure.Transform.LocalPosition = start + PositionInWalk(share, distance));

    /// <summary>Draws attention to the picture of the parents. If only they can let the child go on, the tutor also asks for them.</summary>
    private void CallForParents() => CallForParents(RepeatedCalls);

    /// <param name="repetitions">The number of times that the tutor asks again.</param>
    private void CallForParents(int repetitions)
    {
        Flourish.Bounce(_layout.SettingsImage);
        if (_mode != Mode.GamePlayTimer)
            return;
        if (IsNullOrDeleted(_voice))
            _voice = TutorVoice.Say(FetchParentsLine, Scope);
        _nextCall?.Delete();
        _nextCall = repetitions > 0 ? NewScheduleOncef(SecondsBetweenCalls, () => CallForParents(repetitions - 1)) : null;
    }

    /// <summary>Gives whoever begins to answer some time. That is usually a parent, but a child may also play with the arrows.</summary>
    private void PostponeNextCall()
    {
        if (_mode != Mode.GamePlayTimer)
            return;
        _nextCall?.Delete();
        _nextCall = NewScheduleOncef(AnsweringSeconds, CallForParents);
    }

    private void OnArrowPressed()
    {
        PostponeNextCall();
        // The answer field gets the focus back in the same frame, so that its panel does not sink while an arrow is held down.
        _parentAuthenticationDisplay.Focus();
    }

    private void Show(Mode mode, Action<AuthenticationResult>? answered)
    {
        _mode = mode;
        _answered = answered;
        var asksForTime = mode == Mode.GamePlayTimer;
        _layout.TimeSetter.Active = asksForTime;
        _layout.CloseButton.SceneObject.Active = !asksForTime;
        _layout.DescriptionText.Text = DescriptionOf(mode);
        _parentAuthenticationDisplay.SetButtonText(asksForTime ? Strings.Dashboard.Settings.SaveButton : Strings.PasswordRecovery.Submit);
        _parentAuthenticationDisplay.Focus();
        if (asksForTime)
        {
            NewCoroutine(ShowChildFetchingMother);
            CallForParents();
        }
        else
        {
            RemoveGapOfTimeSetter();
            ShowParentsAlone();
        }
    }

    /// <summary>Removes the child from the picture, because she can simply close the gate.</summary>
    private void ShowParentsAlone()
    {
        SceneObject.Require("Child").Active = false;
        SceneObject.Require("Stage/Computer").Active = false;
        var parents = _layout.SettingsImage.Get<UiRect>()!;
        parents.AnchoredPosition = parents.AnchoredPosition with { X = 0 };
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
        _nextCall?.Delete();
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
