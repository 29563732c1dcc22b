using GameEngine;

namespace Tech.Engine.WebView;

/// <summary>Shows web pages in the user's own browser.</summary>
public static class WebView
{
    /// <returns>False if the address is not allowed, or if no browser could be started.</returns>
    public static bool OpenURL(string url) => Application.OpenUrl(url);
}
