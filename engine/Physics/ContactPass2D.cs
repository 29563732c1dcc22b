/*
 * Supplies the 2D queries that the inherited Run calls in each frame, bounds before outlines, and
 * holds no state of its own.
 */
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Detects contacts between 2D colliders, which are compared in the x-y plane, whatever their depth.</summary>
internal sealed class ContactPass2D : ContactPass<Collider2D>
{
    protected override void CollectMoving(List<Collider2D> colliders)
    {
        // A collider below two nested bodies can be added twice; the inherited set of pairs drops
        // the repeat.
        foreach (var body in PhysicsModule.Current.Bodies2D.All)
            body.SceneObject.CollectBelow(colliders);
    }

    protected override Component? FindBody(Collider2D collider) => collider.GetAbove<Body2D>();

    protected override bool IsTrigger(Collider2D collider) => collider.IsTrigger;

    protected override bool MayTouch(Collider2D a, Collider2D b) => a.Outline.Bounds.Overlaps(b.Outline.Bounds);

    protected override bool Overlap(Collider2D a, Collider2D b) => a.Outline.Overlaps(b.Outline);
}
