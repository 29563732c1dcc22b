using System;

namespace Tech.Engine;

/// <summary>The in-app browser view of Apple devices. It does nothing on other platforms.</summary>
public static class SFSafariView
{
    /// <summary>The action that shows a page; null except on Apple devices.</summary>
    internal static Action<string>? Shown { get; set; }

    internal static Action? Dismissed { get; set; }

    public static void LaunchUrl(string url) => Shown?.Invoke(url);

    public static void Dismiss() => Dismissed?.Invoke();
}
