using System;
using System.Collections.Generic;
using System.IO;

namespace WrenfoldTools.Content;

/// <summary>The folders and steps of a content build.</summary>
public sealed class ContentOptions
{
    /// <summary>The folder of the sources.</summary>
    public required string Sources { get; init; }

    /// <summary>The folder for the pack and the builder's own files.</summary>
    public required string Output { get; init; }

    /// <summary>The folder with the results of earlier builds, which several checkouts can share; null for one in the output folder.</summary>
    public string? Store { get; init; }

    public int Cores { get; init; } = Environment.ProcessorCount;

    public required IReadOnlyList<IContentStep> Steps { get; init; }

    /// <summary>Prints the progress of the build; null for a silent build.</summary>
    public BuildProgress? Progress { get; init; }

    public string PackFile => Path.Combine(Output, BuiltContent.PackName);

    /// <summary>The folder for the files that are installed beside the pack.</summary>
    public string StreamingFolder => Path.Combine(Output, BuiltContent.StreamingName);

    internal string StoreFolder => Store ?? Path.Combine(Output, "store");
}
