using System.Collections;
using GameEngine;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>Plays animator states of the animals and clouds in the counting game.</summary>
public static class AnimationPlayer
{
    private const float FadeSeconds = 0.1f;

    public static void FadeTo(this Animator animator, Animation state) => animator.FadeSeconds(state.Name, 0, FadeSeconds);

    /// <summary>A routine that plays a state and ends with its clip.</summary>
    public static IEnumerator FadeToAndWait(this Animator animator, Animation state)
    {
        animator.FadeTo(state);
        yield return AnimationUtility.GetAnimationLengthSeconds(animator, state.Name);
    }
}
