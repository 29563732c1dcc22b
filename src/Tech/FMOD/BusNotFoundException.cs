using System;

namespace Tech.FMOD;

/// <summary>No loaded bank holds the bus.</summary>
public sealed class BusNotFoundException(string path) : Exception($"FMOD Studio bus not found '{path}'")
{
    public string Path { get; } = path;
}
