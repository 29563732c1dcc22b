using System.Numerics;

namespace GameEngine;

/// <summary>Draws a mesh whose vertices follow bones.</summary>
public sealed class SkinDrawer : Drawer
{
    public Mesh? SharedMesh { get; set; }

    /// <summary>In the order of the mesh's bind poses.</summary>
    public Transform?[] Bones { get; set; } = [];

    /// <summary>The bone that the local bounds move with; without one the drawer's own object.</summary>
    public Transform? RootBone { get; set; }

    /// <summary>The box around everything that the animations reach, as seen from the root bone; empty: the mesh's own.</summary>
    public Bounds LocalBounds { get; set; }

    public override Bounds Bounds
    {
        get
        {
            var local = LocalBounds.Size == Vector3.Zero && SharedMesh != null ? SharedMesh.Bounds : LocalBounds;
            return local.Transformed((RootBone.Exists() ? RootBone : Transform).ToWorld);
        }
    }
}
