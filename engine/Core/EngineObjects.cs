using System.Diagnostics.CodeAnalysis;

namespace GameEngine;

/// <summary>What can be asked of an engine object that may be null or destroyed.</summary>
public static class EngineObjects
{
    /// <summary>Whether the object is there and not destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this EngineObject? thing) => thing is { IsDestroyed: false };
}
