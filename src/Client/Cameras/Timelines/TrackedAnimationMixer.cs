using System.Collections.Generic;
using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>Blends the animation clips of its track on an object. Not used at present.</summary>
/// <remarks>It disables all animators below the object's root, including those of other objects.</remarks>
public sealed class TrackedAnimationMixer : ImprovedTimelineMixer<Animator, TrackedAnimationBehaviour, TrackedAnimationClip>
{
    private readonly Dictionary<TrackedAnimationBehaviour, PlayedClip> _clips = [];

    public override void InternalInitialize(IReadOnlyList<TrackedAnimationClip?> playables)
    {
        if (!BindingAvailable)
            return;
        foreach (var animator in BindingSceneObject!.Transform.Root.SceneObject.GetBelow<Animator>(inactiveToo: true))
            animator.Enabled = false;
    }

    /// <summary>Removes the clips that this playback has added. The next playback adds its own.</summary>
    public override void Removed(Playable playable)
    {
        if (!BindingAvailable || BindingSceneObject!.Get<ClipPlayer>() is not { } player)
            return;
        foreach (var (behaviour, played) in _clips)
            player.Remove(NameOf(behaviour, played.Clip));
    }

    protected override void Update(Playable playable, FrameInfo info, List<BehaviourInput<TrackedAnimationBehaviour>> inputs)
    {
        var player = BindingSceneObject!.Get<ClipPlayer>() ?? BindingSceneObject.Add<ClipPlayer>();
        foreach (var (weight, behaviour) in inputs)
        {
            if (behaviour.AnimationClip is not { } clip)
                continue;
            if (!_clips.TryGetValue(behaviour, out var played))
            {
                played = player.Add(clip, NameOf(behaviour, clip));
                _clips[behaviour] = played;
            }

            played.Time = (float)behaviour.GetCurrentRunTime(playable);
            played.Weight = weight;
        }

        // Enabled only for this sample, because other mixers may use the same player.
        foreach (var played in _clips.Values)
            played.Enabled = true;
        player.Sample();
        foreach (var played in _clips.Values)
            played.Enabled = false;
    }

    private static string NameOf(TrackedAnimationBehaviour behaviour, AnimationClip clip) => $"{clip.Name} {behaviour.Guid}";
}
