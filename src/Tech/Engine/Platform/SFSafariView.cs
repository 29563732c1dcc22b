using System;

namespace Tech.Engine;

/// <summary>The in-app browser view of Apple devices, which does nothing on other platforms. Not used at present.</summary>
public static class SFSafariView
{
    /// <summary>The action that shows a page. A host for Apple devices would set it, as <see cref="Java.JavaMachine"/> describes; null on all others.</summary>
    internal static Action<string>? Shown { get; set; }

    internal static Action? Dismissed { get; set; }

    public static void LaunchUrl(string url) => Shown?.Invoke(url);

    public static void Dismiss() => Dismissed?.Invoke();
}
