/*
 * Tests the animation helpers on a real Animator by advancing frames of a fixed length. The clips
 * slide the actor along X, so its position shows which clips are blended and how far they have
 * played. Other tests follow the transients that stand for a transition or an awaited animation,
 * and check when they are deleted.
 */
using Client;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Xunit;
using static Tests.Animation.TestAnimations;

namespace Tests.Scopes;

public sealed class AnimationUtilityTests : HostTestBase
{
    /// <summary>
    /// The fade lasts 500 ms and is checked after 5 frames of 0.05 s, at half weight. The 2 s clip
    /// joins 0.5 s before its end, so it has reached 1.75 s and X 17.5; mixed with the old clip's
    /// 10, that gives 13.75. The 0.25 s clip, shorter than the fade, is already at its end, X 20,
    /// which gives 15.
    /// </summary>
    [Theory]
    [InlineData(2, 13.75f)]
    [InlineData(0.25f, 15)]
    public void AnimatorControllerTransitionFadesDuringTheEndOfTheNewClip(float clipSeconds, float halfWayX)
    {
        var actor = new SceneObject("Actor");
        var animator = actor.Add<Animator>();
        var next = Controller([State(Slide("Next", clipSeconds, 0, 20))]);
        animator.Controller = Controller([State(Slide("Old", 4, 10, 10, loops: true))]);
        Frames();
        var transition = AnimatorControllerTransition.Create(animator, next, 500)!;
        Frames(5, 0.05f);
        Assert.InRange(actor.Transform.LocalPosition.X, halfWayX - 1.5f, halfWayX + 1.5f);
        // The animator has no controller during the fade. The new one is assigned at the end,
        // after 11 frames or 0.55 s in all.
        Assert.Null(animator.Controller);
        Frames(6, 0.05f);
        Assert.True(transition.IsDeleted);
        Assert.Same(next, animator.Controller);
    }

    [Fact]
    public void AnimatorControllerIsSwitchedAtOnceWhileNoClipPlays()
    {
        var animator = new SceneObject("Actor").Add<Animator>();
        var next = Controller([State(Slide("Next", 1, 0, 20))]);
        // Without a playing clip there is nothing to fade from, so Create returns null; callers
        // must not expect a transition to wait for.
        Assert.Null(AnimatorControllerTransition.Create(animator, next, 500));
        Assert.Same(next, animator.Controller);
    }

    [Fact]
    public void AnimationLengthIsReturnedInMilliseconds()
    {
        var animator = new SceneObject("Actor").Add<Animator>();
        animator.Controller = Controller([State(Slide("Wave", 0.5f, 0, 1))]);
        Assert.Equal(500, AnimationUtility.GetAnimationLength(animator, "Wave"));
    }

    [Fact]
    public void AnimationChangeIsReportedOnce()
    {
        var animator = new SceneObject("Actor").Add<Animator>();
        animator.Controller = Controller([State(Slide("Rest", 1, 0, 0, loops: true)), State(Slide("Wave", 1, 0, 1, loops: true))]);
        // Lets Rest start before the coroutine does, so that its start is not taken for a change.
        Frames();
        var changes = 0;
        _ = new Coroutine(() => AnimationUtility.TriggerUponAnimationChange(animator, () => changes++));
        Frames(3);
        Assert.Equal(0, changes);
        animator.Play("Wave");
        Frames(2);
        // This second change must go unreported: the routine calls back for the first one and is
        // then done.
        animator.Play("Rest");
        Frames(2);
        Assert.Equal(1, changes);
    }

    [Fact]
    public void AwaitedAnimationEndsWithItsClipOrItsObject()
    {
        var scope = new EmptyScope();
        var animator = new SceneObject("Actor").Add<Animator>();
        animator.Controller = Controller([State(Slide("Rest", 1, 0, 0, loops: true)), State(Slide("Wave", 0.5f, 0, 1)), State(Slide("Jump", 0.5f, 0, 1))]);

        // The clip lasts 0.5 s. The transient is still alive after 5 frames of 0.1 s and gone
        // after 9.
        var wave = AnimationUtility.NewAnimation(animator, scope, new Client.Animation("Wave"), 0.2f);
        Frames(5, 0.1f);
        Assert.False(wave.IsDeleted);
        Frames(4, 0.1f);
        Assert.True(wave.IsDeleted);

        var jump = AnimationUtility.NewAnimation(animator, scope, new Client.Animation("Jump"), 0);
        Frames(3, 0.01f);
        Assert.False(jump.IsDeleted);
        // Only 0.03 s of the 0.5 s clip have passed, so the transient ends here because its object
        // is gone, not because the clip has finished.
        animator.SceneObject.Destroy();
        Frames();
        Assert.True(jump.IsDeleted);
    }
}
