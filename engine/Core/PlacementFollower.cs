using System.Numerics;

namespace GameEngine;

/// <summary>Makes its object follow the position and rotation of others, as if it were their child.</summary>
public sealed class PlacementFollower : Follower
{
    private protected override void Place(Vector3 position, Quaternion rotation)
    {
        Transform.Position = position + Vector3.Transform(Offset, rotation);
        Transform.Rotation = rotation;
    }
}
