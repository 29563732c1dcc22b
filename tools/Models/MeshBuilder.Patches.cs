using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

// Patches, among them eyes and mouths that open and shut.
internal sealed partial class MeshBuilder
{
    public const string EyesJoint = "eyes";
    public const string MouthJoint = "mouth";

    /// <summary>The vertical scale of the eyes' joint in the pose "EyesShut" of all rigs.</summary>
    private const float ShutEyeScale = -0.25f;

    /// <summary>The horizontal and vertical scale of the mouth's joint in the pose "MouthOpen" of all rigs.</summary>
    private const float OpenMouthScale = 12;

    /// <summary>A point of a patch that moves farther than this misses the parts below, in metres.</summary>
    private const float MaxPatchDistance = 100;

    /// <summary>The eyes are the tallest upright ovals on the eyes' joint.</summary>
    private static IEnumerable<Patch> EyesOf(Model model)
    {
        var ovals = model.Patches.Where(static patch => patch is { Joint: EyesJoint, Form: PatchForm.Oval } && patch.HalfSize.Y > patch.HalfSize.X).ToList();
        return ovals.Where(patch => patch.HalfSize.Y == ovals.Max(static oval => oval.HalfSize.Y));
    }

    private void AddPatch(Patch patch)
    {
        switch (patch.Form)
        {
            case PatchForm.Rectangle:
                AddRectangle(patch);
                break;
            case PatchForm.Oval:
                AddOval(patch);
                break;
            default:
                AddMouthPiece(patch);
                break;
        }
    }

