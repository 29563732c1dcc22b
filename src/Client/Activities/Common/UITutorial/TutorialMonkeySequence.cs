using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Screens.Common;
using Tech.Flow;

namespace Client.Activities.Common.UITutorial;

/// <summary>A step in which the tutor speaks in front of an activity.</summary>
public abstract class TutorialMonkeySequence(UITutorialSpots tutorial, ActivityMainLoop activity) : TutorialSequence(tutorial)
{
    private const int OfferLine = 2;
    private const int DeclinedLine = 3;

    /// <summary>The time after which the hand points at the recommended answer. It is short, because a child who can't read has nothing else to do.</summary>
    private const float RecommendationSeconds = 2;

    private CommonUI.DisplayMode _displayMode;
    private MonkeyState _monkeyState;
    private bool _abort;

    public enum MonkeyState
    {
        Uninstantiated,
        Instantiated,
        Enter,
        Idle,
        Speak,
        Exit,
        Exited,
    }

    public MonkeyTutorial MonkeyTutorial { get; } = new(activity);

    protected virtual bool HideCommonUI => true;

    protected ActivityMainLoop MainLoop { get; } = activity;

    /// <summary>The lines that the tutor speaks in this activity; empty until <see cref="LoadScript"/> has run.</summary>
    protected List<MonkeyScriptData> Script { get; private set; } = [];

    /// <summary>Stops the voice and skips the remaining lines.</summary>
    public void AbortMonkeyCurrentSpeech()
    {
        if (MonkeyTutorial.CurrentFMODEvent is { IsDeleted: false } voice)
        {
            voice.StopEvent(fadeOut: false);
            voice.Delete();
        }

        if (_monkeyState is not (MonkeyState.Idle or MonkeyState.Exit or MonkeyState.Exited))
            _abort = true;
    }

    /// <summary>Removes the tutor, also when his step was cut short.</summary>
    public override void Cleanup() => MonkeyTutorial.Delete();

    protected override IEnumerator Await()
    {
        // The activity has usually loaded before its tutorial is created.
        while (MainLoop.IsLoading)
            yield return null;
        if (!MonkeyTutorial.IsLoaded)
            yield return MonkeyTutorial.Load();
    }

    protected override IEnumerator Begin()
    {
        _displayMode = CommonUI.CurrentDisplayMode;
        if (HideCommonUI)
            CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        InstantiateMonkeyTutorial();
        yield break;
    }

    protected override IEnumerator End()
    {
        if (HideCommonUI)
            CommonUI.SetVisible(_displayMode);
        MonkeyTutorial.Delete();
        yield break;
    }

    /// <summary>Loads the lines of <see cref="Script"/>.</summary>
    protected IEnumerator LoadScript(object assetKey)
    {
        var script = MonkeyScriptData.LoadJSON(assetKey);
        yield return script.A;
        Script = script.B;
    }

    protected void InstantiateMonkeyTutorial()
    {
        if (MonkeyTutorial.IsInstatiated)
            return;
        MonkeyTutorial.Instantiate();
        // The hand must stay in front of the tutor. If it does not exist yet, it will be in front of him anyway.
        if (Tutorial.IsInstatiated)
            Tutorial.MakeMeOnTopOfEverything();
        _monkeyState = MonkeyState.Instantiated;
    }

    /// <summary>Suspends the activity, but not the tutorial and its tutor.</summary>
    protected void SuspendActivity()
    {
        if (MainLoop.ActivitySequence.IsSuspended)
            return;

        var tutorServices = MonkeyTutorial.GetDependantsRecursive().OfType<Service>();
        MainLoop.ActivitySequence.Suspend([.. Tutorial.GetAllDependantsToOmitFromSuspension(), MonkeyTutorial, .. tutorServices]);
    }

    protected void ResumeActivity()
    {
        if (MainLoop.ActivitySequence.IsSuspended)
            MainLoop.ActivitySequence.Resume();
    }

