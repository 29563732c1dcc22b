namespace GameEngine;

/// <summary>The effect of a sound's position on how the listener hears it.</summary>
/// <param name="Distance">The distance from the listener in metres.</param>
/// <param name="Level">The volume at this distance, from 0 to 1.</param>
/// <param name="Pan">The stereo position, from -1 (left) to 1 (right).</param>
internal readonly record struct Spatialisation(float Distance, float Level, float Pan);
