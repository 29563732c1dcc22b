using System;

namespace GameEngine;

/// <summary>What chooses an asset: its path in clean form, and the name of its registered class.</summary>
public readonly record struct AssetKey(string Path, string Type)
{
    public bool Equals(AssetKey other) => PackPath.Comparer.Equals(Path, other.Path) && Type == other.Type;

    public override int GetHashCode() => HashCode.Combine(PackPath.Comparer.GetHashCode(Path), Type);
}
