namespace GameEngine;

/// <summary>A mix of two cameras that code wants to see.</summary>
internal sealed record CameraOverride(int Id, VirtualCamera? From, VirtualCamera? To, float Weight);
