namespace GameEngine;

/// <summary>A mix of two cameras that code wants to see.</summary>
internal readonly record struct CameraOverride(int Id, VirtualCamera? From, VirtualCamera? To, float Weight);
