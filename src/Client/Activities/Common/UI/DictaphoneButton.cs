/*
 * Plays one voice recording from a button that ignores presses until the recording ends. A caller
 * passes a clip key to Initialise and runs LoadVoiceContent to its end; after that, a pointer
 * release or a call to Speak starts the Play coroutine. The button counts as playing while
 * _playback holds that coroutine, whose deletion leads to FinishSpeaking.
 */
using System;
using System.Collections;
using Client.Activities.Storybook;
using Client.Layouts.Activities.Common.UI.DictaphoneButton;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;

namespace Client.Activities.Common.UI;

/// <summary>A button that plays its recording each time it is pressed.</summary>
public sealed class DictaphoneButton : Physical
{
    private DictaphoneButtonLayout _layout = null!;
    private ScriptPart? _scriptPart;
    private object? _audio;
    private AudioClip? _clip;
    /// <summary>
    /// Created from the clip at the first playback and reused by later ones, until Unload deletes
    /// it.
    /// </summary>
    private FMODEvent? _speech;
    private Coroutine? _playback;

    /// <summary>Not used at present.</summary>
    public DictaphoneButton(Scope scope) : base(scope)
    {
    }

    public DictaphoneButton(SceneObject sceneObject, Scope scope, bool preserveSceneObject) : base(sceneObject, scope, preserveSceneObject) =>
        Bind();

    /// <summary>The kinds of speech that the button can hold.</summary>
    public enum Mode
    {
        /// <summary>A part of a storybook's script, which the button cannot play yet.</summary>
        ScriptPart = 0,

        /// <summary>A single recording.</summary>
        Speech = 1,
    }

    public event Action? OnStartSpeaking;

    public event Action? OnEndSpeaking;

    public override object PrefabKey => Assets.Activities.Common.UI.DictaphoneButton;

    public bool IsPlayingSound => _playback != null;

    private Mode CurrentMode => _scriptPart == null ? Mode.Speech : Mode.ScriptPart;

    /// <summary>Gives the button a recording, which <see cref="LoadVoiceContent"/> then loads.</summary>
    /// <param name="audio">The key of an audio clip.</param>
    public void Initialise(object audio)
    {
        Unload();
        _audio = audio;
    }

    /// <summary>Not used at present.</summary>
    public void Initialise(ScriptPart scriptPart)
    {
        Unload();
        _scriptPart = scriptPart;
    }

    public IEnumerator LoadVoiceContent()
    {
        ThrowIfScriptPart();
        var clip = LoadAsync<AudioClip>(_audio!);
        yield return clip;
        _clip = clip.Value;
    }

    public void Speak()
    {
        ThrowIfScriptPart();
        Assert.NotNull(_clip, "You must wait for voice content to load before playing!");
        // Must come before SetEnabled(false), because it enables the button, which would then
        // accept presses during playback.
        StopSpeaking();
        OnStartSpeaking?.Invoke();
        SetEnabled(false);
        _playback = NewCoroutine(Play);
        _playback.Deleted += _ => FinishSpeaking();
    }

    public void StopSpeaking()
    {
        _speech?.StopEvent();
        _playback?.Delete();
        SetEnabled(true);
    }

    /// <summary>
    /// The event trigger calls this directly, so it checks Interactable itself. A press before the
    /// clip has loaded is ignored, whereas Speak would fail its assertion.
    /// </summary>
    public void OnClick()
    {
        if (_layout.Button.Interactable && IsActive && _clip != null)
            Speak();
    }

    /// <summary>The length of the recording in seconds, or 0 until it has loaded.</summary>
    public float GetTotalSpeechTime()
    {
        Assert.True(CurrentMode == Mode.Speech, "You can only call this method when the button is in Speech mode.");
        return _clip?.Length ?? 0;
    }

    /// <summary>
    /// A value set during playback lasts only until playback ends, because FinishSpeaking enables
    /// the button again.
    /// </summary>
    public void SetEnabled(bool enabled) => _layout.Button.Interactable = enabled;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Bind();
    }

    private void Unload()
    {
        Assert.False(IsPlayingSound, "You cannot unload voice content while still playing!");
        // Without this, Play would find the old event and repeat the previous recording instead of
        // loading the new clip.
        _speech?.Delete();
        _speech = null;
        _clip = null;
        _audio = null;
        _scriptPart = null;
    }

    private void ThrowIfScriptPart()
    {
        if (CurrentMode == Mode.ScriptPart)
            throw new NotSupportedException("A dictaphone button can't speak parts of a script.");
    }

    private void Bind()
    {
        _layout = new DictaphoneButtonLayout(SceneObject);
        _layout.EventTrigger.Add(PointerEventKind.Up, _ => OnClick());
    }

    private IEnumerator Play()
    {
        if (_speech == null)
        {
            var loading = FMODEvent.LoadProgrammerSound(Scope, _clip!, null, isOneShot: false);
            yield return loading;
            _speech = loading.Available ? loading.Value : null;
        }

        // If loading failed, a clip of 2.5 seconds still takes 2.5 seconds, in silence, before
        // OnEndSpeaking is raised. The next playback tries to load again.
        _speech?.Play(force: true);
        yield return _clip!.Length;
    }

    /// <summary>
    /// Runs when playback has run out and also when StopSpeaking cuts it short. Once the button
    /// itself is deleted, listeners are not told.
    /// </summary>
    private void FinishSpeaking()
    {
        _playback = null;
        if (IsDeleted)
            return;
        SetEnabled(true);
        OnEndSpeaking?.Invoke();
    }
}
