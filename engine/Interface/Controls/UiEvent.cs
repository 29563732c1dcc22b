namespace GameEngine;

/// <summary>An event that is sent to UI elements: a change of the selection, or the base of a pointer event.</summary>
public class UiEvent;
