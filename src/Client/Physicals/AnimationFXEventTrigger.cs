using Client.Animations;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Shows the effects of a model's animations.</summary>
public sealed class AnimationFXEventTrigger(Scope scope, SceneObject model, FXEventDict effects)
    : AnimationEventRecognizer<FXEventDict.Data>(scope, model, effects.Make())
{
    /// <summary>In milliseconds.</summary>
    private const int ClipCheck = 1000;

    private Effect? _recentEffect;

    protected override bool IsOneOff(FXEventDict.Data row) => row.OneOff;

    protected override void Answer(string clip, string key, FXEventDict.Data row)
    {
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
        // The model may be gone by the time its effect has loaded.
        if (!Model.Exists())
            return;
        var effect = _recentEffect = Effect.Spawn(Scope, row.AssetKey, Model, deleteWhenFinished: true);
        if (row.OneOff)
            EndWithClip(effect, clip, key);
        if (row.SpawnBone != "" && Model.Find(row.SpawnBone) is { } bone)
            effect.SetParentAndReset(bone);
    }

    private void EndWithClip(Effect effect, string clip, string key)
    {
        effect.NewSchedule(ClipCheck, () =>
        {
            if (!GetPlayingClipnames().Contains(clip))
                effect.Delete();
        });
        effect.Deleted += _ =>
        {
            if (LastKey == key)
                LastKey = null;
        };
    }
}
