namespace GameEngine;

/// <summary>A blend of two virtual cameras that replaces the rig's own choice.</summary>
/// <param name="Id">Identifies the override, so that its owner can update or release it.</param>
/// <param name="Weight">The weight of <paramref name="To"/>, from 0 to 1.</param>
internal readonly record struct CameraOverride(int Id, VirtualCamera? From, VirtualCamera? To, float Weight);
