using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;

namespace WrenfoldTools.Books;

/// <summary>Turns the smile of an unhappy animal upside down, and its open mouth into an oval.</summary>
/// <remarks>
/// The mouth of an animal consists of three strips of vertices, one after the other: the opening and the tongue, which only the pose of the open
/// mouth enlarges, and the smile.
/// </remarks>
internal static class Frown
{
    /// <summary>The number of vertices of each strip in the fine mesh that portraits use: a lower and an upper one at each end of a segment.</summary>
    private const int StripLength = 2 * (MouthOutline.FineSegments + 1);

    /// <summary>The greatest distance of the opening and the tongue from the joint while the mouth is shut, in metres.</summary>
    private const float ShutRadius = 0.02f;

    /// <summary>The distance by which the strips move forward, so that the curved muzzle does not hide them, in metres.</summary>
    private const float Lift = 0.007f;

    /// <summary>The height of the corners of the smile above its middle, as a share of half the mouth's height.</summary>
    private const float CornerHeight = 1 - MouthOutline.SmileMiddle;

    /// <summary>The distance by which the mouth of a bowed head is higher, as a share of half the mouth's height.</summary>
    private const float BowedRise = 0.7f;

    // The width and the height of an open mouth, which is an oval, compared with the width of a laughing one.
    private const float OpenWidth = 0.42f;
    private const float OpenHeight = 0.36f;

    /// <summary>The distance by which the flat oval moves forward, so that the muzzle does not hide its middle, in metres.</summary>
    private const float OvalLift = 0.022f;

    /// <exception cref="FormatException">The figure has a mouth, but its strips were not found.</exception>
    public static void Apply(PosedFigure figure, IEnumerable<PortraitPiece> pieces, bool hangsHead)
    {
        if (figure.RestOf(MeshBuilder.MouthJoint) is not { } rest || !Matrix4x4.Invert(figure.TransformOf(MeshBuilder.HeadJoint), out var toHead))
            return;
        var joint = Vector3.Transform(figure.PositionOf(MeshBuilder.MouthJoint), toHead);
        var isFound = false;
        foreach (var piece in pieces)
        {
            if (FirstVertexOfMouth(piece, rest) is not { } first)
                continue;
            isFound = true;
            TurnMouth(piece.Positions, first, joint, toHead, figure.TransformOf(MeshBuilder.HeadJoint), hangsHead);
        }

        if (!isFound)
            throw new FormatException("an animal can't frown, since its mouth is not built as expected");
    }

    /// <summary>The first vertex of the opening, or null if the mesh has no mouth.</summary>
    private static int? FirstVertexOfMouth(PortraitPiece piece, Vector3 joint)
    {
        var run = 0;
        foreach (var (index, position) in piece.Mesh.Positions.Index())
        {
            var isAtJoint = Vector2.Distance(new Vector2(position.X, position.Y), new Vector2(joint.X, joint.Y)) < ShutRadius;
            run = isAtJoint ? run + 1 : 0;
            if (run == 2 * StripLength && index + StripLength < piece.Positions.Length)
                return index - run + 1;
        }

        return null;
    }

    private static void TurnMouth(Vector3[] positions, int first, Vector3 joint, Matrix4x4 toHead, Matrix4x4 fromHead, bool hangsHead)
    {
        var strips = Enumerable.Range(first, 3 * StripLength).Select(i => Vector3.Transform(positions[i], toHead)).ToArray();
        var smile = strips.AsSpan(2 * StripLength);
        var halfHeight = (smile[0].Y - joint.Y) / CornerHeight;
        var openHalfWidth = strips.Take(StripLength).Max(point => MathF.Abs(point.X - joint.X));
        if (openHalfWidth > 2 * ShutRadius)
        {
            RoundMouth(positions, first, strips, joint with { Y = joint.Y - MouthOutline.SmileMiddle * halfHeight }, openHalfWidth, fromHead);
            return;
        }

        // The mouth of a bowed head would face the ground.
        var rise = hangsHead ? new Vector3(0, halfHeight * BowedRise, Lift) : Vector3.Zero;
        for (var i = 0; i < strips.Length; i++)
        {
            // The lower and the upper vertices change places, so that the triangles still face the viewer.
            var turned = strips[i ^ 1];
            var isTongue = i / StripLength == 1;
            var target = isTongue ? joint : new Vector3(turned.X, 2 * joint.Y - turned.Y, turned.Z + Lift);
            positions[first + i] = Vector3.Transform(target + rise, fromHead);
        }
    }

    /// <summary>Turns an open mouth into an oval, as in crying, without a tongue or a smile.</summary>
    private static void RoundMouth(Vector3[] positions, int first, Vector3[] strips, Vector3 middle, float halfWidth, Matrix4x4 fromHead)
    {
        for (var i = 0; i < strips.Length; i++)
        {
            var across = Math.Clamp((strips[i].X - middle.X) / halfWidth, -1, 1);
            var side = i % 2 == 0 ? -1 : 1;
            var height = side * MathF.Sqrt(1 - across * across) * OpenHeight;
            var onOval = middle + new Vector3(across * OpenWidth, height, 0) * halfWidth;
            var target = i < StripLength ? onOval with { Z = MathF.Max(strips[i].Z, strips[i ^ 1].Z) + OvalLift } : middle;
            positions[first + i] = Vector3.Transform(target, fromHead);
        }
    }
}
