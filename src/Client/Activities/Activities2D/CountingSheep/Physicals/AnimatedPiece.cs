using GameEngine;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>Plays the states of the counting game's pieces.</summary>
public static class AnimatedPiece
{
    private const float FadeSeconds = 0.1f;

    public static void FadeTo(this Animator animator, Animation state) => animator.FadeSeconds(state.Name, 0, FadeSeconds);

    /// <returns>The seconds that the state lasts, for a routine to wait.</returns>
    public static float PlayOnce(this Animator animator, Animation state)
    {
        animator.Play(state.Name);
        return AnimationUtility.GetAnimationLengthSeconds(animator, state.Name);
    }
}
