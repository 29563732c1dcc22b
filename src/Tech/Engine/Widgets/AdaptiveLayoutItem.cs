using GameEngine;

/// <summary>Marks an element whose layout depends on the screen.</summary>
public sealed class AdaptiveLayoutItem : ScriptComponent;
