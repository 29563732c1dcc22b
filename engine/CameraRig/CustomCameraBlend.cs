namespace GameEngine;

/// <summary>A blend that is used only between two virtual cameras.</summary>
/// <param name="From">The name of the old camera's object.</param>
/// <param name="To">The name of the new camera's object.</param>
public sealed record CustomCameraBlend(string From, string To, CameraBlend Blend);
