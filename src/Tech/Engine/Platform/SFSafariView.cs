using System;

namespace Tech.Engine;

/// <summary>The browser view that Apple's devices show inside a program. Elsewhere there is none, and nothing happens.</summary>
public static class SFSafariView
{
    /// <summary>Shows a page. Null on everything but Apple's devices; a test may put something in its place.</summary>
    internal static Action<string>? Shown { get; set; }

    internal static Action? Dismissed { get; set; }

    public static void LaunchUrl(string url) => Shown?.Invoke(url);

    public static void Dismiss() => Dismissed?.Invoke();
}
