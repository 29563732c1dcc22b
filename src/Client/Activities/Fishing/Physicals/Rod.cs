using System.Numerics;
using Client.Layouts.Activities.Fishing.Physicals.Rods.Rod;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;
using ChildMoves = Client.Animations.World.Physicals.Actors.Player.StudentFishingAnimController.StudentFishingAnimControllerAnimations;
using RodMoves = Client.Animations.Activities.Fishing.Physicals.Rods.Internals.Animation.RodAC.RodACAnimations;

namespace Client.Activities.Fishing.Physicals;

/// <summary>The child's rod; the two always move together.</summary>
public sealed class Rod(FishingActivity activity) : Physical(activity)
{
    private RodLayout _layout = null!;
    private Actor _handler = null!;

    public override object PrefabKey => activity.ActivityVariant.Rod;

    public Vector3 StringAnchor => _layout.LineAnchor.Transform.Position;

    public void SetHandler(Actor actor)
    {
        _handler = actor;
        AnimationUtility.Play(_layout.Animator, RodMoves.FishingSitAndCast);
    }

    public void Idle()
    {
        _handler.PlayAnimation(ChildMoves.FishingIdle, crossfadeDuration: FishingActivity.Crossfade);
        AnimationUtility.Play(_layout.Animator, RodMoves.FishingIdle, crossfadeDuration: FishingActivity.Crossfade);
    }

    /// <returns>What ends with the pull.</returns>
    public Transient Hook() => Play(RodMoves.FishingPull, ChildMoves.FishingPull);

    public Transient GetUp() => Play(RodMoves.FishingGetup, ChildMoves.FishingGetup);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RodLayout(SceneObject);
    }

    private Service Play(Animation ofRod, Animation ofHandler)
    {
        _handler.PlayAnimation(ofHandler, crossfadeDuration: 0.05f);
        return AnimationUtility.NewAnimation(_layout.Animator, Scope, ofRod);
    }
}
