using System;
using GameEngine;

namespace Tests.Support;

/// <summary>Gives a test backend the program's clock, so that tokens do not expire while a busy machine delays the test.</summary>
public sealed class ProgramTime : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => new(Clock.UtcNow);
}
