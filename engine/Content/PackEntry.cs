using System.Collections.Generic;

namespace GameEngine;

/// <summary>One asset in the index of a pack file.</summary>
/// <param name="Path">The path without file extension, with forward slashes and in its original case.</param>
/// <param name="Type">The name of the asset class.</param>
/// <param name="Blocks">The blocks that make up the asset when they are decompressed and joined.</param>
public readonly record struct PackEntry(string Path, string Type, IReadOnlyList<PackExtent> Blocks);
