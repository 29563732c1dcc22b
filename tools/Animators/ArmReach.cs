using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Bends an arm so that the hand comes to a place; a short arm grows a little, as arms of toys do.</summary>
/// <param name="shoulder">Where the arm begins in the rest pose.</param>
/// <param name="elbow">Where it bends.</param>
/// <param name="hand">Where it ends.</param>
public sealed class ArmReach(RigJoint shoulder, RigJoint elbow, RigJoint hand)
{
    private const float MostGrowth = 1.75f;

    private readonly Vector3 _upper = elbow.Rest - shoulder.Rest;
    private readonly Vector3 _fore = hand.Rest - elbow.Rest;

    /// <summary>The parts of a pose that bring the hand to a goal, seen from the model's root at rest.</summary>
    public IEnumerable<(string Part, Vector3 Value)> To(Vector3 goal)
    {
        var line = goal - shoulder.Rest;
        var a = _upper.Length();
        var b = _fore.Length();
        var growth = Math.Clamp(line.Length() / ((a + b) * 0.98f), 1, MostGrowth);
        a = a * growth;
        b = b * growth;
        var along = Vector3.Normalize(line);
        var distance = Math.Clamp(line.Length(), MathF.Abs(a - b) + 0.01f, (a + b) * 0.999f);

        // Elbows hang down and out.
        var side = MathF.Sign(_upper.X);
        var hang = new Vector3(side * 0.6f, -1, -0.25f);
        hang = Vector3.Normalize(hang - along * Vector3.Dot(hang, along));
        var share = (a * a - b * b + distance * distance) / (2 * distance);
        var bend = along * share + hang * MathF.Sqrt(MathF.Max(a * a - share * share, 0));

        var upperTurn = Towards(bend, side);
        var back = Quaternion.Conjugate(Rotations.FromEuler(upperTurn));
        yield return (shoulder.Name, upperTurn);
        yield return (elbow.Name, Towards(Vector3.Transform(along * distance - bend, back), side));
        yield return (elbow.Name + ".at", _upper * (growth - 1));
        yield return (hand.Name + ".at", _fore * (growth - 1));
    }

    /// <summary>Roll and yaw that turn an arm from its side into a line, without a twist.</summary>
    private static Vector3 Towards(Vector3 line, int side)
    {
        line = Vector3.Normalize(line) * side;
        return new Vector3(0, MathF.Atan2(-line.Z, line.X), MathF.Asin(Math.Clamp(line.Y, -1, 1))) * (180 / MathF.PI);
    }
}
