using GameEngine;

namespace Client.Physicals;

/// <summary>How the animators of children and animals are played: a parameter tells them whether to go back to the default state.</summary>
public static class ActorStates
{
    /// <summary>Another animation of the same name is an ordinary state.</summary>
    public static bool IsDefault(this Animation animation) => ReferenceEquals(animation, ActorAnimations.Default);

    /// <summary>Plays a state and stays there. The default state is not played: the animator finds its way back.</summary>
    /// <param name="startTime">With a fade in seconds, without one as a share of the state's length.</param>
    /// <param name="crossfadeDuration">In seconds; null cuts.</param>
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

    /// <summary>Whether the animator can be seen, and plays a state or fades to it.</summary>
    public static bool Shows(this Animator animator, Animation animation) =>
        animator.SceneObject.ActiveInScene && AnimationUtility.IsPlaying(animator, animation);
}
