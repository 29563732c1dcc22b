using System;

namespace GameEngine;

/// <summary>The report left by an earlier run that crashed.</summary>
/// <param name="Text">The run's last log messages, at most 1 MB.</param>
/// <param name="Time">The time of the run's last log message, in UTC.</param>
public sealed record CrashReport(string Text, DateTime Time)
{
    internal string File { get; init; } = "";
}
