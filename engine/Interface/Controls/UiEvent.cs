namespace GameEngine;

/// <summary>Something that happened to an interface element.</summary>
public class UiEvent;
