using System.Numerics;

namespace GameEngine;

/// <summary>Makes its object follow the position of others, but not their rotation.</summary>
public sealed class PositionFollower : Follower
{
    private protected override void Place(Vector3 position, Quaternion rotation) => Transform.Position = position + Offset;
}
