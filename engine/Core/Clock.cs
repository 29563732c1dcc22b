using System;

namespace GameEngine;

/// <summary>The time of the running host. Game code takes its time from here, so that tests can step it.</summary>
public static class Clock
{
    private static TimeSource _source = TimeSource.Machine;
    private static double _start;

    /// <summary>The length of this frame in seconds of game time.</summary>
    public static float Delta { get; private set; }

    /// <summary>Seconds of game time since the start.</summary>
    public static double Game { get; private set; }

    /// <summary>The length of this frame in seconds, regardless of <see cref="Scale"/>.</summary>
    public static float UnscaledDelta { get; private set; }

    /// <summary>The speed of game time: 1 is real time, and 0 stops it.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Real seconds since the start.</summary>
    public static double Real => _source.Seconds - _start;

    /// <summary>The number of frames since the start, including the current one.</summary>
    public static long FrameNumber { get; private set; }

    /// <summary>Whether frames are stepped manually, for a test or a screenshot. If so, wait for worker threads, so that runs are deterministic.</summary>
    public static bool IsStepped { get; private set; }

    /// <summary>The current local date and time.</summary>
    public static DateTime Now => TimeZoneInfo.ConvertTime(_source.UtcNow, _source.Zone).DateTime;

    /// <summary>The current time in UTC. Safe to read on any thread.</summary>
    public static DateTime UtcNow => _source.UtcNow.UtcDateTime;

    internal static TimeZoneInfo Zone => _source.Zone;

    internal static void Reset(TimeSource source)
    {
        _source = source;
        _start = source.Seconds;
        Delta = 0;
        UnscaledDelta = 0;
        Game = 0;
        Scale = 1;
        FrameNumber = 0;
    }

    internal static void BeginFrame(float seconds, bool isStepped)
    {
        IsStepped = isStepped;
        FrameNumber++;
        UnscaledDelta = seconds;
        Delta = seconds * Scale;
        Game += Delta;
    }
}
