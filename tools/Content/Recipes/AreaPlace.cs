using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Where something stands in an area.</summary>
internal sealed record AreaPlace(Vector3 Position, float Yaw)
{
    public Quaternion Turn { get; init; } = Rotations.FromEuler(new Vector3(0, Yaw, 0));

    public Vector3 Scale { get; init; } = Vector3.One;

    /// <summary>Where the child stands at a doorway, if somebody has said so.</summary>
    public Vector3? InteractionPoint { get; init; }

    /// <summary>To where the child walks from a doorway, if somebody has said so.</summary>
    public Vector3? ExitPoint { get; init; }
}
