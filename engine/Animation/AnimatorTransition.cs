using System.Collections.Generic;

namespace GameEngine;

/// <summary>A transition to another state, taken as soon as all its conditions hold.</summary>
/// <param name="To">The name of the state.</param>
/// <param name="When">The conditions; if empty, the transition is taken when the state ends.</param>
/// <param name="Seconds">How long the fade takes.</param>
public sealed record AnimatorTransition(string To, IReadOnlyList<AnimatorCondition> When, float Seconds = AnimatorTransition.UsualSeconds)
{
    public const float UsualSeconds = 0.2f;
}
