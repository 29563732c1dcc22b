using System;
using System.Collections;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Tech.FMOD;

// Programmer sounds: clips that the program supplies, such as spoken words, played through a slot in an event.
public sealed partial class FMODEvent
{
    private ISoundBuffer?[] _programmerSounds = [];
    private int _nextProgrammerSound;

    public FMODEvent(
        object fmodEventKey, Scope? scope, bool isOneShot, bool playOnLoad, bool fadeOutOnStop, Transform? transform,
        AudioClip[]? programmerSoundClips)
        : this(
            fmodEventKey, scope, isOneShot, playOnLoad, fadeOutOnStop, transform, null,
            Array.ConvertAll(programmerSoundClips ?? [], clip => new ProgrammerSoundData(clip, isAudioClip: true)))
    {
    }

    /// <summary>Creates an event that loads its clips by their keys. Not used at present.</summary>
    /// <param name="programmerSoundAssets">The asset keys of clips.</param>
    public FMODEvent(
        object fmodEventKey, Scope? scope, bool isOneShot, bool playOnLoad, bool fadeOutOnStop, Transform? transform,
        object[]? programmerSoundAssets)
        : this(
            fmodEventKey, scope, isOneShot, playOnLoad, fadeOutOnStop, transform, null,
            Array.ConvertAll(programmerSoundAssets ?? [], key => new ProgrammerSoundData(key, isAudioClip: false)))
    {
    }

    public bool HasProgrammerSounds => ProgrammerSoundsData.Length > 0;

    public ProgrammerSoundData[] ProgrammerSoundsData { get; }

    /// <summary>The first clip's length in seconds; 0 if only its key was passed.</summary>
    public float ProgrammerSoundLength { get; private set; }

    /// <summary>Loads an event that plays the clip. The future ends without a value if the event fails to load.</summary>
    public static Future<FMODEvent> LoadProgrammerSound(Scope scope, AudioClip audioClip, Transform? transform, bool isOneShot)
    {
        var future = scope.NewFuture<FMODEvent>();
        var key = FMODController.Instance!.ProgrammerSoundEventKey;
        var fmodEvent = new FMODEvent(key, scope, isOneShot, playOnLoad: false, fadeOutOnStop: true, transform, [audioClip]);
        fmodEvent.Loading.Deleted += _ =>
        {
            if (fmodEvent.IsLoaded && !future.IsDeleted)
                future.SetValue(fmodEvent);
            else
                future.Delete();
        };
        return future;
    }

    /// <summary>Plays a clip once. The coroutine lasts until its end; deleting it earlier lets the sound fade out.</summary>
    public static Coroutine PlayOneShotWithAudioClip(Scope scope, AudioClip audioClip, Transform? transform = null)
    {
        var stop = scope.NewTransient();
        var routine = scope.NewCoroutine(() => PlayOneShotWithAudioClipFunc(scope, audioClip, transform, stop));
        routine.Deleted += _ => stop.Delete();
        return routine;
    }

    /// <summary>Loads a clip by its key and plays it once. Deleting the coroutine doesn't stop the sound.</summary>
    public static Coroutine PlayOneShotWithAsset(Scope scope, object asset, Transform? transform = null) =>
        scope.NewCoroutine(() => PlayOneShotWithAssetFunc(scope, asset, transform));

    public static IEnumerator PlayOneShotWithAudioClipFunc(
        Scope scope, AudioClip audioClip, Transform? transform = null, Transient? stopSoundUponDeleted = null)
    {
        var loading = LoadProgrammerSound(scope, audioClip, transform, isOneShot: true);
        if (stopSoundUponDeleted != null)
        {
            // If the event is still loading, it ends as soon as it has loaded.
            stopSoundUponDeleted.Deleted += _ => loading.Deleted += _ =>
            {
                if (loading.Available)
                    loading.Value.EndOneShot();
            };
        }

        yield return loading;
        if (loading.Available && !loading.Value.IsDeleted)
            yield return loading.Value.PlayOneShot();
    }

