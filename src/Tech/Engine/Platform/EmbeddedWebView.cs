using GameEngine;

namespace Tech.Engine.WebView;

/// <summary>Opens a web page in the user's own browser. Not used at present.</summary>
public static class EmbeddedWebView
{
    /// <param name="normalisedFrame">Not used.</param>
    public static void Display(string url, Rect normalisedFrame = default) => WebView.OpenURL(url);
}
