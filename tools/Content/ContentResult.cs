using System.Collections.Generic;

namespace WrenfoldTools.Content;

/// <summary>The dependencies and the results of a job.</summary>
internal sealed class ContentResult
{
    /// <summary>The names of everything that the job read, each with its digest, in the order in which the job read them.</summary>
    /// <remarks>Empty in a result from the <see cref="ResultStore"/>, which has already checked them.</remarks>
    public List<(string Name, string Digest)> Dependencies { get; } = [];

    /// <summary>The assets for the pack, and the files that are installed beside it.</summary>
    public List<BuiltAsset> Assets { get; } = [];

    /// <summary>The generated sources for later stages.</summary>
    public List<GeneratedSource> Sources { get; } = [];
}
