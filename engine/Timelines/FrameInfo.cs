namespace GameEngine;

/// <summary>The data that a <see cref="TimelineBehaviour"/> receives in each evaluation of its timeline.</summary>
/// <param name="Seconds">The time that has passed on the timeline since the last evaluation.</param>
/// <param name="Weight">The weight of the clip, from 0 to 1. Set only for <see cref="TimelineBehaviour.ProcessFrame"/>.</param>
/// <param name="Resumed">Whether the clip continues after the director was paused or inactive, instead of starting.</param>
public readonly record struct FrameInfo(float Seconds, float Weight = 1, bool Resumed = false);
