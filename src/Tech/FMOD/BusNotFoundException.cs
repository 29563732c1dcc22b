using System;

namespace Tech.FMOD;

/// <summary>Thrown if the master bus is requested while the sound system is not running.</summary>
public sealed class BusNotFoundException(string path) : Exception($"FMOD Studio bus not found '{path}'")
{
    public string Path { get; } = path;
}
