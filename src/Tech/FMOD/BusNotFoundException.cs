using System;

namespace Tech.FMOD;

/// <summary>Thrown if no loaded bank contains a bus.</summary>
public sealed class BusNotFoundException(string path) : Exception($"FMOD Studio bus not found '{path}'")
{
    public string Path { get; } = path;
}
