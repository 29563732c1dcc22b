using System.Numerics;

namespace GameEngine;

/// <summary>Keeps its object at an offset from others, without affecting its rotation.</summary>
public sealed class PositionFollower : Follower
{
    private protected override void Place(Vector3 position, Quaternion rotation) => Transform.Position = position + Offset;
}
