using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

// Plays animator states, and manages the stack of animator controllers.
public partial class ActorController
{
    private const long ControllerFadeMilliseconds = 1000;

    private readonly AnimatorAsset? _originalRuntimeAnimatorController;
    private readonly Stack<AnimatorAsset> _animatorControllerStack = [];
    private Coroutine? _animatorControllerTransitionCoro;
    private AnimatorControllerTransition? _animatorControllerTransition;

    public Animator Animator { get; }

    /// <summary>Whether the actor skips instead of walking.</summary>
    public bool IsPrance
    {
        get => Animator.GetFloat(ActorAnimations.Parameters.Prance) > 0;
        set => SetAnimFloat(ActorAnimations.Parameters.Prance, value ? 1 : 0);
    }

    /// <summary>Whether another animator controller has been pushed. It may lack the usual states.</summary>
    public bool HasPushedController => _animatorControllerStack.Count > 0;

    /// <inheritdoc cref="ActorStates.PlayAndStay"/>
    /// <remarks>Does nothing while the actor is hidden.</remarks>
    public void PlayAnimation(Animation animation, int layer = 0, float? startTime = null, float? crossfadeDuration = null)
    {
        if (!_actor.IsActive)
            return;
        _actor.OnPlayAnimation(animation);
        Animator.PlayAndStay(animation, layer, startTime, crossfadeDuration);
    }

    /// <summary>Plays a state once, after which the animator returns to the default state.</summary>
    public void PlayAnimationOnce(Animation animation, int layer = 0, float? startTime = null, float? crossfadeDuration = null)
    {
        _actor.OnPlayAnimation(animation);
        Animator.Enter(animation, layer, startTime, crossfadeDuration);
        Animator.SetReturnToDefault(true);
    }

    /// <returns>A transient that ends with the state or, for the default state, when that has been reached.</returns>
    public Transient NewAnimation(Animation animation, float crossfadeDuration = 0)
    {
        PlayAnimation(animation, 0, null, crossfadeDuration);
        return animation.IsDefault() ? WaitUntilCurrentAnimStateIsOnly(animation) : WaitWhileAnyAnimStateIs(animation);
    }

    public bool IsPlayingAnimation(Animation animation) => Animator.Shows(animation);

    public bool IsPlayingDefaultAnimation() => IsPlayingAnimation(ActorAnimations.Default);

    /// <summary>Not used at present.</summary>
    public IEnumerator WaitForDefaultAnimation()
    {
        while (!IsPlayingDefaultAnimation())
            yield return null;
    }

    public Transient WaitUntilCurrentAnimStateIsOnly(Animation animation) =>
        WaitUntil(() => IsPlayingAnimation(animation) && !InTransitionAnimation());

    public Transient WaitWhileAnyAnimStateIs(Animation animation) => WaitUntil(() => !IsPlayingAnimation(animation));

    /// <summary>Returns the normalised time of a layer's current state. Not used at present.</summary>
    public float GetCurrentNormTime(int layer = 0) => Animator.State(layer).NormalizedTime;

    public bool InTransitionAnimation(int layer = 0) => Animator.IsFading(layer);

    /// <summary>Sets the animator trigger that is named after a state. Not used at present.</summary>
    public void SetTrigger(Animation animation)
    {
        if (!animation.IsDefault())
            Animator.SetReturnToDefault(false);
        Animator.SetTrigger(animation.Name);
    }

    public void SetAnimFloat(string name, float value) => Animator.SetFloat(name, value);

    /// <summary>Fades to another animator controller and puts it on the stack.</summary>
    /// <param name="controller">The animator controller or its asset key.</param>
    public Transient PushAnimatorController(object controller) => ChangeController(() => Push(controller));

    public Transient PopAnimationController() => ChangeController(() =>
    {
        _animatorControllerStack.TryPop(out _);
        return _animatorControllerStack.TryPeek(out var below) ? FadeTo(below) : Clear();
    });

    /// <summary>Not used at present.</summary>
    public Transient ClearAnimatorControlller() => ChangeController(Clear);

    public void PushAnimatorControllerImmediately(AnimatorAsset controller)
    {
        Animator.Controller = controller;
        _animatorControllerStack.Push(controller);
    }

    public void ClearAnimatorControllerImmediately()
    {
        FastForwardCurrentAnimatorControllerTransition();
        _animatorControllerStack.Clear();
        if (Animator.Controller != _originalRuntimeAnimatorController)
            Animator.Controller = _originalRuntimeAnimatorController;
    }

    public void FastForwardCurrentAnimatorControllerTransition()
    {
        _animatorControllerTransitionCoro?.Delete();
        _animatorControllerTransition?.Delete();
    }

    // Ignores the condition at the first tick, because the animator needs a frame to start.
    private Service WaitUntil(Func<bool> condition)
    {
        var wait = NewService();
        var ticks = 0;
        wait.Tick += () =>
        {
            if (ticks++ > 0 && condition())
                wait.Delete();
        };
        return wait;
    }

    private Coroutine ChangeController(Func<IEnumerator> change)
    {
        FastForwardCurrentAnimatorControllerTransition();
        _animatorControllerTransitionCoro = NewCoroutine(change);
        return _animatorControllerTransitionCoro;
    }

    private IEnumerator Push(object controller)
    {
        if (controller is not AnimatorAsset target)
        {
            var loading = _actor.LoadAsync<AnimatorAsset>(controller);
            yield return loading;
            target = loading.Value;
        }

        yield return FadeTo(target);
        _animatorControllerStack.Push(target);
    }

    private IEnumerator Clear()
    {
        yield return FadeTo(_originalRuntimeAnimatorController!);
        _animatorControllerStack.Clear();
    }

    private IEnumerator FadeTo(AnimatorAsset target)
    {
        _animatorControllerTransition = AnimatorControllerTransition.Create(Animator, target, ControllerFadeMilliseconds);
        if (_animatorControllerTransition != null)
            yield return SetDependant(_animatorControllerTransition);
    }
}
