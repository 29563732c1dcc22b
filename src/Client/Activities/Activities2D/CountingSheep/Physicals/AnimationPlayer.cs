using System.Collections;
using GameEngine;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>Plays the states of the counting game's pieces.</summary>
public static class AnimationPlayer
{
    private const float FadeSeconds = 0.1f;

    public static void FadeTo(this Animator animator, Animation state) => animator.FadeSeconds(state.Name, 0, FadeSeconds);

    /// <summary>A routine that plays a state and lasts as long as it does.</summary>
    public static IEnumerator FadeToAndWait(this Animator animator, Animation state)
    {
        animator.FadeTo(state);
        yield return AnimationUtility.GetAnimationLengthSeconds(animator, state.Name);
    }
}
