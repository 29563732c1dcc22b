using System;
using System.Collections.Generic;
using Client.Layouts.Activities.Common.UI.RecordButton;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Tech.Speech;

namespace Client.Activities.Common.UI;

/// <summary>A button that records speech while it is held, and recognises it when it is released.</summary>
public sealed class RecordButton(Scope scope) : Physical(scope)
{
    private const int LongestRecordingSeconds = 3;

    private RecordButtonLayout _layout = null!;
    private List<RecognitionResult> _lastResult = [];
    private List<string> _wordsToListenFor = [];
    private bool _isListening;
    private bool _hasMicrophone = true;

    /// <summary>Not used at present.</summary>
    public event Action? StartedListening;

    public event Action<List<RecognitionResult>>? FinishedListening;

    public UiButton Button => _layout.Button;

    public string? TargetSpeech { get; private set; }

    /// <summary>Not used at present.</summary>
    public AudioClip? LastAudioClip { get; private set; }

    public override object PrefabKey => Assets.Activities.Common.UI.RecordButton;

    public override bool CanvasObject => true;

    /// <summary>Prepares the next recording. It must be called before each one.</summary>
    public void Initialize(string targetSpeech, List<string> wordsToListenFor)
    {
        TargetSpeech = targetSpeech;
        _wordsToListenFor = wordsToListenFor;
    }

    public bool DidYouSay(string text) => Recognition.DidSay(text, _lastResult);

    /// <summary>Not used at present.</summary>
    public void SetEnabled(bool enabled) => Button.Interactable = enabled;

    public void ClearSubscription()
    {
        StartedListening = null;
        FinishedListening = null;
    }

    public void StartListening()
    {
        if (!Button.Interactable || !IsActive)
            return;
        // The release of this button also ends a recording that is running already.
        _isListening = Recognition.Listening;
        if (_isListening)
            return;

        Assert.NotNull(TargetSpeech, "You must specify what speech is expected from the record button");
        var state = Recognition.StartListening(LongestRecordingSeconds);
        _hasMicrophone = state != Recognition.RecordState.NoMicrophone;
        _isListening = state != Recognition.RecordState.Failed;
        if (_isListening)
            StartedListening?.Invoke();
    }

    public void StopListening()
    {
        if (!_isListening)
            return;
        _isListening = false;
        // Another class has ended the recording already, and has its result.
        if (!Recognition.Listening && _hasMicrophone)
            return;
        var clip = Recognition.StopListening();
        if (DebugSpeech.IsInUse)
        {
            _lastResult = DebugSpeech.Results();
        }
        else
        {
            LastAudioClip = clip;
            _lastResult = clip == null ? [] : Recognition.Process(clip, _wordsToListenFor) ?? [];
        }

        TargetSpeech = null;
        _wordsToListenFor = [];
        FinishedListening?.Invoke(_lastResult);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RecordButtonLayout(SceneObject);
        _layout.EventTrigger.Add(PointerEventKind.Down, _ => StartListening());
        _layout.EventTrigger.Add(PointerEventKind.Up, _ => StopListening());
        Deleted += _ => StopListening();
    }
}
