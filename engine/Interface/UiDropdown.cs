namespace GameEngine;

/// <summary>Marks the object of a drop-down list.</summary>
public sealed class UiDropdown : ScriptComponent;
