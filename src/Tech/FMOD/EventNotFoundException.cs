using System;

namespace Tech.FMOD;

/// <summary>Thrown if no loaded bank contains a sound event.</summary>
public sealed class EventNotFoundException(Guid guid) : Exception($"FMOD Studio event not found {guid:B}")
{
    public Guid Guid { get; } = guid;

    public string Path { get; } = "";
}
