namespace GameEngine;

/// <summary>Marks the object that authored scenes reserve for a camera's settings. It does nothing itself.</summary>
public sealed class VirtualCameraPipeline : ScriptComponent;
