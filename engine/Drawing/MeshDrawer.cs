namespace GameEngine;

/// <summary>Draws a mesh.</summary>
public sealed class MeshDrawer : Drawer
{
    /// <summary>The mesh, which others may draw too.</summary>
    public Mesh? SharedMesh { get; set; }

    public override Bounds Bounds => SharedMesh == null
        ? new Bounds(Transform.Position, Transform.Position)
        : SharedMesh.Bounds.Transformed(Transform.ToWorld);
}
