namespace GameEngine;

/// <summary>What kind of message reached the engine's log; the numbers go into reports.</summary>
public enum LogKind
{
    Error = 0,
    Assert = 1,
    Warning = 2,
    Info = 3,
    Exception = 4,
}
