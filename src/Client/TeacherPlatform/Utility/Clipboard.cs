using GameEngine;

namespace Client.Clipboard;

/// <summary>The system clipboard, to which texts can be copied.</summary>
public static class Clipboard
{
    public static void SetText(string text) => Application.Clipboard = text;
}
