namespace GameEngine;

/// <summary>How something is heard: metres to the listener, the level left of 1, and the side from -1 (left) to 1.</summary>
internal readonly record struct Earshot(float Distance, float Level, float Side);
