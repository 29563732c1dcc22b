namespace GameEngine;

/// <summary>One member of a <see cref="TargetGroup"/>.</summary>
/// <param name="Transform">The target's transform.</param>
/// <param name="Weight">The target's weight in the average; 0 excludes it from the group.</param>
/// <param name="Radius">The target's radius, in metres.</param>
public readonly record struct GroupTarget(Transform Transform, float Weight, float Radius)
{
    internal bool IsIncluded => Transform.Exists() && Weight > 0;
}
