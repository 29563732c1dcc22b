using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Models;

/// <summary>Builds the mesh of a model, with baked ambient occlusion and, for a model with a rig, bone weights.</summary>
internal sealed partial class MeshBuilder
{
    public const string HeadJoint = "head";

    /// <summary>The factor on the triangle budget of the head's parts in a fine mesh. Corners are most visible on its large, round outline.</summary>
    private const float HeadFineness = 4;

    /// <summary>The factor on the triangle budget of all other parts in a fine mesh.</summary>
    private const float BodyFineness = 2.5f;

    /// <summary>The reach below which a shape counts as small.</summary>
    private const float SmallShapeMetres = 0.3f;

    // The shares of the ambient occlusion that small and large shapes get.
    private const float SmallShapeOcclusion = 0.45f;
    private const float LargeShapeOcclusion = 0.12f;

    // Positions are rounded to 1/8192 m and normals and weights to 1/1024, which makes them easier to compress.
    private const float PositionSteps = 8192;
    private const float ValueSteps = 1024;

    /// <summary>The smallest length of a normal that holds the ambient occlusion, since a normal of length 0 has no direction.</summary>
    private const float MinNormalLength = 0.05f;

    private readonly Model _model;
    private readonly bool _isFine;
    private readonly AmbientOcclusion _occlusion;
    private readonly SkinWeights _skin;
    private readonly BorderLines _borders = new();
    private readonly List<Vector3> _positions = [];
    private readonly List<Vector3> _normals = [];
    private readonly List<Vector2> _uvs = [];
    private readonly List<BoneWeight> _weights = [];
    private readonly List<int> _triangles = [];

    private MeshBuilder(Model model, bool isFine)
    {
        _model = model;
        _isFine = isFine;
        _occlusion = new AmbientOcclusion(model);
        _skin = new SkinWeights(model);
    }

    /// <param name="name">The name of the mesh.</param>
    /// <param name="isFine">Whether to build the mesh with more triangles, for figures that are large on the screen.</param>
    public static Mesh Build(Model model, string name, bool isFine = false)
    {
        var builder = new MeshBuilder(model, isFine);
        foreach (var part in model.Parts)
            builder.AddPart(part);
        // The highest sheet comes first, so that the depth test rejects the covered pixels of the lower ones before they are shaded.
        foreach (var sheet in model.Sheets.Where(static sheet => sheet.Picture == null).OrderByDescending(static sheet => sheet.Height))
            builder.AddSheet(sheet);
        foreach (var patch in model.Patches)
            builder.AddPatch(patch);
        foreach (var eye in PatchMesh.EyesOf(model))
            builder.AddClosedEye(eye);
        return builder.Finish(name);
    }

    private void AddPart(Part part)
    {
        if (PrimitiveMesher.TryMesh(part, _model) is { } triangles)
            AddPrimitives(part, triangles);
        else
            AddBlendedSurface(part);
    }

    private void AddPrimitives(Part part, List<MeshCorner[]> triangles)
    {
        // Interpolation would smear the occlusion at a corner across a whole flat face, so large faces get less of it.
        var occlusionShare = part.Shapes.Max(static shape => shape.Reach) < SmallShapeMetres ? SmallShapeOcclusion : LargeShapeOcclusion;
        var indices = new Dictionary<MeshCorner, int>();
        foreach (var corner in triangles.SelectMany(static triangle => triangle))
        {
            if (indices.TryAdd(corner, _positions.Count))
            {
                var light = float.Lerp(1, _occlusion.LightAt(corner.Position, corner.Normal), occlusionShare);
                AddVertex(corner.Position, corner.Normal, _model.Palette.UvOf(part.Colour, light), part.Shapes);
            }

            _triangles.Add(indices[corner]);
        }
    }

