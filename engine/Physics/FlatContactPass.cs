namespace GameEngine;

/// <summary>Tests 2D colliders for overlap along the z axis, ignoring their depth.</summary>
internal sealed class FlatContactPass : ContactPass<Collider2D>
{
    protected override bool IsTrigger(Collider2D collider) => collider.IsTrigger;

    protected override bool MayTouch(Collider2D a, Collider2D b) => a.Outline.Bounds.Overlaps(b.Outline.Bounds);

    protected override bool Overlap(Collider2D a, Collider2D b) => a.Outline.Overlaps(b.Outline);
}
