using System;
using System.Numerics;

namespace WrenfoldTools.Animators;

/// <summary>Inverse kinematics for a limb of two bones. All vectors are relative to the limb's first joint.</summary>
/// <param name="maxReach">The share of its length that the limb uses at most, so that it always bends.</param>
/// <param name="foldedMargin">The distance in metres by which the end stays farther from the first joint than a completely folded limb would bring it.</param>
internal sealed class BentLimb(float maxReach, float foldedMargin)
{
    /// <summary>Bends the limb so that its end comes to a goal, or as near as it can.</summary>
    /// <param name="bend">The approximate direction in which the joint between the bones points.</param>
    /// <returns>The positions of the joint between the bones and of the limb's end, and the direction of the bend, perpendicular to the goal's.</returns>
    public (Vector3 Middle, Vector3 End, Vector3 Bend) Reach(Vector3 goal, float firstBone, float secondBone, Vector3 bend)
    {
        // A limb that should end where it begins hangs down.
        var direction = goal.LengthSquared() > 1e-8f ? Vector3.Normalize(goal) : -Vector3.UnitY;
        var distance = Math.Clamp(goal.Length(), MathF.Abs(firstBone - secondBone) + foldedMargin, (firstBone + secondBone) * maxReach);

        // If the limb should bend towards its goal, any perpendicular direction will do. Only a limb along the x axis needs another axis for it.
        var axis = MathF.Abs(direction.X) < 0.99f ? Vector3.UnitX : Vector3.UnitY;
        var sideways = bend - direction * Vector3.Dot(bend, direction);
        sideways = Vector3.Normalize(sideways.LengthSquared() > 1e-6f ? sideways : Vector3.Cross(direction, axis));

        // The joint is a corner of the triangle that the bones form with the line to the goal.
        var along = (firstBone * firstBone - secondBone * secondBone + distance * distance) / (2 * distance);
        var across = MathF.Sqrt(MathF.Max(firstBone * firstBone - along * along, 0));
        return (direction * along + sideways * across, direction * distance, sideways);
    }
}
