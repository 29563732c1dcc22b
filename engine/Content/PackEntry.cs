namespace GameEngine;

/// <summary>Where one asset lies in a pack file.</summary>
/// <param name="Path">Without ending, with forward slashes, in the letters of the author.</param>
/// <param name="Type">The name of the asset class.</param>
public readonly record struct PackEntry(string Path, string Type, long Offset, int Length);
