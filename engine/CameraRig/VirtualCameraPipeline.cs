namespace GameEngine;

/// <summary>Marks the object below a virtual camera that holds the camera's settings in authored scenes.</summary>
public sealed class VirtualCameraPipeline : ScriptComponent;