    protected IEnumerator PlayMonkeyTutorials(List<MonkeyScriptData> scriptData, int[] ids, bool fadeBackground = true, bool monkeyExits = true)
    {
        MonkeyTutorial.SetMonkeyPos(new Animation(scriptData.Line(ids[0]).Animation));
        yield return MonkeyEnters(fadeBackground);
        yield return MonkeySpeaks(scriptData, ids);
        if (monkeyExits)
            yield return MonkeyExits(fadeBackground);
    }

    protected IEnumerator MonkeyEnters(bool fadeBackground)
    {
        _monkeyState = MonkeyState.Enter;
        yield return MonkeyTutorial.Enter();
        if (fadeBackground)
            Tutorial.EnableOverlay();
        _monkeyState = MonkeyState.Idle;
    }

    protected IEnumerator MonkeySpeaks(List<MonkeyScriptData> scriptData, params int[] ids)
    {
        if (_monkeyState != MonkeyState.Idle)
            throw new InvalidOperationException("MonkeySpeaks() should only be called while MonkeyState is Idle.");
        _monkeyState = MonkeyState.Speak;
        for (var i = 0; i < ids.Length && !_abort; i++)
        {
            yield return MonkeyTutorial.Play(scriptData.Line(ids[i]));
            if (i < ids.Length - 1)
                yield return TutorVoice.PauseMilliseconds;
        }

        _abort = false;
        _monkeyState = MonkeyState.Idle;
    }

    protected IEnumerator MonkeyExits(bool fadeBackground)
    {
        _monkeyState = MonkeyState.Exit;
        if (fadeBackground)
            Tutorial.DisableOverlay();
        yield return MonkeyTutorial.Exit();
        _monkeyState = MonkeyState.Exited;
    }

    /// <summary>Asks whether the child wants to be shown how to play. If the question disappears without an answer, that counts as yes.</summary>
    /// <param name="recommends">
    /// Whether the question shows a picture of help, and the hand points a hesitating child to yes. Otherwise there is no picture to tempt her, and the hand
    /// points to no at once, because a child who knows the game should rather play.
    /// </param>
    /// <param name="repeats">
    /// Whether the child has just heard the explanation, so that the answers are the signs for going on and for hearing it again. Only used if
    /// <paramref name="recommends"/> is false.
    /// </param>
    protected IEnumerator MonkeyOffersTutorial(Action onAccept, Action? onReject = null, bool recommends = true, bool repeats = false)
    {
        var script = MonkeyScriptData.LoadJSON(Assets.Common.Data.GeneralGWMonkeyScript);
        yield return script.A;
        MonkeyTutorial.SetMonkeyPos(MonkeyTutorial.MonkeyPos.Bottom);
        yield return MonkeyEnters(fadeBackground: false);
        yield return MonkeySpeaks(script.B, OfferLine);

        var accepted = true;
        var prompt = MonkeyTutorial.SetDependant(YesNoPrompt.Create());
        if (recommends)
            prompt.ShowHelpingHand();
        else if (repeats)
            prompt.ShowGoOnAndRepeat();
        prompt.Cancelled += () => accepted = false;
        prompt.NewScheduleOncef(GlobalActivitySettings.HesitationSeconds, AskAgain);
        prompt.SetDependant(new HesitationHand(MonkeyTutorial.Scope, isWaitingForChild: () => true, PointAtAnswer)
        {
            IgnoresTaps = true,
            Delay = () => recommends ? RecommendationSeconds : 0,
        });
        yield return prompt;
        if (accepted)
        {
            onAccept();
        }
        else
        {
            onReject?.Invoke();
            yield return MonkeySpeaks(script.B, DeclinedLine);
        }

        yield return MonkeyExits(fadeBackground: false);

        void AskAgain()
        {
            var question = TutorVoice.Say(script.B.Line(OfferLine), MonkeyTutorial.Scope);
            prompt.Deleted += _ => question?.StopEvent();
        }

        Transient PointAtAnswer(TutorialHand hand)
        {
            var answer = recommends ? prompt.Layout.TickButton : prompt.Layout.CrossButton;
            return hand.Gesture2D(TutorialHand.GestureType.Tapping, answer.SceneObject, follow: true);
        }
    }
}
