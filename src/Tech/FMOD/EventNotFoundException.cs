using System;

namespace Tech.FMOD;

/// <summary>Thrown if a requested sound event is not in any loaded bank.</summary>
public sealed class EventNotFoundException(Guid guid) : Exception($"FMOD Studio event not found {guid:B}")
{
    public Guid Guid { get; } = guid;

    public string Path { get; } = "";
}
