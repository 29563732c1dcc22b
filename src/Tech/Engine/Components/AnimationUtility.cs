using System;
using System.Collections;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client;

/// <summary>Plays the states of animators, and waits for their end.</summary>
public static class AnimationUtility
{
    /// <summary>The usual cross-fade, as a fraction of the current state's length.</summary>
    public const float UsualCrossfadeShare = 0.2f;

    /// <summary>Frames that an animator may take to enter a state.</summary>
    private const int MinSafeSkipTicks = 2;

    /// <summary>The animator of the physical's own object, or else the first one below it.</summary>
    public static Animator? FirstAnimator(this Physical physical) =>
        physical.SceneObject.GetBelow<Animator>().FirstOrDefault();

    public static bool CurrentStateIs(Animator anim, Animation animation, int layerIndex = 0) =>
        anim.State(layerIndex).Is(animation.Name);

    /// <summary>Whether a layer is cross-fading to a state.</summary>
    public static bool NextStateIs(Animator anim, Animation animation, int layerIndex = 0) =>
        anim.NextState(layerIndex).Is(animation.Name);

    /// <summary>Plays a state if the animator is active.</summary>
    /// <param name="crossfadeDuration">The fade time, as a fraction of the current state's length; null switches instantly.</param>
    /// <param name="normalizedTime">The start time, as a fraction of the state's length.</param>
    public static void Play(
        Animator anim, Animation animation, int layer = 0, float? crossfadeDuration = null, float? normalizedTime = null)
    {
        if (!anim.SceneObject.ActiveInScene)
            return;
        if (crossfadeDuration is { } fade)
            anim.Fade(animation.Name, layer, fade, normalizedTime ?? 0);
        else
            anim.Play(animation.Name, layer, normalizedTime ?? 0);
    }

    /// <summary>Plays a state if the animator is active.</summary>
    /// <param name="crossfadeShare">The fade time, as a fraction of the current state's length; null switches instantly.</param>
    /// <returns>The length in milliseconds of the clip with the same name as the state, or 0 if there is none.</returns>
    public static int PlayTimed(this Animator animator, Animation animation, float? crossfadeShare = null)
    {
        Play(animator, animation, crossfadeDuration: crossfadeShare);
        return GetAnimationLength(animator, animation.Name);
    }

    /// <summary>Returns the length in seconds of the controller's clip of that name, or 0.</summary>
    public static float GetAnimationLengthSeconds(Animator animator, string animationName)
    {
        foreach (var clip in animator.Controller?.Clips ?? [])
        {
            if (clip.Name == animationName)
                return clip.Length;
        }

        return 0;
    }

    /// <summary>Returns the length in milliseconds of the controller's clip of that name, or 0.</summary>
    public static int GetAnimationLength(Animator animator, string animationName) =>
        (int)(GetAnimationLengthSeconds(animator, animationName) * 1000);

    public static float GetCurrentClipLengthSeconds(Animator anim) => anim.State().Length;

    /// <summary>Returns the length in milliseconds of the clip that is playing.</summary>
    public static int GetCurrentAnimationLength(Animator anim) => (int)(anim.Clips()[0].Length * 1000);

    /// <summary>Whether any layer is playing or fading to a state that has not finished.</summary>
    public static bool IsPlaying(Animator anim, Animation animation)
    {
        for (var layer = 0; layer < anim.LayerCount; layer++)
        {
            if (IsRunning(anim.State(layer), animation) || IsRunning(anim.NextState(layer), animation))
                return true;
        }

        return false;
    }

    /// <summary>Fades to a state.</summary>
    /// <param name="crossfadeDuration">The fade time, as a fraction of the current state's length.</param>
    /// <returns>A service that ends with the animation.</returns>
    public static Service NewAnimation(Animator anim, Scope scope, Animation animation, float crossfadeDuration = 0)
    {
        Play(anim, animation, 0, crossfadeDuration);
        return WaitWhileAnimStateIs(anim, scope, animation);
    }

    /// <returns>A service that ends when the state is no longer playing.</returns>
    public static Service WaitWhileAnimStateIs(Animator anim, Scope scope, Animation animation)
    {
        var wait = scope.NewService();
        var ticks = 0;
        wait.Tick += () =>
        {
            if (++ticks > MinSafeSkipTicks && !(anim.Exists() && IsPlaying(anim, animation)))
                wait.Delete();
        };
        return wait;
    }

    /// <summary>A routine that invokes a callback once the playing clip has changed.</summary>
    public static IEnumerator TriggerUponAnimationChange(Animator animator, Action animationChangedEvent)
    {
        while (animator.Exists() && (animator.IsFading() || PlayingClip(animator) == null))
            yield return null;
        if (!animator.Exists())
            yield break;

        var first = PlayingClip(animator);
        while (animator.Exists())
        {
            if (PlayingClip(animator) != first)
            {
                animationChangedEvent();
                yield break;
            }

            yield return null;
        }
    }

    /// <summary>Returns the name of the clip with the highest weight; null if no clip is playing, for example during a change of controller.</summary>
    private static string? PlayingClip(Animator animator) => animator.Clips() is [var clip, ..] ? clip.Name : null;

    private static bool IsRunning(StateInfo state, Animation animation) => state.Is(animation.Name) && (state.Loops || state.NormalizedTime < 1);
}
