namespace GameEngine;

/// <summary>The base class of the events that are sent to UI elements.</summary>
public class UiEvent;
