namespace GameEngine;

/// <summary>A blend of two virtual cameras that replaces the rig's own choice.</summary>
internal readonly record struct CameraOverride(int Id, VirtualCamera? From, VirtualCamera? To, float Weight);
