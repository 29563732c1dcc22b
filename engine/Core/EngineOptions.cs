using System;
using System.Collections.Generic;
using System.IO;

namespace GameEngine;

/// <summary>The configuration of an engine host.</summary>
public sealed record EngineOptions
{
    /// <summary>The name of the scene with which the program normally starts.</summary>
    public const string DefaultScene = "Bootstrap";

    /// <summary>Whether to open a window. A headless host neither renders nor plays sound, but otherwise runs the program as usual.</summary>
    public bool HasWindow { get; init; }

    /// <summary>Whether the run is for screenshots, which enables anti-aliasing even without a GPU, at half the speed.</summary>
    /// <remarks>Such a run ignores the window's focus, never pauses, opens no sound device and shows no message boxes.</remarks>
    public bool IsForScreenshots { get; init; }

    /// <summary>Whether a headless host still builds its draw lists, so that they can be measured.</summary>
    public bool BuildsDrawLists { get; init; }

    /// <summary>Whether frames wait for the screen's refresh (vertical sync). Benchmarks switch it off.</summary>
    public bool UsesVerticalSync { get; init; } = true;

    /// <summary>The title of the window and of its message boxes.</summary>
    public string Title { get; init; } = "";

    public int Width { get; init; } = Window.DesignWidth;

    public int Height { get; init; } = Window.DesignHeight;

    /// <summary>The folder for saved data; null uses a temporary folder that is deleted with the host.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The folder of loose files that are opened by name, such as the speech recogniser's.</summary>
    public string StreamingFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "streaming");

    /// <summary>The content packs. Assets of later packs override those at the same path in earlier ones.</summary>
    public IReadOnlyList<string> Packs { get; init; } = [];

    /// <summary>The time source; null uses the system clock with a window, and stepped time without.</summary>
    public TimeSource? Time { get; init; }

    /// <summary>The name of the scene to start with. If the content lacks it, an empty one is created.</summary>
    public string BootScene { get; init; } = DefaultScene;

    /// <summary>The program's command-line arguments, without those that the host has already handled.</summary>
    public IReadOnlyList<string> Arguments { get; init; } = [];

    /// <summary>Builds the first scene in code instead of loading it from the content.</summary>
    public Action? Boot { get; init; }

    /// <summary>The graphics device of a headless host; null for one that draws nothing.</summary>
    internal IGraphicsDevice? HeadlessDevice { get; init; }

    /// <summary>The sound system of a headless host; null for the usual one.</summary>
    internal ISoundSystem? HeadlessSound { get; init; }

    /// <summary>Opens an address in another program, and returns whether it could; null for the user's browser or default program.</summary>
    internal Func<string, bool>? AddressOpener { get; init; }
}
