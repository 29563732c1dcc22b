using System.Diagnostics.CodeAnalysis;

namespace GameEngine;

/// <summary>Extension methods for engine objects that may be null or destroyed.</summary>
public static class EngineObjects
{
    /// <summary>Whether the object is neither null nor destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this EngineObject? engineObject) => engineObject is { IsDestroyed: false };
}
