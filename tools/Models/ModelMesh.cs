using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Turns a model into a mesh with baked shade and, on a rig, with bone weights.</summary>
internal sealed class ModelMesh
{
    public const string EyesJoint = "eyes";
    public const string MouthJoint = "mouth";

    /// <summary>The vertical scale of the eyes' joint in the rigs' pose "EyesShut".</summary>
    private const float ShutEyeScale = -0.25f;

    /// <summary>The horizontal and vertical scale of the mouth's joint in the rigs' pose "MouthOpen".</summary>
    private const float OpenMouthScale = 12;

    private const string HeadJoint = "head";

    /// <summary>How many times its usual triangles a part of a fine mesh may have: corners show first on the large, round outline of a head.</summary>
    private const float HeadFineness = 4;
    private const float BodyFineness = 2.5f;

    private const float SmallShapeMetres = 0.3f;

    /// <summary>Positions are rounded to 1/8192 m and the other values to 1/1024: zeros at the end of a number take no room in the pack.</summary>
    private const float PositionSteps = 8192;
    private const float ValueSteps = 1024;

    /// <summary>A normal without any length would have no direction either.</summary>
    private const float LeastOpenness = 0.05f;

    private readonly Model _model;
    private readonly bool _isFine;
    private readonly IReadOnlyList<Part> _around;
    private readonly float _reach;
    private readonly BorderLines _borders = new();
    private readonly List<Vector3> _positions = [];
    private readonly List<Vector3> _normals = [];
    private readonly List<Vector2> _uvs = [];
    private readonly List<BoneWeight> _weights = [];
    private readonly List<int> _triangles = [];

    private ModelMesh(Model model, bool isFine)
    {
        _model = model;
        _isFine = isFine;
        _around = [.. model.Parts, .. model.Beside];
        var solids = _around.SelectMany(static part => part.Shapes).Where(static shape => !shape.Cuts);
        var size = solids.Select(static shape => shape.Reach).DefaultIfEmpty(1).Max();
        _reach = Math.Clamp(size * 0.25f, 0.05f, 0.3f);
    }

    /// <param name="model">The model.</param>
    /// <param name="name">The name of the mesh.</param>
    /// <param name="isFine">Whether this is the mesh with more triangles, for figures that are large on the screen.</param>
    public static Mesh Build(Model model, string name, bool isFine = false)
    {
        var builder = new ModelMesh(model, isFine);
        foreach (var part in model.Parts)
            builder.Add(part);
        // The highest sheet comes first, so that the depth test rejects the covered pixels of the lower ones before they are shaded.
        foreach (var sheet in model.Sheets.Where(static sheet => sheet.Picture == null).OrderByDescending(static sheet => sheet.Height))
            builder.Add(sheet);
        foreach (var patch in model.Patches)
            builder.Add(patch);
        foreach (var eye in EyesOf(model))
            builder.AddClosedEye(eye);
        return builder.Finish(name);
    }

    /// <summary>The eyes are the tallest upright oval patches on the eyes' joint.</summary>
    private static IEnumerable<Patch> EyesOf(Model model)
    {
        var ovals = model.Patches.Where(static patch => patch is { Joint: EyesJoint, Form: PatchForm.Oval } && patch.Size.Y > patch.Size.X).ToList();
        return ovals.Where(patch => patch.Size.Y == ovals.Max(static oval => oval.Size.Y));
    }

    private void Add(Part part)
    {
        if (PrimitiveMesher.TryMesh(part, _model) is { } triangles)
            AddBuilt(part, triangles);
        else
            AddMelted(part);
    }

    private void AddBuilt(Part part, List<MeshCorner[]> triangles)
    {
        // The occlusion at a corner would smear across a whole flat face, so the larger the faces, the less of it is baked.
        var occlusion = part.Shapes.Max(static shape => shape.Reach) < SmallShapeMetres ? 0.45f : 0.12f;
        var indices = new Dictionary<MeshCorner, int>();
        foreach (var corner in triangles.SelectMany(static triangle => triangle))
        {
            if (indices.TryAdd(corner, _positions.Count))
            {
                var shade = float.Lerp(1, ShadeAt(corner.Position, corner.Normal), occlusion);
                Add(corner.Position, corner.Normal, _model.Palette.PlaceOf(part.Colour, shade), part.Shapes);
            }

            _triangles.Add(indices[corner]);
        }
    }

