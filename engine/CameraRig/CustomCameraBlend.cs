namespace GameEngine;

/// <summary>A blend that is used only between two virtual cameras.</summary>
/// <param name="From">The name of the object of the camera that is left.</param>
/// <param name="To">The name of the object of the camera that is shown next.</param>
public sealed record CustomCameraBlend(string From, string To, CameraBlend Blend);
