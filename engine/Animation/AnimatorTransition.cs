using System.Collections.Generic;

namespace GameEngine;

/// <summary>Leads to another state as soon as all its conditions hold.</summary>
/// <param name="To">The name of the state.</param>
/// <param name="When">The conditions; none: when the state has ended.</param>
/// <param name="Seconds">How long the fade takes.</param>
public sealed record AnimatorTransition(string To, IReadOnlyList<AnimatorCondition> When, float Seconds = AnimatorTransition.UsualSeconds)
{
    public const float UsualSeconds = 0.2f;
}
