namespace GameEngine;

/// <summary>A blend of two cameras that is set by code.</summary>
internal readonly record struct CameraOverride(int Id, VirtualCamera? From, VirtualCamera? To, float Weight);
