using GameEngine;

namespace Client.Clipboard;

/// <summary>Where people paste from.</summary>
public static class Clipboard
{
    public static void SetText(string text) => Application.Clipboard = text;
}
