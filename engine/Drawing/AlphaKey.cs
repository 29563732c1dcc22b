namespace GameEngine;

/// <summary>An opacity of a gradient, and its position from 0 to 1.</summary>
public record struct AlphaKey(float Alpha, float Time);
