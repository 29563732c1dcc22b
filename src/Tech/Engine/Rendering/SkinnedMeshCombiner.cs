/*
 * Merges the skinned renderers below one object into a single mesh on the physical's own scene
 * object, and hides the originals meanwhile. Enable collects the parts, deactivates their objects,
 * then builds the material list, the bones and the mesh from that same list of parts. Its order is
 * what ties them together: vertex and bone offsets in Combine have to match the slots that BonesOf
 * fills, and submeshes follow Materials. Disable shows the parts again but leaves the combined
 * mesh in place until the next Enable. A static list lets all combiners be switched together.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Batching;

/// <summary>Draws the parts of a character as one mesh, with one draw call for each material.</summary>
/// <remarks>Disable it before parts change and enable it afterwards. Each part needs normals and one UV for each vertex.</remarks>
public sealed class SkinnedMeshCombiner
{
    /// <summary>The factor by which the bounds are enlarged to allow for animation.</summary>
    private const float BoundsMargin = 1.5f;

    /// <summary>
    /// Holds each combiner from its construction until its physical is deleted. List.ForEach throws
    /// if the list changes while it runs, so enabling or disabling must not create or delete
    /// combiners.
    /// </summary>
    private static readonly List<SkinnedMeshCombiner> Combiners = [];

    private readonly Physical _physical;
    private readonly SceneObject _parentObject;
    private readonly Transform? _lightProbeAnchorOverride;
    private readonly Transform? _rootBone;
    private readonly SkinnedMeshRenderer[]? _excludedRenderers;
    private readonly List<SceneObject> _hiddenObjects = [];

    /// <param name="physical">The physical that carries the combined mesh and owns the combiner.</param>
    /// <param name="parentObject">The root of the renderers to combine.</param>
    public SkinnedMeshCombiner(
        Physical physical, SceneObject parentObject,
        Transform? lightProbeAnchorOverride = null, Transform? rootBone = null, SkinnedMeshRenderer[]? excludedRenderers = null)
    {
        _physical = physical;
        _parentObject = parentObject;
        _lightProbeAnchorOverride = lightProbeAnchorOverride;
        _rootBone = rootBone;
        _excludedRenderers = excludedRenderers;
        Combiners.Add(this);
        // Without this, the static list would keep the combiner and its scene references alive
        // after the physical is gone.
        physical.Deleted += _ => Combiners.Remove(this);
    }

    /// <summary>Material i belongs to submesh i of the combined mesh.</summary>
    public List<Material?> Materials { get; private set; } = [];

    public bool Enabled { get; private set; }

    /// <summary>Draws the combined mesh.</summary>
    public SkinnedMeshRenderer FinalRenderer { get; private set; } = null!;

    public static void EnableAll() => Combiners.ForEach(static combiner =>
    {
        // Enable logs an error for a combiner that is already enabled, so those are skipped here.
        if (!combiner.Enabled)
            combiner.Enable();
    });

    public static void DisableAll() => Combiners.ForEach(static combiner => combiner.Disable());

    public void Enable()
    {
        if (Enabled)
        {
            Log.Error($"can't enable combiner when already combined! {_physical.SceneObject}");
            return;
        }

        Enabled = true;
        // The renderer is added on the first Enable and reused later; until then FinalRenderer is
        // null.
        FinalRenderer ??= AddRenderer();
        var parts = FindParts();
        // The objects are remembered because Disable must reactivate these very ones, even if the
        // hierarchy has changed since.
        parts.ForEach(part => _hiddenObjects.Add(part.SceneObject));
        _hiddenObjects.ForEach(static hidden => hidden.Active = false);

        // These are the meshes that an earlier Enable or the fine mesh builder made. They must go
        // before the properties are overwritten, which would lose the references to them.
        FinalRenderer.SharedMesh?.Destroy();
        FinalRenderer.FineMesh?.Destroy();
        // Parts with materials A, B and A yield two entries, so the first and third part share a
        // submesh. This must precede Combine, which looks up each part's material here.
        Materials = [.. parts.Select(static part => part.SharedMaterial).Distinct()];
        FinalRenderer.Bones = BonesOf(parts);
        FinalRenderer.SharedMesh = Combine(parts, static part => part.SharedMesh!);
        // The builder keeps this list of parts but reads Materials when it runs, so both are
        // replaced together on each Enable. Bones is laid out by the shared meshes, so a part's
        // fine mesh needs the same number of bind poses as its shared mesh.
        FinalRenderer.FineMesh = null;
        // Few avatars are ever seen up close, so their fine meshes are combined only when needed.
        FinalRenderer.FineMeshBuilder = parts.Exists(static part => part.FineMesh != null)
            ? () => Combine(parts, static part => part.FineMesh ?? part.SharedMesh!)
            : null;
        FinalRenderer.ProbeAnchor = _lightProbeAnchorOverride ?? FinalRenderer.ProbeAnchor;
        FinalRenderer.RootBone = _rootBone ?? FinalRenderer.RootBone;
        // The list is refilled in the order of Materials, so that each material meets its own
        // submesh.
        FinalRenderer.SharedMaterials.Clear();
        Materials.ForEach(FinalRenderer.SharedMaterials.Add);
        FinalRenderer.Enabled = true;
    }

    public void Disable()
    {
        // This also covers a combiner that was never enabled, whose FinalRenderer is still null.
        if (!Enabled)
            return;
        Enabled = false;
        foreach (var hidden in _hiddenObjects)
            hidden.Active = true;
        _hiddenObjects.Clear();
        FinalRenderer.Enabled = false;
    }

    private SkinnedMeshRenderer AddRenderer()
    {
        var parent = _physical.SceneObject;
        Assert.True(
            parent.Get<SkinnedMeshRenderer>() == null,
            "The skinned mesh combiner can't work with an existing skinned mesh renderer on the parent object: {0}",
            parent);
        return parent.Add<SkinnedMeshRenderer>();
    }

    private List<SkinnedMeshRenderer> FindParts()
    {
        var parts = _parentObject.GetBelow<SkinnedMeshRenderer>();
        // The combiner's own renderer may lie below the parent object and would otherwise be
        // merged into itself. Dropping parts without a mesh is what allows the later uses of
        // SharedMesh to assume one.
        parts.RemoveAll(part => part == FinalRenderer || part.SharedMesh == null || _excludedRenderers?.Contains(part) == true);
        return parts;
    }

    private Mesh CreateEmptyMesh(int vertices, int poses) => new(_physical.SceneObject.Name + "_combined")
    {
        Positions = new Vector3[vertices],
        Normals = new Vector3[vertices],
        Uvs = new Vector2[vertices],
        Colors = new Color[vertices],
        BoneWeights = new BoneWeight[vertices],
        BindPoses = new Matrix4x4[poses],
    };

    /// <summary>
    /// Appends the parts one after another, with running totals as offsets. If the first part has
    /// 100 vertices and 20 bind poses, corner 5 of the second becomes 105 and its bone 3 becomes
    /// 23.
    /// </summary>
    private Mesh Combine(List<SkinnedMeshRenderer> parts, Func<SkinnedMeshRenderer, Mesh> meshOf)
    {
        var mesh = CreateEmptyMesh(parts.Sum(part => meshOf(part).Positions.Length), parts.Sum(part => meshOf(part).BindPoses.Length));
        List<List<int>> triangles = [.. Materials.Select(static _ => new List<int>())];
        var vertex = 0;
        var bone = 0;
        foreach (var part in parts)
        {
            var source = meshOf(part);
            // A part's whole mesh goes under its one SharedMaterial, even if the source has
            // several submeshes.
            AddTriangles(triangles[Materials.IndexOf(part.SharedMaterial)], source, vertex);
            AddWeights(mesh.BoneWeights.AsSpan(vertex), source.BoneWeights, bone);
            source.Positions.CopyTo(mesh.Positions, vertex);
            source.Normals.CopyTo(mesh.Normals, vertex);
            source.Uvs.CopyTo(mesh.Uvs, vertex);
            // A mesh without colours is filled with white, because the new array holds default
            // values instead.
            if (source.Colors.Length > 0)
                source.Colors.CopyTo(mesh.Colors, vertex);
            else
                mesh.Colors.AsSpan(vertex, source.Positions.Length).Fill(Color.White);
            source.BindPoses.CopyTo(mesh.BindPoses, bone);
            vertex += source.Positions.Length;
            bone += source.BindPoses.Length;
        }

        mesh.Triangles = [.. triangles.ConvertAll(static list => list.ToArray())];
        mesh.Apply();
        // Growth is about the centre: a side of length 2 becomes 3, half a unit more at each end.
        mesh.Bounds = Bounds.FromCentre(mesh.Bounds.Centre, mesh.Bounds.Size * BoundsMargin);
        return mesh;
    }

    /// <summary>
    /// Reserves one slot per bind pose, not per bone, to keep step with the offsets in Combine. A
    /// part with 3 bones and 5 bind poses leaves two null slots, and the next part starts at slot
    /// 5; surplus bones are dropped.
    /// </summary>
    private static Transform?[] BonesOf(List<SkinnedMeshRenderer> parts)
    {
        var bones = new Transform?[parts.Sum(static part => part.SharedMesh!.BindPoses.Length)];
        var first = 0;
        foreach (var part in parts)
        {
            var count = part.SharedMesh!.BindPoses.Length;
            part.Bones.AsSpan(0, Math.Min(part.Bones.Length, count)).CopyTo(bones.AsSpan(first));
            first += count;
        }

        return bones;
    }

    private static void AddTriangles(List<int> target, Mesh source, int firstVertex)
    {
        foreach (var list in source.Triangles)
        {
            target.EnsureCapacity(target.Count + list.Length);
            foreach (var corner in list)
                target.Add(corner + firstVertex);
        }
    }

    /// <summary>
    /// The target span starts at the part's first vertex. Shifted indices must fit in a ushort,
    /// which limits the combined mesh to 65,536 bind poses.
    /// </summary>
    private static void AddWeights(Span<BoneWeight> target, BoneWeight[] weights, int firstBone)
    {
        for (var i = 0; i < weights.Length; i++)
        {
            var weight = weights[i];
            target[i] = weight with
            {
                Bone0 = (ushort)(weight.Bone0 + firstBone),
                Bone1 = (ushort)(weight.Bone1 + firstBone),
                Bone2 = (ushort)(weight.Bone2 + firstBone),
                Bone3 = (ushort)(weight.Bone3 + firstBone),
            };
        }
    }
}
