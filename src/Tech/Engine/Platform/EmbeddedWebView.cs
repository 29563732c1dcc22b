using GameEngine;

namespace Tech.Engine.WebView;

/// <summary>Shows web pages where the program would like them inside its window: on a desktop, in the browser.</summary>
public static class EmbeddedWebView
{
    /// <param name="normalisedFrame">The part of the window for devices that can embed a page.</param>
    public static void Display(string url, Rect normalisedFrame = default) => WebView.OpenURL(url);
}
