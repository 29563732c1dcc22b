namespace GameEngine;

/// <summary>Marks an object below a camera, so that the program can find it by this type. It has no settings and no effect.</summary>
public sealed class VirtualCameraPipeline : ScriptComponent;
