namespace GameEngine;

/// <summary>One evaluation of a timeline, as its behaviours see it.</summary>
/// <param name="Seconds">How far the timeline has moved since the last evaluation.</param>
/// <param name="Weight">The weight of the clip, from 0 to 1.</param>
/// <param name="Resumed">Whether this "play" only goes on after the director was paused.</param>
public readonly record struct FrameInfo(float Seconds, float Weight = 1, bool Resumed = false);
