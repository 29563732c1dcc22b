using System;

namespace GameEngine;

/// <summary>The running host's time, which all of the program's timing is based on.</summary>
public static class Clock
{
    private static TimeSource _source = TimeSource.Machine;
    private static double _start;

    /// <summary>Game seconds of this frame.</summary>
    public static float Delta { get; private set; }

    /// <summary>Game seconds since the start.</summary>
    public static double Game { get; private set; }

    /// <summary>Seconds of this frame, whatever the <see cref="Scale"/>.</summary>
    public static float UnscaledDelta { get; private set; }

    /// <summary>How much faster than real time the game runs.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Real seconds since the start.</summary>
    public static double Real => _source.Seconds - _start;

    public static long FrameNumber { get; private set; }

    /// <summary>Whether frames are stepped manually, for a test or a screenshot. If so, wait for worker threads, so that runs are deterministic.</summary>
    public static bool IsStepped { get; private set; }

    public static DateTime Now => TimeZoneInfo.ConvertTime(_source.UtcNow, _source.Zone).DateTime;

    /// <summary>The current time in UTC. Safe to read on any thread.</summary>
    public static DateTime UtcNow => _source.UtcNow.UtcDateTime;

    internal static TimeZoneInfo Zone => _source.Zone;

    internal static void Reset(TimeSource source)
    {
        _source = source;
        _start = source.Seconds;
        Delta = UnscaledDelta = 0;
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
