namespace GameEngine;

/// <summary>The kind of a message in the engine's log. The numbers are part of reports, so they must not change.</summary>
public enum LogKind
{
    Error = 0,
    Assert = 1,
    Warning = 2,
    Info = 3,
    Exception = 4,
}
