using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Tech.FMOD;

/// <summary>A service that plays clips one after the other and then ends. Only the gallery uses it.</summary>
public sealed class FMODEventBunch : Service
{
    private readonly Scope _scope;
    private readonly bool _playOnLoad;
    private readonly List<FMODEvent> _events = [];
    private Coroutine? _playing;

    /// <param name="fadeOutOnStop">Not used: if the bunch is deleted early, the current clip always fades out.</param>
    /// <param name="programmerSoundAssets">The keys of clips that the scope has loaded.</param>
    public FMODEventBunch(Scope scope, bool playOnLoad, bool fadeOutOnStop, Transform? transform, object[] programmerSoundAssets)
    {
        _scope = scope;
        _playOnLoad = playOnLoad;
        Loading = SetDependant(new Transient("FMODEventBunch Loading"));
        Deleted += _ => _events.ForEach(static fmodEvent => fmodEvent.EndOneShot());
        NewCoroutine(() => LoadEvents(programmerSoundAssets, transform));
    }

    /// <summary>A transient that ends when all clips have loaded; null afterwards.</summary>
    public Transient? Loading { get; private set; }

    public void Play() => _playing ??= NewCoroutine(PlayInOrder);

    private IEnumerator LoadEvents(object[] assets, Transform? transform)
    {
        foreach (var key in assets)
        {
            if (!_scope.Assets.ContainsKey(key) || _scope[key] is not AudioClip clip)
            {
                Log.Error($"{FMODController.FMODLogPrefix}No clip is loaded under the key {key}");
                continue;
            }

            var loading = FMODEvent.LoadProgrammerSound(_scope, clip, transform, isOneShot: true);
            yield return loading;
            if (loading.Available)
                _events.Add(loading.Value);
        }

        var wait = Loading!;
        Loading = null;
        wait.Delete();
        if (_playOnLoad)
            Play();
    }

    private IEnumerator PlayInOrder()
    {
        if (Loading is { } loading)
            yield return loading;
        foreach (var fmodEvent in _events)
            yield return fmodEvent.PlayOneShot();
        Delete();
    }
}
