namespace GameEngine;

/// <summary>One member of a <see cref="TargetGroup"/>.</summary>
/// <param name="Transform">The target's transform.</param>
/// <param name="Weight">How much it counts in the average; 0 leaves it out.</param>
/// <param name="Radius">Its size, in metres.</param>
public readonly record struct GroupTarget(Transform Transform, float Weight = 1, float Radius = 0.5f)
{
    internal bool IsIncluded => Transform.Exists() && Weight > 0;
}
