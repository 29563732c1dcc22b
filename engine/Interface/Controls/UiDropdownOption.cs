namespace GameEngine;

/// <summary>An option of a <see cref="UiDropdown"/>. Derive from it to attach data.</summary>
public class UiDropdownOption(string text)
{
    public string Text { get; } = text;
}
