using System.Numerics;

namespace GameEngine;

/// <summary>Moves and turns its object with others, as if it hung on them.</summary>
public sealed class PlacementFollower : Follower
{
    /// <summary>How the object is turned against its sources, in Euler degrees.</summary>
    public Vector3 Turn { get; set; }

    private protected override void Place(Vector3 position, Quaternion rotation)
    {
        Transform.Position = position + Vector3.Transform(Offset, rotation);
        Transform.Rotation = rotation * Rotations.FromEuler(Turn);
    }
}
