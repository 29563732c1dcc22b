using System;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>One of the soft solids that a part of a model is melted from.</summary>
internal sealed class Shape
{
    public required ShapeKind Kind { get; init; }

    /// <summary>The middle; of a limb or a way its first end.</summary>
    public required Vector3 From { get; init; }

    /// <summary>The other end of a limb or a way.</summary>
    public Vector3 To { get; init; }

    /// <summary>Half of the width, height and depth; of a limb and a way the radius of each end, of a ring those of the ring and its rod.</summary>
    public required Vector3 Size { get; init; }

    /// <summary>The radius of the edges of drums and blocks.</summary>
    public float Round { get; init; }

    public Quaternion Turn { get; init; } = Quaternion.Identity;

    /// <summary>Over what length it melts into the shapes before it.</summary>
    public float Soft { get; init; }

    /// <summary>Whether it takes away instead of adding.</summary>
    public bool Cuts { get; init; }

    /// <summary>The joint that it moves with; a limb passes on to the second one.</summary>
    public string? Joint { get; init; }

    public string? LastJoint { get; init; }

    public Vector3 Centre => Kind is ShapeKind.Limb or ShapeKind.Way ? (From + To) / 2 : From;

    /// <summary>The radius of a ball around all of it.</summary>
    public float Reach => Kind switch
    {
        ShapeKind.Limb or ShapeKind.Way => Vector3.Distance(From, To) / 2 + MathF.Max(Size.X, Size.Y) + Size.Z,
        ShapeKind.Ball => MathF.Max(Size.X, MathF.Max(Size.Y, Size.Z)),
        ShapeKind.Ring => Size.X + Size.Y,
        _ => Size.Length(),
    };

    /// <summary>How far a place is from the surface; inside it is less than 0.</summary>
    public float Distance(Vector3 place)
    {
        if (Kind == ShapeKind.Limb)
            return DistanceToLimb(place);
        var at = place - From;
        if (!Turn.IsIdentity)
            at = Vector3.Transform(at, Quaternion.Conjugate(Turn));
        switch (Kind)
        {
            case ShapeKind.Ball:
                return DistanceToEgg(at);
            case ShapeKind.Drum:
                // An oval drum is measured as a round one that was squeezed.
                var width = MathF.Min(Size.X, Size.Z);
                var side = new Vector2(at.X / Size.X, at.Z / Size.Z).Length() * width;
                return Rounded(new Vector3(side - width, MathF.Abs(at.Y) - Size.Y, -1));
            case ShapeKind.Way:
                var flat = new Vector3(place.X, From.Y, place.Z);
                return Rounded(new Vector3(DistanceToLimb(flat), MathF.Abs(at.Y) - Size.Z, -1));
            case ShapeKind.Block:
                return Rounded(Vector3.Abs(at) - Size);
            default:
                return new Vector2(new Vector2(at.X, at.Z).Length() - Size.X, at.Y).Length() - Size.Y;
        }
    }

    /// <summary>How far along a limb a place is, from 0 to 1.</summary>
    public float Along(Vector3 place)
    {
        var way = To - From;
        return Kind == ShapeKind.Limb ? Math.Clamp(Vector3.Dot(place - From, way) / way.LengthSquared(), 0, 1) : 0;
    }

    private float Rounded(Vector3 beyond)
    {
        beyond += new Vector3(Round);
        var inside = MathF.Min(MathF.Max(beyond.X, MathF.Max(beyond.Y, beyond.Z)), 0);
        return Vector3.Max(beyond, Vector3.Zero).Length() + inside - Round;
    }

    private float DistanceToEgg(Vector3 at)
    {
        if (Size.X == Size.Y && Size.Y == Size.Z)
            return at.Length() - Size.X;
        var scaled = at / Size;
        var slope = (scaled / Size).Length();
        var length = scaled.Length();
        return slope < 1e-5f ? -MathF.Min(Size.X, MathF.Min(Size.Y, Size.Z)) : length * (length - 1) / slope;
    }

    private float DistanceToLimb(Vector3 place)
    {
        var way = To - From;
        var length = way.Length();
        var first = Size.X;
        var last = Size.Y;
        var at = place - From;
        if (length <= MathF.Abs(first - last) + 1e-6f)
            return first > last ? at.Length() - first : (place - To).Length() - last;
        // In the plane through the axis and the place, the side is the tangent of both end circles.
        var along = Vector3.Dot(at, way) / length;
        var off = MathF.Sqrt(MathF.Max(at.LengthSquared() - along * along, 0));
        var sine = (first - last) / length;
        var cosine = MathF.Sqrt(1 - sine * sine);
        var foot = along * cosine - off * sine;
        if (foot < 0)
            return at.Length() - first;
        return foot > length * cosine ? (place - To).Length() - last : along * sine + off * cosine - first;
    }
}
