namespace GameEngine;

/// <summary>Marks the object on which a video is shown.</summary>
public sealed class VideoPlayer : ScriptComponent;
