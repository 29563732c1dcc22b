using System.Collections.Generic;

namespace GameEngine;

/// <summary>A transition to another state, taken as soon as all its conditions hold.</summary>
/// <param name="To">The name of the state.</param>
/// <param name="Conditions">The conditions; if empty, the transition is taken when the state ends.</param>
/// <param name="Seconds">How long the fade takes.</param>
public sealed record AnimatorTransition(string To, IReadOnlyList<AnimatorCondition> Conditions, float Seconds = AnimatorTransition.DefaultSeconds)
{
    public const float DefaultSeconds = 0.2f;
}
