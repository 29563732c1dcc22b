namespace GameEngine;

/// <summary>Marks an interface object whose children fade and take input together.</summary>
public sealed class UiGroup : ScriptComponent;
