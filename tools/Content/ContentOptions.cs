using System;
using System.Collections.Generic;
using System.IO;

namespace WrenfoldTools.Content;

/// <summary>What to build, from where and whereto.</summary>
public sealed class ContentOptions
{
    /// <summary>The folder of the sources.</summary>
    public required string Sources { get; init; }

    /// <summary>The folder for the pack and the builder's own notes.</summary>
    public required string Output { get; init; }

    /// <summary>Where results are kept for the next build; several checkouts may share one.</summary>
    public string? Store { get; init; }

    public int Cores { get; init; } = Environment.ProcessorCount;

    public required IReadOnlyList<IContentStep> Steps { get; init; }

    /// <summary>Is told how far the build is; null for a silent build.</summary>
    public BuildProgress? Progress { get; init; }

    public string PackFile => Path.Combine(Output, "content.pack");

    /// <summary>The folder for all that lies beside the pack.</summary>
    public string StreamingFolder => Path.Combine(Output, "streaming");

    internal string StoreFolder => Store ?? Path.Combine(Output, "store");
}
