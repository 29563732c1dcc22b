using GameEngine;

namespace Tech.Engine.WebView;

/// <summary>Shows a web page inside the program's window, or in the browser on a desktop. Not used at present.</summary>
public static class EmbeddedWebView
{
    /// <param name="normalisedFrame">The part of the window for devices that can embed a page. It is not used on a desktop.</param>
    public static void Display(string url, Rect normalisedFrame = default) => WebView.OpenURL(url);
}
