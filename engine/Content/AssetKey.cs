using System;

namespace GameEngine;

/// <summary>Identifies an asset by its normalised path and the name of its registered type.</summary>
public readonly record struct AssetKey(string Path, string Type)
{
    public bool Equals(AssetKey other) => PackPath.Comparer.Equals(Path, other.Path) && Type == other.Type;

    public override int GetHashCode() => HashCode.Combine(PackPath.Comparer.GetHashCode(Path), Type);
}
