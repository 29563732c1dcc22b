using System;
using System.Collections.Generic;
using System.Numerics;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;

namespace WrenfoldTools.Books;

/// <summary>Narrows the trouser legs inside boots, which bent knees would push through the shafts.</summary>
internal static class TuckedLegs
{
    // The inside of a boot, in metres from the joint of the foot.
    private const float ShaftRadius = 0.072f;
    private const float ShaftHeight = 0.15f;

    /// <summary>The height in metres up to which the mesh of an upright figure counts as its legs.</summary>
    private const float MaxLegHeight = 0.24f;

    public static void Apply(PosedFigure figure, IReadOnlyList<PortraitPiece> pieces)
    {
        foreach (var foot in new[] { "footL", "footR" })
        {
            var toFigure = figure.TransformOf(foot);
            if (!Matrix4x4.Invert(toFigure, out var toFoot) || figure.RestOf(foot) is not { } rest)
                continue;
            foreach (var piece in pieces)
            {
                for (var i = 0; i < piece.Positions.Length; i++)
                {
                    var standing = piece.Mesh.Positions[i];
                    if (standing.Y < MaxLegHeight && MathF.Sign(standing.X) == MathF.Sign(rest.X))
                        piece.Positions[i] = Vector3.Transform(Inside(Vector3.Transform(piece.Positions[i], toFoot)), toFigure);
                }
            }
        }
    }

    /// <summary>Moves a position that is in or beside the shaft to its inside.</summary>
    private static Vector3 Inside(Vector3 position)
    {
        var radius = new Vector2(position.X, position.Z).Length();
        if (position.Y > ShaftHeight || radius <= ShaftRadius)
            return position;
        var scale = ShaftRadius / radius;
        return position with { X = position.X * scale, Z = position.Z * scale };
    }
}
