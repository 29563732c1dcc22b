namespace GameEngine;

/// <summary>One option of a drop-down list. Derive from it to attach data.</summary>
public class UiDropdownOption(string text)
{
    public string Text { get; } = text;
}
