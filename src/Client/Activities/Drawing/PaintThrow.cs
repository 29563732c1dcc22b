using Client.Layouts.Activities.Drawing.Physicals.PaintThrow;
using Tech.Engine;
using Tech.General;
using PaintMoves = Client.Animations.Activities.Drawing.Physicals.Internals.Animation.PaintThrow.PaintSplatController.PaintSplatControllerAnimations;
using Templates = Client.Assets.Activities.Drawing.Physicals;

namespace Client.Activities.Drawing;

/// <summary>Paint that flies from a bucket or lands on a canvas, and is gone when it has.</summary>
public sealed class PaintThrow(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Templates.PaintThrow;

    public static void Prepare(Scope scope) => _ = new PaintThrow(scope);

    public static PaintThrow Spawn(Scope scope, Physical parent, bool splat)
    {
        var paint = scope.CloneMaster<PaintThrow>();
        paint.SetParentAndReset(parent.Transform);
        var animator = new PaintThrowLayout(paint.SceneObject).PaintThrowAnimator;
        var state = !splat ? PaintMoves.Throw1 : Rand.NextBool(0.5f) ? PaintMoves.Splat1 : PaintMoves.Splat2;
        AnimationUtility.Play(animator, state);
        paint.NewScheduleOnce(AnimationUtility.GetAnimationLength(animator, state.Name), paint.Delete);
        return paint;
    }
}
