namespace GameEngine;

/// <summary>An opacity of a gradient and its place from 0 to 1.</summary>
public record struct AlphaKey(float Alpha, float Time);
