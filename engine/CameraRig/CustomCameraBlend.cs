namespace GameEngine;

/// <summary>The blend that is used, in place of the default one, when the view changes from one particular virtual camera to another.</summary>
/// <param name="From">The name of the old camera's object.</param>
/// <param name="To">The name of the new camera's object.</param>
public sealed record CustomCameraBlend(string From, string To, CameraBlend Blend);
