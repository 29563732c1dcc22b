using System;

namespace GameEngine;

/// <summary>The program's window, or what stands for it in a run without one.</summary>
public static class Window
{
    /// <summary>In pixels; changes only between frames.</summary>
    public static int Width { get; internal set; }

    public static int Height { get; internal set; }

    /// <summary>Whether the window covers the whole screen. Its size follows between two frames.</summary>
    public static bool FullScreen
    {
        get => WindowModule.Current.FullScreen;
        set => WindowModule.Current.FullScreen = value;
    }

    /// <summary>Puts the window away, until the user calls it back. Meanwhile the program goes on without drawing.</summary>
    public static void Minimise() => WindowModule.Current.Minimise();

    /// <summary>Writes the picture of this frame into a PNG file, once it is drawn.</summary>
    public static void SaveScreenshot(string file) => WindowModule.Current.SaveScreenshot(file);

    /// <summary>Sets the size from the next frame on.</summary>
    public static void Resize(int width, int height)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        WindowModule.Current.Resize(width, height);
    }
}
