/*
 * Drops log messages: callers see levels above Debug as enabled and may do the work of passing a
 * message, but Log returns without running the formatter.
 */
using System;
using Microsoft.Extensions.Logging;

namespace Tech.Pellora;

/// <summary>Discards the sign-in library's log output, because it contains tokens.</summary>
public sealed class AuthLogger : ILogger
{
    public string Category { get; set; } = "";

    public bool IsEnabled(LogLevel logLevel) => logLevel > LogLevel.Debug;

    public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
    {
    }

    public IDisposable? BeginScope<TState>(TState state) where TState : notnull => null;
}
