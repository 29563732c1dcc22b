using System;
using GameEngine;

namespace Tests.Support;

/// <summary>Gives a test backend the program's clock, so that tokens do not expire while a busy machine delays the test.</summary>
public sealed class ProgramTime : TimeProvider
{
    /// <summary>The time by which the program's clock is fast.</summary>
    public TimeSpan ProgramIsFastBy { get; set; }

    public override DateTimeOffset GetUtcNow() => new(Clock.UtcNow - ProgramIsFastBy);
}
