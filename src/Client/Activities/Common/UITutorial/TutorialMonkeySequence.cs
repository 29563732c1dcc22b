using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Screens.Common;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Activities.Common.UITutorial;

/// <summary>A step in which the tutor speaks in front of an activity.</summary>
public abstract class TutorialMonkeySequence(UITutorialSpots tutorial, ActivityMainLoop activity) : TutorialSequence(tutorial)
{
    private const int OfferLine = 2;
    private const int DeclinedLine = 3;

    private CommonUI.DisplayMode _displayMode;
    private MonkeyState _monkeyState;
    private bool _abort;

    /// <summary>The recorded words that others were saying when the activity was suspended.</summary>
    private List<FMODEvent> _lastWords = [];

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

    private bool AreOthersSpeaking => _lastWords.Exists(static word => word.IsPlaying);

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
        // The dark overlay was created after the hand, and would cover it.
        if (Tutorial.IsInstatiated)
            Tutorial.MakeMeOnTopOfEverything();
        _monkeyState = MonkeyState.Instantiated;
    }

    /// <summary>Suspends the activity, but not the tutorial and its tutor. Recorded words are not cut in two: they end before he speaks.</summary>
    protected void SuspendActivity()
    {
        var sequence = MainLoop.ActivitySequence;
        if (sequence.IsSuspended)
            return;

        var tutorServices = MonkeyTutorial.GetDependantsRecursive().OfType<Service>();
        _lastWords = [.. sequence.GetDependantsRecursive().OfType<FMODEvent>().Where(static sound => sound is { HasProgrammerSounds: true, IsPlaying: true })];
        sequence.Suspend([.. Tutorial.GetAllDependantsToOmitFromSuspension(), MonkeyTutorial, .. tutorServices, .. _lastWords]);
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
        yield return LetOthersFinish();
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
    protected IEnumerator MonkeyOffersTutorial(Action onAccept, Action? onReject = null)
    {
        var script = MonkeyScriptData.LoadJSON(Assets.Common.Data.GeneralGWMonkeyScript);
        yield return script.A;
        MonkeyTutorial.SetMonkeyPos(MonkeyTutorial.MonkeyPos.Bottom);
        yield return MonkeyEnters(fadeBackground: false);
        yield return MonkeySpeaks(script.B, OfferLine);

        var accepted = true;
        var prompt = MonkeyTutorial.SetDependant(YesNoPrompt.Create());
        prompt.Cancelled += () => accepted = false;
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
    }

    private IEnumerator LetOthersFinish()
    {
        if (!AreOthersSpeaking)
            yield break;
        while (AreOthersSpeaking)
            yield return null;
        yield return TutorVoice.PauseMilliseconds;
    }
}
