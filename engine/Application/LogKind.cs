namespace GameEngine;

/// <summary>The kind of a message in the engine's log.</summary>
public enum LogKind
{
    Error,
    Assert,
    Warning,
    Info,
    Exception,
}
