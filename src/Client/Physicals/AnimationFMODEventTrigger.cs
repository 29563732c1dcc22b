using System.Collections.Generic;
using Client.Animations;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Physicals;

/// <summary>Plays the sounds of a model's animation events.</summary>
public sealed class AnimationFMODEventTrigger : AnimationEventRecognizer
{
    private readonly Dictionary<string, Dictionary<string, FMODEventDict.Data>> _fmodEventDict;

    /// <summary>The routines that end a sound with its clip, by the key of the sound.</summary>
    private readonly Dictionary<string, Coroutine> _clipWatchers = [];

    private string? _fmodEventDidPlayKey;

    /// <summary>The sounds are muted for as long as this lasts.</summary>
    private Transient? _mute;

    public AnimationFMODEventTrigger(Scope scope, SceneObject model, FMODEventDict table) : base(scope, model)
    {
        _fmodEventDict = table.Make();
        Listen(_fmodEventDict, TriggerFMODEvent);
    }

    /// <summary>The sounds created so far, by clip and event. A sound is reused until it is deleted, for example at the end of its clip.</summary>
    public Dictionary<string, FMODEvent> FMODEvents { get; } = [];

    public bool IsPlaying
    {
        get
        {
            foreach (var sound in FMODEvents.Values)
            {
                if (sound.IsPlaying)
                    return true;
            }

            return false;
        }
    }

    /// <summary>Deletes all sounds. Call it when the model is deleted, because they belong to its scope, which may live much longer.</summary>
    public void DeleteSounds()
    {
        StopWatchingClips();
        foreach (var sound in FMODEvents.Values)
            sound.Delete();
        FMODEvents.Clear();
    }

    /// <summary>Starts no sounds while a transient lasts, for code that plays others instead.</summary>
    public void MuteWhile(Transient transient) => _mute = transient;

    public void TriggerFMODEvent(string eventName)
    {
        if (_mute is { IsDeleted: false })
            return;
        if (FindRow(_fmodEventDict, eventName, _fmodEventDidPlayKey, static row => row.OneOff) is not var (_, key, row))
            return;
        _fmodEventDidPlayKey = key;
        if (!FMODEvents.TryGetValue(key, out var sound) || sound.IsDeleted)
            Create(key, row);
        // A sound that is still loading plays by itself when it has loaded.
        else if (sound.IsLoaded)
            Replay(key, sound, row);
    }

    protected override void OnActiveChanged(bool active)
    {
        if (active)
            return;
        foreach (var sound in FMODEvents.Values)
        {
            if (sound.IsPlaying)
                sound.StopEvent();
            // It would play as soon as it has loaded.
            else if (!sound.IsLoaded)
                sound.Delete();
        }

        StopWatchingClips();
    }

    private void Create(string key, FMODEventDict.Data row)
    {
        if (row.FMODEventKey == null)
            return;
        var sound = new FMODEvent(
            row.FMODEventKey, Scope, playOnLoad: true, fadeOutOnStop: true, transform: Model.Transform,
            setParamFunc: AnimationFMODEventParameterSetter.CreateSetParameterFunc(row.Parameters));
        FMODEvents[key] = sound;
        sound.OnFinishedLoad += () => MoveMouth(sound);
        if (row.StopEventAfterAnimation)
            StopAfterAnimation(key, sound);
    }

    private void Replay(string key, FMODEvent sound, FMODEventDict.Data row)
    {
        AnimationFMODEventParameterSetter.SetParameter(sound, row.Parameters);
        sound.Play(force: true);
        MoveMouth(sound);
        // Hiding the model deleted the watcher of the clip, but only stopped the sound.
        if (row.StopEventAfterAnimation && Transient.IsNullOrDeleted(_clipWatchers.GetValueOrDefault(key)))
            StopAfterAnimation(key, sound);
    }

    private void MoveMouth(FMODEvent sound)
    {
        if (sound.IsVoice)
            Animator?.SpeakWhile(sound);
    }

    private void StopAfterAnimation(string key, FMODEvent sound) => _clipWatchers[key] = Scope.NewCoroutine(
        () => AnimationUtility.TriggerUponAnimationChange(Animator!, sound.DeleteWithForcedFadeOut), startImmediate: false);

    private void StopWatchingClips()
    {
        foreach (var watcher in _clipWatchers.Values)
            watcher.Delete();
        _clipWatchers.Clear();
    }
}
