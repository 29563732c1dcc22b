using System;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Fades an animator from the clip that it plays to the first clip of another controller, which then takes over.</summary>
public sealed class AnimatorControllerTransition : Timer
{
    private readonly Animator _animator;
    private readonly AnimatorAsset _controller;
    private readonly PoseBlend _blend;

    /// <param name="crossfadeDuration">In milliseconds.</param>
    public AnimatorControllerTransition(
        Animator animator,
        AnimatorAsset controller,
        AnimationClip currentClip,
        AnimationClip targetClip,
        float currentClipStartTime,
        float targetClipStartTime,
        long crossfadeDuration) : base(crossfadeDuration, name: "AnimationTransition")
    {
        _animator = animator;
        _controller = controller;
        animator.Controller = null;
        _blend = new PoseBlend(
            animator, new PoseInput(currentClip, currentClipStartTime), new PoseInput(targetClip, targetClipStartTime, weight: 0));
        Tick += UpdateBlendWeight;
        Deleted += Cleanup;
    }

    /// <summary>Starts the fade so that it ends together with the new clip.</summary>
    /// <param name="crossfadeDuration">In milliseconds.</param>
    /// <returns>The transition, or null if the controller was switched immediately.</returns>
    public static AnimatorControllerTransition? Create(Animator animator, AnimatorAsset controller, long crossfadeDuration)
    {
        for (var layer = 0; layer < animator.LayerCount && controller.Clips.Count > 0; layer++)
        {
            var clips = animator.Clips(layer);
            if (clips.Count == 0)
                continue;
            var current = clips[0];
            var target = controller.Clips[0];
            var start = current.Length * (animator.State(layer).NormalizedTime % 1);
            // A clip shorter than the fade plays from its start.
            var targetStart = Math.Max(0, target.Length - crossfadeDuration / 1000f);
            return new AnimatorControllerTransition(animator, controller, current, target, start, targetStart, crossfadeDuration);
        }

        animator.Controller = controller;
        return null;
    }

    public void UpdateBlendWeight()
    {
        _blend.Inputs[0].Weight = 1 - PercentageComplete;
        _blend.Inputs[1].Weight = PercentageComplete;
    }

    public void Cleanup(Transient transition)
    {
        _blend.End();
        if (_animator.Exists())
            _animator.Controller = _controller;
    }
}
