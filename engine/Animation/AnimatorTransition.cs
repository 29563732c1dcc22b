using System.Collections.Generic;

namespace GameEngine;

/// <summary>A transition to a state, which starts as soon as all its conditions are met.</summary>
/// <param name="To">The name of the state.</param>
/// <param name="Conditions">The conditions. Without any, the transition starts when the current state ends.</param>
/// <param name="Seconds">The duration of the fade.</param>
public sealed record AnimatorTransition(string To, IReadOnlyList<AnimatorCondition> Conditions, float Seconds = AnimatorTransition.DefaultSeconds)
{
    public const float DefaultSeconds = 0.2f;
}
