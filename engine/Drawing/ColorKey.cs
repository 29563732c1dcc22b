namespace GameEngine;

/// <summary>A colour of a gradient, and its position from 0 to 1.</summary>
public record struct ColorKey(Color Color, float Time);
