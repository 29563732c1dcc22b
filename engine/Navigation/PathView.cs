using System.Numerics;

namespace GameEngine;

/// <summary>The part of a portal that the last corner of a path sees.</summary>
/// <param name="Corner">The path's last corner.</param>
/// <param name="From">The triangle in front of the portal.</param>
/// <param name="To">The triangle behind it.</param>
/// <param name="Left">The left end of the part, seen in the direction of travel.</param>
/// <param name="Right">The right end of the part.</param>
/// <param name="CanTurnLeft">Whether the path can turn at the left end, because the portal ends there.</param>
/// <param name="CanTurnRight">Whether the path can turn at the right end.</param>
internal readonly record struct PathView(
    PathCorner Corner, GroundTriangle From, GroundTriangle To, Vector2 Left, Vector2 Right, bool CanTurnLeft = true, bool CanTurnRight = true)
{
    /// <summary>Returns the length of the shortest path through this part of the portal to a goal, if nothing else is in the way.</summary>
    public float LengthTo(Vector2 goal)
    {
        // A path to a goal in front of the portal is as long as one to the goal's mirror image behind it.
        var edge = Right - Left;
        if (GroundTriangle.Cross(edge, goal - Left) < 0)
            goal = Left + Vector2.Reflect(goal - Left, Vector2.Normalize(new Vector2(-edge.Y, edge.X)));
        var line = goal - Corner.Position;
        if (GroundTriangle.Cross(line, Left - Corner.Position) < 0)
            return Corner.LengthTo(Left) + Vector2.Distance(Left, goal);
        return GroundTriangle.Cross(line, Right - Corner.Position) > 0
            ? Corner.LengthTo(Right) + Vector2.Distance(Right, goal)
            : Corner.LengthTo(goal);
    }
}
