using System;

namespace Tech.FMOD;

/// <summary>Thrown if a requested mixer bus is not in any loaded bank.</summary>
public sealed class BusNotFoundException(string path) : Exception($"FMOD Studio bus not found '{path}'")
{
    public string Path { get; } = path;
}
