namespace GameEngine;

/// <summary>Draws a mesh.</summary>
public sealed class MeshDrawer : Drawer
{
    private Mesh? _own;

    /// <summary>The drawer's own copy of its mesh, made at the first reading.</summary>
    public Mesh? Mesh
    {
        get
        {
            if (SharedMesh != null && SharedMesh != _own)
                SharedMesh = _own = new Mesh(SharedMesh) { Name = SharedMesh.Name + " Instance" };
            return SharedMesh;
        }
        set => SharedMesh = _own = value;
    }

    /// <summary>The mesh, which others may draw too.</summary>
    public Mesh? SharedMesh { get; set; }

    public override Bounds Bounds => SharedMesh == null
        ? new Bounds(Transform.Position, Transform.Position)
        : SharedMesh.Bounds.Transformed(Transform.ToWorld);
}
