namespace GameEngine;

/// <summary>Marks the object of a scroll bar.</summary>
public sealed class UiScrollbar : ScriptComponent;
