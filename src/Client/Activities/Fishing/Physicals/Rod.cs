using System.Numerics;
using Client.Assets.Activities.Fishing.Physicals;
using Client.Layouts.Activities.Fishing.Physicals.Rods.Rod;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using HolderMoves = Client.Animations.World.Physicals.Actors.Player.StudentFishingAnimController.StudentFishingAnimControllerAnimations;
using RodMoves = Client.Animations.Activities.Fishing.Physicals.Rods.Internals.Animation.RodAC.RodACAnimations;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A fishing rod. When it bends, hooks a fish or rests, the actor who holds it moves too.</summary>
public class Rod(Scope scope) : Physical(scope)
{
    /// <summary>The cross-fade of the animations, in seconds.</summary>
    public const float CrossfadeDuration = 0.2f;

    /// <summary>The cross-fade with which the rod comes to rest, as a fraction of the current state's length.</summary>
    private const float RestCrossfadeShare = 2 * AnimationUtility.UsualCrossfadeShare;

    private readonly FishingActivity? _fishingActivity = scope as FishingActivity;
    private RodLayout _layout = null!;
    private Actor _handler = null!;

    public override object PrefabKey => _fishingActivity?.ActivityVariant.Rod ?? Rods.Rod;

    /// <summary>The tip, where the line begins.</summary>
    public Vector3 StringAnchor => _layout.LineAnchor.Transform.Position;

    public Animator Animator => _layout.Animator;

    /// <summary>Gives the rod to an actor, and plays the rod's part of the cast. The caller plays the actor's part.</summary>
    public void SetHandler(Actor actor)
    {
        _handler = actor;
        AnimationUtility.Play(Animator, RodMoves.FishingSitAndCast);
    }

    /// <summary>Bends the rod under the pull of a fish.</summary>
    public virtual void Pull()
    {
        Animator.FadeSeconds(RodMoves.FishingIdleActive.Name, 0, CrossfadeDuration);
        _handler.PlayAnimation(HolderMoves.FishingIdleActive, crossfadeDuration: CrossfadeDuration);
    }

    /// <summary>Flings a fish out of the water.</summary>
    /// <returns>A transient that ends with the movement of the rod.</returns>
    public Transient Hook()
    {
        _handler.PlayAnimation(HolderMoves.FishingPull, crossfadeDuration: CrossfadeDuration);
        return AnimationUtility.NewAnimation(Animator, Scope, RodMoves.FishingPull);
    }

    public virtual void Idle()
    {
        AnimationUtility.Play(Animator, RodMoves.FishingIdle, crossfadeDuration: RestCrossfadeShare);
        _handler.PlayAnimation(HolderMoves.FishingIdle, crossfadeDuration: CrossfadeDuration);
    }

    /// <summary>Plays the rod's part when the actor gets up. The caller plays the actor's part.</summary>
    public void GetUp() => AnimationUtility.Play(Animator, RodMoves.FishingGetup);

    /// <summary>Not used at present.</summary>
    public void PlayStorybookAnim() => AnimationUtility.Play(Animator, RodMoves.OtterStorybookTakeOut);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RodLayout(SceneObject);
    }
}
