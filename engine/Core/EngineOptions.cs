using System;
using System.Collections.Generic;
using System.IO;

namespace GameEngine;

/// <summary>What a host is made of.</summary>
public sealed class EngineOptions
{
    public const string UsualScene = "Bootstrap";

    /// <summary>Whether there is a window; without one everything but pixels works.</summary>
    public bool HasWindow { get; init; }

    /// <summary>Whether edges are smooth even where no graphics card helps. It costs half of the speed there, which only pictures can spare.</summary>
    public bool IsForPictures { get; init; }

    /// <summary>Whether a host without a window still looks for what it would draw, so that this can be measured.</summary>
    public bool PreparesPictures { get; init; }

    /// <summary>Whether frames wait for the screen's refresh (vertical sync). Benchmarks switch it off.</summary>
    public bool WaitsForScreen { get; init; } = true;

    public string Title { get; init; } = "Wrenfold";

    public int Width { get; init; } = 1152;

    public int Height { get; init; } = 784;

    /// <summary>Where the program keeps what it must remember. Null: in a folder of its own that goes with the host.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Files of the program that others open by name, such as those of the speech recogniser.</summary>
    public string StreamingFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "streaming");

    /// <summary>The packs with the content; of two that hold the same path, the later one wins.</summary>
    public IReadOnlyList<string> Packs { get; init; } = [];

    /// <summary>Null: the machine's clock with a window, stepped time without.</summary>
    public TimeSource? Time { get; init; }

    /// <summary>The scene to start with. If the content lacks it, an empty one of this name is made.</summary>
    public string BootScene { get; init; } = UsualScene;

    /// <summary>The command line as the program shall see it, without the options that were meant for the host.</summary>
    public IReadOnlyList<string> Arguments { get; init; } = [];

    /// <summary>Builds the first objects in code, in place of what the content has in the boot scene.</summary>
    public Action? Boot { get; init; }
}
