namespace GameEngine;

/// <summary>The kind of a message in the engine's log. <c>Assert</c> is not used at present, because failed assertions throw exceptions.</summary>
public enum LogKind
{
    Error,
    Assert,
    Warning,
    Info,
    Exception,
}