    private void AddMelted(Part part)
    {
        var surface = Simplifier.Simplify(SurfaceNet.Of(part), part, _model, _borders, (int)(part.Triangles * FinenessOf(part)));
        var numbers = new Dictionary<(int Point, Vector3 Normal, Vector2 Print), int>();
        foreach (var (a, b, c) in surface.Triangles)
        {
            var p = surface.Points[a];
            var q = surface.Points[b];
            var r = surface.Points[c];
            var middle = (p + q + r) / 3;
            var flat = Vector3.Normalize(Vector3.Cross(q - p, r - p));
            _triangles.Add(NumberOf(a, NormalAt(part, p, middle, flat), middle));
            _triangles.Add(NumberOf(b, NormalAt(part, q, middle, flat), middle));
            _triangles.Add(NumberOf(c, NormalAt(part, r, middle, flat), middle));
        }

        int NumberOf(int point, Vector3 normal, Vector3 middle)
        {
            var place = surface.Points[point];
            var print = part.Print == PrintKind.None ? Vector2.Zero : PrintArea.PlaceOf(place, middle, part.Print);
            if (numbers.TryGetValue((point, normal, print), out var number))
                return number;
            var shade = ShadeAt(place, normal);
            // A printed picture has no shades of its own, so the length of the normal holds them.
            if (part.Print == PrintKind.None)
                Add(place, normal, _model.Palette.PlaceOf(part.Colour, shade), part.Shapes);
            else
                Add(place, normal * MathF.Max(shade, LeastOpenness), print, part.Shapes);
            return numbers[(point, normal, print)] = _positions.Count - 1;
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

    private void Add(Sheet sheet)
    {
        var colour = _model.Palette.PlaceOf(sheet.Colour, 1);
        var indices = new Dictionary<MeshCorner, int>();
        foreach (var corner in SheetSurface.Of(sheet, SheetOutline.Visible(sheet, _model.Sheets), []).SelectMany(static triangle => triangle))
        {
            if (indices.TryAdd(corner, _positions.Count))
                Add(corner.Position, corner.Normal, colour, sheet.Shapes);
            _triangles.Add(indices[corner]);
        }
    }

    private void Add(Patch patch)
    {
        if (patch.Form is PatchForm.Smile or PatchForm.OpenMouth or PatchForm.Tongue)
        {
            AddMouthPiece(patch);
            return;
        }

        var first = _positions.Count;
        if (patch.Form == PatchForm.Oval)
        {
            var half = MathF.Max(patch.Size.X, patch.Size.Y);
            var sides = half < 0.03f ? 8 : half < 0.055f ? 12 : 16;
            if (_isFine)
                sides *= 2;
            var rings = Math.Clamp((int)MathF.Ceiling(half / 0.065f), 1, 3);
            AddPoint(patch, Vector2.Zero);
            for (var ring = 1; ring <= rings; ring++)
                for (var i = 0; i < sides; i++)
                {
                    var (sin, cos) = MathF.SinCos(MathF.Tau * i / sides);
                    AddPoint(patch, new Vector2(sin, cos) * ring / rings);
                }

            for (var i = 0; i < sides; i++)
            {
                var here = first + 1 + i;
                var next = first + 1 + (i + 1) % sides;
                _triangles.AddRange([first, here, next]);
                for (var ring = 1; ring < rings; ring++, here += sides, next += sides)
                    _triangles.AddRange([here, here + sides, next + sides, here, next + sides, next]);
            }

            return;
        }

        // A fine head is rounder, and would come through the long edges of a coarse patch.
        var columns = _isFine ? 12 : 6;
        var rows = _isFine ? 6 : 3;
        for (var row = 0; row <= rows; row++)
            for (var column = 0; column <= columns; column++)
                AddPoint(patch, new Vector2(column * 2f / columns - 1, row * 2f / rows - 1));
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var corner = first + row * (columns + 1) + column;
                var above = corner + columns + 1;
                _triangles.AddRange([corner, above, above + 1, corner, above + 1, corner + 1]);
            }
    }

    /// <remarks>
    /// What opens is stored so small that the smile covers it. Opening the mouth scales the joint, which lies in the middle of the smile.
    /// </remarks>
    private void AddMouthPiece(Patch patch)
    {
        var first = _positions.Count;
        foreach (var (lower, upper) in MouthOutline.Of(patch.Form, patch.Size.X / patch.Size.Y, _isFine ? 16 : 8))
        {
            AddPoint(patch, lower);
            AddPoint(patch, upper);
        }

        for (var corner = first; corner + 3 < _positions.Count; corner += 2)
            _triangles.AddRange([corner, corner + 1, corner + 3, corner, corner + 3, corner + 2]);
        if (patch.Joint != MouthJoint)
            return;

        var joint = _model.Rig!.Joints[_model.Joints[BoneOf(MouthJoint)]].Rest;
        var shrink = new Vector3(1 / OpenMouthScale, 1 / OpenMouthScale, 1);
        for (var i = first; i < _positions.Count; i++)
        {
            _positions[i] = joint + (_positions[i] - joint) * shrink;
            _normals[i] = Vector3.Normalize(_normals[i] * shrink);
        }
    }

    /// <summary>Adds the arc that shows in place of an eye while it is shut.</summary>
    /// <remarks>
    /// The arc is stored upside down, and so is culled as a back face. Shutting the eyes scales their joint by a negative factor, which turns
    /// the arc to the front and the open eye to the back.
    /// </remarks>
    private void AddClosedEye(Patch eye)
    {
        var segments = _isFine ? 14 : 7;
        const float HalfThickness = 0.11f;
        var jointHeight = _model.Rig!.Joints[_model.Joints[BoneOf(EyesJoint)]].Rest.Y;
        var first = _positions.Count;
        for (var i = 0; i <= segments; i++)
        {
            var (up, right) = MathF.SinCos(float.Lerp(0.9f, 0.1f, (float)i / segments) * MathF.PI);
            var centre = new Vector2(right * 0.88f, up * 0.5f - 0.35f);
            var across = new Vector2(right * eye.Size.Y / eye.Size.X, up) * (i == 0 || i == segments ? HalfThickness * 0.6f : HalfThickness);
            AddPoint(eye, centre - across);
            AddPoint(eye, centre + across);
        }

        for (var i = first; i < _positions.Count; i++)
        {
            _positions[i] = _positions[i] with { Y = jointHeight + (_positions[i].Y - jointHeight) / ShutEyeScale };
            if (eye.Colour == null)
                _uvs[i] = FacePainter.DarkOfEye;
        }

        for (var corner = first; corner < first + segments * 2; corner += 2)
            _triangles.AddRange([corner, corner + 1, corner + 3, corner, corner + 3, corner + 2]);
    }

    /// <summary>Lowers a point of a patch, from -1 to 1 either way, until it lies on the parts below.</summary>
    private void AddPoint(Patch patch, Vector2 at)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, patch.Turn);
        var place = patch.Centre + Vector3.Transform(new Vector3(at * patch.Size, 0), patch.Turn);
        var nearest = patch.Below[0];
        for (var step = 0; step < 60; step++)
        {
            nearest = patch.Below.MinBy(part => part.Distance(place))!;
            var distance = nearest.Distance(place) - patch.Lift;
            if (distance < 0.0002f)
                break;
            place += forward * (distance * 0.9f);
        }

