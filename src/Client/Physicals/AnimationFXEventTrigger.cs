/*
 * Spawns an effect on the model when one of its animation events fires. The base class finds the
 * row for the event among the playing clips, and the effect is spawned at once if the scope
 * already holds its asset, or after a load otherwise. The key of the last triggered row is
 * remembered so that a one-off row does not start twice, and it is cleared when that effect is
 * deleted or could not be spawned.
 */
using System.Collections.Generic;
using Client.Animations;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Shows the effects of a model's animation events.</summary>
public sealed class AnimationFXEventTrigger : AnimationEventRecognizer
{
    /// <summary>The interval at which a one-off effect checks whether its clip is still playing, in milliseconds.</summary>
    private const int ClipCheckIntervalMs = 1000;

    private readonly Dictionary<string, Dictionary<string, FXEventDict.Data>> _fxEventDict;
    private string? _fxEventDidTriggerKey;
    private Effect? _recentEffect;

    public AnimationFXEventTrigger(Scope scope, SceneObject model, FXEventDict table) : base(scope, model)
    {
        _fxEventDict = table.Make();
        Listen(_fxEventDict, TriggerFXEvent);
    }

    public void TriggerFXEvent(string eventName)
    {
        if (FindRow(_fxEventDict, eventName, _fxEventDidTriggerKey, static row => row.OneOff) is not var (clip, key, row))
            return;
        // Set before any loading, so that a one-off event that repeats during the load is already
        // skipped.
        _fxEventDidTriggerKey = key;
        if (Scope.Assets.ContainsKey(row.AssetKey))
        {
            Spawn(clip, key, row);
            return;
        }

        var master = Effect.Initialize(Scope, row.AssetKey);
        master.Loaded += () => Spawn(clip, key, row);
        Scope.NewCoroutine(master.Load);
    }

    protected override void OnActiveChanged(bool active)
    {
        if (active)
            return;
        _recentEffect?.Delete();
        _recentEffect = null;
    }

    private void Spawn(string clip, string key, FXEventDict.Data row)
    {
        // The model may have been destroyed or hidden while its effect was loading.
        if (!Model.Exists() || !Model.ActiveInScene)
        {
            // Without this the one-off row would stay blocked although nothing was spawned.
            Forget(key);
            return;
        }

        var effect = Effect.Spawn(Scope, row.AssetKey, Model, deleteWhenFinished: true);
        _recentEffect = effect;
        if (row.OneOff)
            EndWithClip(effect, clip, key);
        if (row.SpawnBone != "" && Model.Find(row.SpawnBone) is { } bone)
            effect.SetParentAndReset(bone);
    }

    private void EndWithClip(Effect effect, string clip, string key)
    {
        effect.NewSchedule(ClipCheckIntervalMs, () =>
        {
            // A null list, from a hidden model or one without an animator, also ends the effect. A
            // clip that stops 200 ms after one check keeps its effect for about 800 ms more.
            if (GetPlayingClipnames()?.Contains(clip) != true)
                effect.Delete();
        });
        effect.Deleted += _ => Forget(key);
    }

    /// <summary>Lets a one-off row spawn its effect again.</summary>
    private void Forget(string key)
    {
        // If another row has triggered since, the key belongs to that row and has to stay.
        if (_fxEventDidTriggerKey == key)
            _fxEventDidTriggerKey = null;
    }
}
