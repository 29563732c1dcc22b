using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws a mesh whose vertices follow bones.</summary>
public sealed class SkinnedMeshRenderer : Renderer
{
    /// <summary>The height of the bounds in pixels from which the fine mesh is drawn. The figure itself is little more than half as high.</summary>
    private const float FineMeshPixels = 390;

    /// <summary>The height from which orthographic cameras draw the fine mesh. Their 2D scenes show few figures, and corners stand out there.</summary>
    private const float FineMeshPixelsIn2D = 230;

    /// <summary>The fraction of that height below which the fine mesh is no longer drawn, so that the meshes do not alternate at the limit.</summary>
    private const float Hysteresis = 0.9f;

    private bool _isLarge;

    public Mesh? SharedMesh { get; set; }

    /// <summary>A mesh with more triangles, which is drawn while the figure is large on the screen; null if there is none.</summary>
    public Mesh? FineMesh { get; set; }

    /// <summary>Creates <see cref="FineMesh"/> when it is first needed, for meshes that are built while the program runs.</summary>
    public Func<Mesh?>? FineMeshBuilder { get; set; }

    /// <summary>The bones, in the order of the mesh's bind poses.</summary>
    public Transform?[] Bones { get; set; } = [];

    /// <summary>The bone that the local bounds move with; null uses the renderer's own object.</summary>
    public Transform? RootBone { get; set; }

    /// <summary>The bounds in the root bone's space, with room for the usual movements; if empty, the mesh's bounds are used.</summary>
    public Bounds LocalBounds { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (LocalBounds.Size == Vector3.Zero && SharedMesh != null)
                return SharedMesh.Bounds.Transformed(Transform.ToWorld);
            return LocalBounds.Transformed((RootBone.Exists() ? RootBone : Transform).ToWorld);
        }
    }

    /// <summary>The bounds of the current pose. An animation can move the mesh out of <see cref="Bounds"/>, for example when a child gets out of bed.</summary>
    internal Bounds PosedBounds
    {
        get
        {
            if (!SharedMesh.Exists())
                return Bounds;
            Bounds? all = null;
            var bounds = SharedMesh.BoneBounds;
            for (var i = 0; i < bounds.Length && i < Bones.Length; i++)
            {
                if (bounds[i] is not { } atRest)
                    continue;
                var posed = atRest.Transformed(SharedMesh.BindPoses[i] * PoseOf(Bones[i]));
                all = all?.With(posed) ?? posed;
            }

            return all ?? Bounds;
        }
    }

    internal override void Collect(DrawList list)
    {
        if (!SharedMesh.Exists())
            return;
        var mesh = MeshFor(list);
        var count = Math.Min(Bones.Length, mesh.BindPoses.Length);
        if (count == 0)
        {
            AddMesh(list, mesh, Transform.ToWorld);
            return;
        }

        var isMirrored = WriteBones(list.AddBones(count, out var first), mesh.BindPoses);
        var before = list.Count;
        AddMesh(list, mesh, Matrix4x4.Identity);
        for (var i = before; i < list.Count; i++)
        {
            ref var item = ref list.Item(i);
            item.FirstBone = first;
            item.IsMirrored = isMirrored;
        }
    }

    /// <summary>Chooses between the shared and the fine mesh.</summary>
    private Mesh MeshFor(DrawList list)
    {
        if (FineMesh == null && FineMeshBuilder == null)
            return SharedMesh!;
        var bounds = Bounds;
        var pixels = bounds.Size.Y * list.PixelsPerMetre(bounds.Centre);
        if (pixels == 0)
            return SharedMesh!;
        var limit = list.Camera.Orthographic ? FineMeshPixelsIn2D : FineMeshPixels;
        _isLarge = pixels > (_isLarge ? limit * Hysteresis : limit);
        if (_isLarge)
            FineMesh ??= FineMeshBuilder?.Invoke();
        return _isLarge && FineMesh.Exists() ? FineMesh : SharedMesh!;
    }

    /// <summary>Writes each bone matrix as the three rows that the shader reads, and returns whether the skeleton is mirrored.</summary>
    private bool WriteBones(Span<Vector4> rows, Matrix4x4[] bindPoses)
    {
        var isMirrored = false;
        for (var i = 0; i * 3 < rows.Length; i++)
        {
            var toWorld = bindPoses[i] * PoseOf(Bones[i]);
            if (i == 0)
                isMirrored = toWorld.GetDeterminant() < 0;
            rows[i * 3] = new Vector4(toWorld.M11, toWorld.M21, toWorld.M31, toWorld.M41);
            rows[i * 3 + 1] = new Vector4(toWorld.M12, toWorld.M22, toWorld.M32, toWorld.M42);
            rows[i * 3 + 2] = new Vector4(toWorld.M13, toWorld.M23, toWorld.M33, toWorld.M43);
        }

        return isMirrored;
    }

    private Matrix4x4 PoseOf(Transform? bone) => (bone.Exists() ? bone : Transform).ToWorld;
}
