using GameEngine;

namespace Client.Physicals;

/// <summary>Extension methods for actors' animators, which return to their default state when a parameter tells them to.</summary>
public static class ActorStates
{
    /// <summary>Whether this is the default animation itself. Another animation with the same name is an ordinary state.</summary>
    public static bool IsDefault(this Animation animation) => ReferenceEquals(animation, ActorAnimations.Default);

    /// <summary>Plays a state and stays in it. The default state is not played; the animator returns to it by itself.</summary>
    /// <param name="startTime">The start time: in seconds with a crossfade, and as a fraction of the state's length without one.</param>
    /// <param name="crossfadeDuration">The duration of the crossfade in seconds; null for none.</param>
    public static void PlayAndStay(this Animator animator, Animation animation, int layer, float? startTime, float? crossfadeDuration)
    {
        if (!animation.IsDefault())
            animator.Enter(animation, layer, startTime, crossfadeDuration);
        animator.SetReturnToDefault(animation.IsDefault());
    }

    public static void Enter(this Animator animator, Animation animation, int layer, float? startTime, float? crossfadeDuration)
    {
        if (crossfadeDuration is { } seconds)
            animator.FadeSeconds(animation.Name, layer, seconds, startTime ?? 0);
        else
            animator.Play(animation.Name, layer, startTime ?? 0);
    }

    public static void SetReturnToDefault(this Animator animator, bool returns) => animator.SetBool(ActorAnimations.Parameters.ReturnToDefault, returns);

    /// <summary>Whether the animator is active and is playing a state or fading to it.</summary>
    public static bool Shows(this Animator animator, Animation animation) =>
        animator.SceneObject.ActiveInScene && AnimationUtility.IsPlaying(animator, animation);
}
