using System;

namespace Tech.FMOD;

/// <summary>Describes a requested sound event that is not in any loaded bank. It is logged, not thrown.</summary>
public sealed class EventNotFoundException(Guid guid) : Exception($"FMOD Studio event not found {guid:B}")
{
    public Guid Guid { get; } = guid;

    /// <summary>Always empty. Not used at present.</summary>
    public string Path { get; } = "";
}
