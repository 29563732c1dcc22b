using System;
using System.Diagnostics;

namespace GameEngine;

/// <summary>The source of a host's time: the system clock, or one that is stepped.</summary>
public abstract class TimeSource
{
    /// <summary>The system clock.</summary>
    public static TimeSource Machine { get; } = new MachineTime();

    /// <summary>The time in seconds since a fixed moment, which never decreases.</summary>
    public abstract double Seconds { get; }

    public abstract DateTimeOffset UtcNow { get; }

    /// <summary>The time zone of <see cref="Clock.Now"/>.</summary>
    public virtual TimeZoneInfo Zone => TimeZoneInfo.Local;

    private sealed class MachineTime : TimeSource
    {
        private readonly long _start = Stopwatch.GetTimestamp();

        public override double Seconds => Stopwatch.GetElapsedTime(_start).TotalSeconds;

        public override DateTimeOffset UtcNow => DateTimeOffset.UtcNow;
    }
}
