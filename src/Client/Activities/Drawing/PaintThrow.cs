/*
 * Prepare creates the instance that Spawn clones, so it has to be called first. Each clone plays
 * one timed animation under its parent and then deletes itself.
 */
using Client.Layouts.Activities.Drawing.Physicals.PaintThrow;
using Tech.Engine;
using Tech.General;
using PaintMoves = Client.Animations.Activities.Drawing.Physicals.Internals.Animation.PaintThrow.PaintSplatController.PaintSplatControllerAnimations;
using Templates = Client.Assets.Activities.Drawing.Physicals;

namespace Client.Activities.Drawing;

/// <summary>Animated paint that flies from a bucket or lands on a canvas. It deletes itself at the end of the animation.</summary>
public sealed class PaintThrow(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Templates.PaintThrow;

    public static void Prepare(Scope scope) => _ = new PaintThrow(scope);

    public static PaintThrow Spawn(Scope scope, Physical parent, bool splat)
    {
        var paint = scope.CloneMaster<PaintThrow>();
        paint.SetParentAndReset(parent.Transform);
        var animator = new PaintThrowLayout(paint.SceneObject).PaintThrowAnimator;
        // A throw has one animation, whereas a splat takes one of two with even chances.
        var state = splat ? PickSplat() : PaintMoves.Throw1;
        // The wait is scheduled on the clone itself, so the caller need not keep the returned
        // object in order to remove it.
        paint.NewScheduleOnce(animator.PlayTimed(state), paint.Delete);
        return paint;
    }

    private static Animation PickSplat() => Rand.NextBool(0.5f) ? PaintMoves.Splat1 : PaintMoves.Splat2;
}
