using GameEngine;

/// <summary>Marks an element whose layout depends on the screen. Not used at present.</summary>
public sealed class AdaptiveLayoutItem : ScriptComponent;
