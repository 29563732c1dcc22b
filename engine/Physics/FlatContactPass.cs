namespace GameEngine;

/// <summary>Compares the outlines of flat colliders as they are seen along z, however deep they lie.</summary>
internal sealed class FlatContactPass : ContactPass<Collider2D>
{
    protected override bool IsTrigger(Collider2D collider) => collider.IsTrigger;

    protected override bool MayTouch(Collider2D a, Collider2D b) => a.Outline.Bounds.Overlaps(b.Outline.Bounds);

    protected override bool Overlap(Collider2D a, Collider2D b) => a.Outline.Overlaps(b.Outline);
}
