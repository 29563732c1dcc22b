using System;

namespace GameEngine;

/// <summary>The program's window, or a virtual one in a headless run.</summary>
public static class Window
{
    /// <summary>The width in pixels for which the program's screens are designed.</summary>
    public const int DesignWidth = 1152;

    /// <summary>The height in pixels for which the program's screens are designed.</summary>
    public const int DesignHeight = 784;

    /// <summary>The width in pixels, which changes only between frames.</summary>
    public static int Width { get; internal set; }

    /// <summary>The height in pixels, which changes only between frames.</summary>
    public static int Height { get; internal set; }

    /// <summary>Whether the window covers the whole screen. Its size follows before one of the next frames.</summary>
    public static bool FullScreen
    {
        get => WindowModule.Current.FullScreen;
        set => WindowModule.Current.FullScreen = value;
    }

    /// <summary>Minimises the window. The program keeps running without rendering.</summary>
    public static void Minimise() => WindowModule.Current.Minimise();

    /// <summary>Saves the next presented frame to a PNG file.</summary>
    public static void SaveScreenshot(string file) => WindowModule.Current.SaveScreenshot(file);

    /// <summary>Sets the size in pixels, from the next frame on.</summary>
    public static void Resize(int width, int height)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        WindowModule.Current.Resize(width, height);
    }
}
