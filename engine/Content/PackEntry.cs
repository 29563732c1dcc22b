using System.Collections.Generic;

namespace GameEngine;

/// <summary>One asset in the index of a pack file.</summary>
/// <param name="Path">Without ending, with forward slashes, in the author's spelling.</param>
/// <param name="Type">The name of the asset class.</param>
/// <param name="Blocks">The blocks that give the asset's bytes when they are decompressed and joined.</param>
public readonly record struct PackEntry(string Path, string Type, IReadOnlyList<PackExtent> Blocks);