        // What misses the parts flies on for ever, and would be drawn as a thread across the sky.
        if (Vector3.Distance(place, patch.Centre) > 100)
            throw new ContentException($"the patch at {patch.Centre} reaches beyond what it lies on");
        var normal = nearest.Normal(place);
        var uv = patch.Colour == null
            ? (at + Vector2.One) / 2
            : _model.Palette.PlaceOf(patch.Colour, ShadeAt(place, normal));
        // Without a joint of its own it moves with what it lies on.
        var shapes = patch.Joint == null ? nearest.Shapes : [new Shape { Kind = ShapeKind.Ball, From = place, Size = Vector3.One, Joint = patch.Joint }];
        Add(place, normal, uv, shapes);
    }

    private void Add(Vector3 place, Vector3 normal, Vector2 uv, IReadOnlyList<Shape> shapes)
    {
        _positions.Add(place);
        _normals.Add(normal);
        _uvs.Add(uv);
        if (_model.Rig != null)
            _weights.Add(WeightsAt(place, shapes));
    }

    /// <summary>The normal at the corner of a triangle.</summary>
    /// <remarks>Where a large flat face ends in a small round edge, the normal of the edge would bend the light on all of the face.</remarks>
    private static Vector3 NormalAt(Part part, Vector3 corner, Vector3 middle, Vector3 flat)
    {
        var normal = part.Normal(corner);
        if (Vector3.Dot(normal, flat) > 0.98f || Vector3.Dot(part.Normal(Vector3.Lerp(corner, middle, 0.15f)), flat) < 0.998f)
            return normal;
        return flat;
    }

    /// <summary>How open the space is above a place: 1 is free, 0 the depth of a fold.</summary>
    private float ShadeAt(Vector3 place, Vector3 normal)
    {
        const int Steps = 5;
        var closed = 0f;
        var weight = 1f;
        var all = 0f;
        for (var step = 1; step <= Steps; step++)
        {
            var height = _reach * step / Steps;
            var spot = place + normal * height;
            var free = _model.StandsOnGround ? MathF.Max(spot.Y, 0) : height;
            foreach (var part in _around)
                free = MathF.Min(free, part.Distance(spot));
            closed += weight * Math.Clamp((height - free) / height, 0, 1);
            all += weight;
            weight *= 0.75f;
        }

        return 1 - closed / all * _model.ShadowStrength;
    }

    private BoneWeight WeightsAt(Vector3 place, IReadOnlyList<Shape> shapes)
    {
        Span<float> shares = stackalloc float[_model.Joints.Count];
        foreach (var shape in shapes)
        {
            if (shape.Cuts || shape.Joint == null)
                continue;
            var distance = MathF.Max(shape.Distance(place), 0) + 0.025f;
            var share = 1 / (distance * distance * distance * distance);
            // The last stretch of a limb already leans towards the next joint.
            var passed = Math.Clamp((shape.Along(place) - 0.5f) * 2, 0, 1) / 2;
            shares[BoneOf(shape.Joint)] += share * (1 - passed);
            shares[BoneOf(shape.LastJoint ?? shape.Joint)] += share * passed;
        }

        Span<(int Bone, float Share)> best = stackalloc (int, float)[4];
        best.Clear();
        var sum = 0f;
        for (var rank = 0; rank < best.Length; rank++)
        {
            for (var bone = 0; bone < shares.Length; bone++)
            {
                if (shares[bone] > best[rank].Share)
                    best[rank] = (bone, shares[bone]);
            }

            if (best[rank].Share > 0)
                shares[best[rank].Bone] = 0;
            sum += best[rank].Share;
        }

        return new BoneWeight(
            (ushort)best[0].Bone, best[0].Share / sum, (ushort)best[1].Bone, best[1].Share / sum,
            (ushort)best[2].Bone, best[2].Share / sum, (ushort)best[3].Bone, best[3].Share / sum);
    }

    private int BoneOf(string joint)
    {
        for (var i = 0; i < _model.Joints.Count; i++)
        {
            if (_model.Rig!.Joints[_model.Joints[i]].Name == joint)
                return i;
        }

        throw new KeyNotFoundException($"there is no joint \"{joint}\"");
    }

    private static Vector3 Rounded(Vector3 value, float steps) => Vector3.Round(value * steps) / steps;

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
            Positions = [.. _positions.Select(static position => Rounded(position, PositionSteps))],
            Normals = [.. _normals.Select(static normal => Rounded(normal, ValueSteps))],
            Uvs = [.. _uvs],
            BoneWeights = [.. _weights.Select(Rounded)],
            BindPoses = [.. _model.Joints.Select(joint => Matrix4x4.CreateTranslation(-_model.Rig!.Joints[joint].Rest))],
            Triangles = [[.. _triangles]],
        };
        mesh.Apply();
        return mesh;
    }
}