    private void AddBlendedSurface(Part part)
    {
        var surface = Simplifier.Simplify(SurfaceNet.Of(part), part, _model, _borders, (int)(part.Triangles * FinenessOf(part)));
        var indices = new Dictionary<(int Point, Vector3 Normal, Vector2 PrintUv), int>();
        foreach (var (a, b, c) in surface.Triangles)
        {
            var p = surface.Points[a];
            var q = surface.Points[b];
            var r = surface.Points[c];
            var centre = (p + q + r) / 3;
            var faceNormal = Vector3.Normalize(Vector3.Cross(q - p, r - p));
            var isBehind = faceNormal.Z < 0;
            _triangles.Add(VertexOf(a, NormalAt(part, p, centre, faceNormal), centre, isBehind));
            _triangles.Add(VertexOf(b, NormalAt(part, q, centre, faceNormal), centre, isBehind));
            _triangles.Add(VertexOf(c, NormalAt(part, r, centre, faceNormal), centre, isBehind));
        }

        int VertexOf(int point, Vector3 normal, Vector3 centre, bool isBehind)
        {
            var position = surface.Points[point];
            var printUv = part.Print == PrintKind.None ? Vector2.Zero : PrintArea.UvOf(position, centre, isBehind, part.Print);
            if (indices.TryGetValue((point, normal, printUv), out var known))
                return known;
            var added = _positions.Count;
            var light = _occlusion.LightAt(position, normal);
            // The palette has darker rows for the occlusion, but a printed picture has none, so the length of the normal holds it.
            if (part.Print == PrintKind.None)
                AddVertex(position, normal, _model.Palette.UvOf(part.Colour, light), part.Shapes);
            else
                AddVertex(position, normal * MathF.Max(light, MinNormalLength), printUv, part.Shapes);
            indices[(point, normal, printUv)] = added;
            return added;
        }
    }

    private float FinenessOf(Part part)
    {
        if (!_isFine)
            return 1;
        var joint = part.Shapes[0].Joint;
        while (joint != null && joint != HeadJoint)
            joint = _model.Rig!.ParentOf(joint);
        return joint == HeadJoint ? HeadFineness : BodyFineness;
    }

    private void AddSheet(Sheet sheet)
    {
        var colour = _model.Palette.UvOf(sheet.Colour, light: 1);
        var indices = new Dictionary<MeshCorner, int>();
        foreach (var corner in SheetSurface.Of(sheet, SheetOutline.Visible(sheet, _model.Sheets), []).SelectMany(static triangle => triangle))
        {
            if (indices.TryAdd(corner, _positions.Count))
                AddVertex(corner.Position, corner.Normal, colour, sheet.Shapes);
            _triangles.Add(indices[corner]);
        }
    }

    private void AddVertex(Vector3 position, Vector3 normal, Vector2 uv, IReadOnlyList<Shape> shapes)
    {
        _positions.Add(position);
        _normals.Add(normal);
        _uvs.Add(uv);
        if (_model.Rig != null)
            _weights.Add(_skin.At(position, shapes));
    }

    /// <summary>The normal at the corner of a triangle.</summary>
    /// <remarks>Where a large flat face ends in a small round edge, the normal of the edge would change the shading of the whole face.</remarks>
    private static Vector3 NormalAt(Part part, Vector3 corner, Vector3 centre, Vector3 faceNormal)
    {
        // The smallest cosines of the angle to the face's normal at which the corner counts as aligned, and the surface beside it as flat.
        const float AlignedCosine = 0.98f;
        const float FlatCosine = 0.998f;
        const float ShareOfWayToCentre = 0.15f;
        var normal = part.Normal(corner);
        if (Vector3.Dot(normal, faceNormal) > AlignedCosine)
            return normal;
        var normalBeside = part.Normal(Vector3.Lerp(corner, centre, ShareOfWayToCentre));
        return Vector3.Dot(normalBeside, faceNormal) < FlatCosine ? normal : faceNormal;
    }

    internal static Vector3 RoundedPosition(Vector3 position) => Vector3.Round(position * PositionSteps) / PositionSteps;

    internal static Vector3 RoundedNormal(Vector3 normal) => Vector3.Round(normal * ValueSteps) / ValueSteps;

    private static BoneWeight Rounded(BoneWeight weight)
    {
        var second = RoundedShare(weight.Weight1);
        var third = RoundedShare(weight.Weight2);
        var fourth = RoundedShare(weight.Weight3);
        return weight with { Weight0 = 1 - second - third - fourth, Weight1 = second, Weight2 = third, Weight3 = fourth };

        static float RoundedShare(float share) => MathF.Round(share * ValueSteps) / ValueSteps;
    }

    private Mesh Finish(string name)
    {
        var mesh = new Mesh(name)
        {
            Positions = [.. _positions.Select(RoundedPosition)],
            Normals = [.. _normals.Select(RoundedNormal)],
            Uvs = [.. _uvs],
            BoneWeights = [.. _weights.Select(Rounded)],
            BindPoses = [.. _model.Joints.Select(joint => Matrix4x4.CreateTranslation(-_model.Rig!.Joints[joint].Rest))],
            Triangles = [[.. _triangles]],
        };
        mesh.Apply();
        return mesh;
    }
}
