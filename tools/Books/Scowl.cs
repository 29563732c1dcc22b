using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;

namespace WrenfoldTools.Books;

/// <summary>Slants the upper edges of an angry animal's eyes towards the nose.</summary>
internal static class Scowl
{
    // The shares of their height that the eyes keep beside the nose and at the temples.
    private const float InnerHeight = 0.3f;
    private const float OuterHeight = 1;

    private const float SamePlaceMetres = 0.001f;

    public static void Apply(PosedFigure figure, IEnumerable<PortraitPiece> pieces)
    {
        if (figure.RestOf(MeshBuilder.EyesJoint) is not { } joint)
            return;
        var up = Vector3.TransformNormal(Vector3.UnitY, figure.TransformOf(MeshBuilder.HeadJoint));
        foreach (var piece in pieces)
        {
            var bone = Array.FindIndex(piece.Mesh.BindPoses, pose => Vector3.Distance(-pose.Translation, joint) < SamePlaceMetres);
            if (bone >= 0)
                Slant(piece, [.. Enumerable.Range(0, piece.Positions.Length).Where(i => piece.Mesh.BoneWeights[i].Bone0 == bone)], up);
        }
    }

    /// <param name="vertices">The vertices that move with the eyes. The last ones are the arcs of the shut eyes, which are invisible.</param>
    private static void Slant(PortraitPiece piece, int[] vertices, Vector3 up)
    {
        var open = vertices.SkipLast(2 * PatchMesh.PointsOfFineShutEye).ToArray();
        var places = open.Select(i => piece.Mesh.Positions[i]).ToArray();
        var bottom = places.Min(static place => place.Y);
        var inner = places.Min(static place => MathF.Abs(place.X));
        var outer = places.Max(static place => MathF.Abs(place.X));
        foreach (var (i, place) in open.Zip(places))
        {
            var height = float.Lerp(InnerHeight, OuterHeight, (MathF.Abs(place.X) - inner) / (outer - inner));
            piece.Positions[i] -= up * ((place.Y - bottom) * (1 - height));
        }
    }
}
