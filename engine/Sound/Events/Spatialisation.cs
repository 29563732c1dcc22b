namespace GameEngine;

/// <summary>A sound's spatialisation: its distance in metres, its attenuated level from 0 to 1, and its pan from -1 (left) to 1.</summary>
internal readonly record struct Spatialisation(float Distance, float Level, float Pan);