    public static IEnumerator PlayOneShotWithAssetFunc(Scope scope, object asset, Transform? transform = null)
    {
        var clip = Asset.LoadAsync<AudioClip>(asset, scope);
        yield return clip;
        yield return PlayOneShotWithAudioClipFunc(scope, clip.Value, transform);
    }

    /// <summary>Plays the supplied clips; the transient lasts as long as the first of them.</summary>
    public Transient PlayOneShot()
    {
        Assert.True(_isOneShot, "You can only call Play One Shot on a one shot event! Please Load via FMODEvent.LoadOneShotFMODEvent");
        Assert.True(HasProgrammerSounds, "The specified fmod event does not have any programmer sounds defined!");
        Play();
        return _scope!.NewTimerf(ProgrammerSoundLength);
    }

    /// <summary>Lets a one-shot fade out, after which it deletes itself. One that is not playing is deleted immediately.</summary>
    internal void EndOneShot()
    {
        if (IsPlaying)
            StopEvent();
        else
            Delete();
    }

    private IEnumerator PrepareProgrammerSounds()
    {
        Assert.NotNull(_scope, "FMOD Events with programmer sounds must have a scope.");
        _programmerSounds = new ISoundBuffer?[ProgrammerSoundsData.Length];
        for (var i = 0; i < _programmerSounds.Length; i++)
        {
            var entry = ProgrammerSoundsData[i];
            if (entry.IsAudioClip)
            {
                var clip = (AudioClip)entry.Data;
                if (ProgrammerSoundLength == 0)
                    ProgrammerSoundLength = clip.Length;
                _programmerSounds[i] = Prepare(clip);
                continue;
            }

            var loading = Asset.LoadAsync<AudioClip>(entry.Data, _scope);
            yield return loading;
            _programmerSounds[i] = Prepare(loading.Value);
        }
    }

    private static ISoundBuffer? Prepare(AudioClip clip)
    {
        var bytes = clip.Data.Length * sizeof(float);
        ISoundMixer? mixer = null;
        ISoundBuffer? sound = null;
        FMODController.Instance!.StudioSystem?.GetMixer(out mixer);
        var result = mixer?.CreateSound("", SoundMode.OPENUSER, new SoundBufferInfo(bytes, clip.Channels, clip.Frequency), out sound)
            ?? SoundResult.ERR_INVALID_HANDLE;
        if (!Succeeded(result, "load"))
            return null;
        if (Succeeded(sound!.Lock(0, bytes, out var first, out var second), "lock"))
        {
            clip.Data[..first.Length].CopyTo(first.Span);
            clip.Data[first.Length..].CopyTo(second.Span);
            if (Succeeded(sound.Unlock(first, second), "unlock"))
                return sound;
        }

        sound.Release();
        return null;
    }

    private static bool Succeeded(SoundResult result, string operation)
    {
        if (result == SoundResult.OK)
            return true;
        Log.Error($"[FMOD] Failed to {operation} programmer sound with error: {result}");
        return false;
    }

    private ISoundBuffer? NextProgrammerSound()
    {
        if (_nextProgrammerSound < _programmerSounds.Length)
            return _programmerSounds[_nextProgrammerSound++];
        // Report it only once, because the event may keep asking.
        if (_nextProgrammerSound == _programmerSounds.Length)
            Log.Error($"{FMODController.FMODLogPrefix}'{EventKey}' asks for more programmer sounds than it was given.");
        _nextProgrammerSound++;
        return null;
    }

    private void ReleaseProgrammerSounds()
    {
        foreach (var sound in _programmerSounds)
            sound?.Release();
        _programmerSounds = [];
    }

    /// <summary>A clip, or a clip's asset key.</summary>
    public readonly struct ProgrammerSoundData(object data, bool isAudioClip)
    {
        public object Data { get; } = data;

        public bool IsAudioClip { get; } = isAudioClip;
    }
}