    private void AddRectangle(Patch patch)
    {
        // A fine head is rounder, and would show through the long edges of a coarse patch.
        var columns = _isFine ? 12 : 6;
        var rows = _isFine ? 6 : 3;
        var first = _positions.Count;
        for (var row = 0; row <= rows; row++)
            for (var column = 0; column <= columns; column++)
                AddPatchVertex(patch, new Vector2(column * 2f / columns - 1, row * 2f / rows - 1));
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var corner = first + row * (columns + 1) + column;
                var above = corner + columns + 1;
                _triangles.AddRange([corner, above, above + 1, corner, above + 1, corner + 1]);
            }
    }

    private void AddOval(Patch patch)
    {
        const float RingMetres = 0.065f;
        const int MaxRings = 3;
        var radius = MathF.Max(patch.HalfSize.X, patch.HalfSize.Y);
        var sides = SidesOf(radius);
        var rings = Math.Clamp((int)MathF.Ceiling(radius / RingMetres), 1, MaxRings);
        var centre = _positions.Count;
        AddPatchVertex(patch, Vector2.Zero);
        for (var ring = 1; ring <= rings; ring++)
            for (var i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * i / sides);
                AddPatchVertex(patch, new Vector2(sin, cos) * ring / rings);
            }

        for (var i = 0; i < sides; i++)
        {
            var here = centre + 1 + i;
            var next = centre + 1 + (i + 1) % sides;
            _triangles.AddRange([centre, here, next]);
            for (var ring = 1; ring < rings; ring++)
            {
                _triangles.AddRange([here, here + sides, next + sides, here, next + sides, next]);
                here += sides;
                next += sides;
            }
        }
    }

    /// <summary>The number of corners with which an oval of a radius in metres still looks round.</summary>
    private int SidesOf(float radius)
    {
        var sides = radius switch
        {
            < 0.03f => 8,
            < 0.055f => 12,
            _ => 16,
        };
        return _isFine ? 2 * sides : sides;
    }

    /// <summary>Adds the smile, the opening or the tongue of a mouth.</summary>
    /// <remarks>
    /// The opening and the tongue are stored so small that the smile covers them. Opening the mouth scales their joint, which lies in the middle
    /// of the smile.
    /// </remarks>
    private void AddMouthPiece(Patch patch)
    {
        var first = _positions.Count;
        var segments = _isFine ? MouthOutline.FineSegments : MouthOutline.CoarseSegments;
        foreach (var (lower, upper) in MouthOutline.Of(patch.Form, patch.HalfSize.X / patch.HalfSize.Y, segments))
        {
            AddPatchVertex(patch, lower);
            AddPatchVertex(patch, upper);
        }

        AddStrip(first);
        if (patch.Joint != MouthJoint)
            return;

        var joint = _skin.RestOf(MouthJoint);
        var shrink = new Vector3(1 / OpenMouthScale, 1 / OpenMouthScale, 1);
        for (var i = first; i < _positions.Count; i++)
        {
            _positions[i] = joint + (_positions[i] - joint) * shrink;
            _normals[i] = Vector3.Normalize(_normals[i] * shrink);
        }
    }

    /// <summary>Adds the arc that replaces an eye while it is shut.</summary>
    /// <remarks>
    /// The arc is stored upside down, and so is culled as a back face. Shutting the eyes scales their joint by a negative factor, which turns
    /// the arc to the front and the open eye to the back.
    /// </remarks>
    private void AddClosedEye(Patch eye)
    {
        // The measures are shares of the eye's half width and half height.
        const float HalfThickness = 0.11f;
        const float ThicknessAtEnds = 0.6f;
        const float ArcHalfWidth = 0.88f;
        const float ArcHeight = 0.5f;
        const float ArcBottom = -0.35f;
        // The arc is a half circle without this share at each end.
        const float MissingShare = 0.1f;
        var segments = _isFine ? 14 : 7;
        var first = _positions.Count;
        for (var i = 0; i <= segments; i++)
        {
            var (up, right) = MathF.SinCos(float.Lerp(1 - MissingShare, MissingShare, (float)i / segments) * MathF.PI);
            var centre = new Vector2(right * ArcHalfWidth, up * ArcHeight + ArcBottom);
            var isEnd = i == 0 || i == segments;
            var across = new Vector2(right * eye.HalfSize.Y / eye.HalfSize.X, up) * (isEnd ? HalfThickness * ThicknessAtEnds : HalfThickness);
            AddPatchVertex(eye, centre - across);
            AddPatchVertex(eye, centre + across);
        }

        AddStrip(first);
        var jointHeight = _skin.RestOf(EyesJoint).Y;
        for (var i = first; i < _positions.Count; i++)
        {
            _positions[i] = _positions[i] with { Y = jointHeight + (_positions[i].Y - jointHeight) / ShutEyeScale };
            if (eye.Colour == null)
                _uvs[i] = FacePainter.DarkOfEye;
        }
    }

    /// <summary>Adds the triangles between pairs of a lower and an upper vertex, from the given one to the last.</summary>
    private void AddStrip(int first)
    {
        for (var corner = first; corner + 3 < _positions.Count; corner += 2)
            _triangles.AddRange([corner, corner + 1, corner + 3, corner, corner + 3, corner + 2]);
    }

    /// <summary>Projects a point of a patch onto the parts below, and adds it as a vertex.</summary>
    /// <param name="point">The point on the patch, from -1 to 1 in both directions.</param>
    private void AddPatchVertex(Patch patch, Vector2 point)
    {
        const int MaxSteps = 60;
        const float CloseEnough = 0.0002f;

        // Shorter than the distance, which is only an approximation, so that no step ends below the surface.
        const float StepShare = 0.9f;
        var direction = Vector3.Transform(Vector3.UnitZ, patch.Rotation);
        var position = patch.Centre + Vector3.Transform(new Vector3(point * patch.HalfSize, 0), patch.Rotation);
        var nearest = patch.Below[0];
        for (var step = 0; step < MaxSteps; step++)
        {
            nearest = patch.Below.MinBy(part => part.Distance(position))!;
            var distance = nearest.Distance(position) - patch.Lift;
            if (distance < CloseEnough)
                break;
            position += direction * (distance * StepShare);
        }

        if (Vector3.Distance(position, patch.Centre) > MaxPatchDistance)
            throw new ContentException($"the patch at {patch.Centre} reaches beyond what it lies on");
        var normal = nearest.Normal(position);
        var uv = patch.Colour == null
            ? (point + Vector2.One) / 2
            : _model.Palette.UvOf(patch.Colour, _occlusion.LightAt(position, normal));
        // A patch without a joint of its own moves with the part below.
        var shapes = patch.Joint == null
            ? nearest.Shapes
            : [new Shape { Kind = ShapeKind.Ball, From = position, Size = Vector3.One, Joint = patch.Joint }];
        AddVertex(position, normal, uv, shapes);
    }
}
