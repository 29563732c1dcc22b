using System;

namespace GameEngine;

/// <summary>A time source that advances only when it is told to, which makes runs deterministic.</summary>
public sealed class SteppedTime : TimeSource
{
    // In ticks, the unit of DateTimeOffset, so that Seconds and UtcNow always advance by the same time.
    private long _ticks;

    public SteppedTime(DateTimeOffset? start = null) => Start = start ?? new DateTimeOffset(2026, 9, 1, 9, 0, 0, TimeSpan.Zero);

    public DateTimeOffset Start { get; }

    public override double Seconds => TimeSpan.FromTicks(_ticks).TotalSeconds;

    public override DateTimeOffset UtcNow => Start.AddTicks(_ticks);

    public override TimeZoneInfo Zone => TimeZoneInfo.Utc;

    public void Advance(double seconds) => _ticks += (long)Math.Round(seconds * TimeSpan.TicksPerSecond);
}
