using GameEngine;

namespace Client.Activities.Monster.Physicals;

/// <summary>Shorthand for the routines of the monster game that play a state and wait for its clip.</summary>
internal static class AnimatorExtensions
{
    /// <returns>The length of the state's clip in milliseconds.</returns>
    public static int PlayTimed(this Animator animator, Animation animation, float? crossfadeSeconds = null)
    {
        AnimationUtility.Play(animator, animation, crossfadeDuration: crossfadeSeconds);
        return AnimationUtility.GetAnimationLength(animator, animation.Name);
    }
}
