/*
 * Supplies the 3D queries that the inherited Run calls: bounding boxes first, then Jitter's narrow
 * phase on the pairs that remain.
 */
using System.Collections.Generic;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace GameEngine;

/// <summary>Detects contacts between 3D colliders.</summary>
internal sealed class ContactPass3D : ContactPass<Collider>
{
    protected override void CollectMoving(List<Collider> colliders)
    {
        foreach (var body in PhysicsModule.Current.Bodies.All)
            body.SceneObject.CollectBelow(colliders);
    }

    protected override Component? FindBody(Collider collider) => collider.GetAbove<RigidBody>();

    protected override bool IsTrigger(Collider collider) => collider.IsTrigger;

    protected override bool MayTouch(Collider a, Collider b) => a.Bounds.Intersects(b.Bounds);

    /// <summary>
    /// Both shapes are already in world space, so the second needs no rotation or offset relative
    /// to the first.
    /// </summary>
    protected override bool Overlap(Collider a, Collider b) => NarrowPhase.Overlap(a.Shape, b.Shape, JQuaternion.Identity, default);
}
