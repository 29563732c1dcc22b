namespace GameEngine;

/// <summary>The event that UI elements receive when the selection changes, and the base class of pointer events.</summary>
public class UiEvent;
