namespace GameEngine;

/// <summary>One line of a drop-down list. A program derives from it to keep what the line stands for.</summary>
public class UiDropdownOption(string text)
{
    public string Text { get; } = text;
}
