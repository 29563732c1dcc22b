using System;
using GameEngine;

namespace Tests.Support;

/// <summary>The program's own clock, for a backend whose tokens must not expire while a busy machine holds up the test.</summary>
public sealed class ProgramTime : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => new(Clock.UtcNow);
}
