using System;

namespace GameEngine;

/// <summary>The time of the running host. Everything in the program that measures time asks it.</summary>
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

    /// <summary>Whether somebody steps the frames, for a test or a picture. Then no frame may depend on how fast a worker is: wait for it.</summary>
    public static bool IsStepped { get; private set; }

    public static DateTime Now => TimeZoneInfo.ConvertTime(_source.UtcNow, _source.Zone).DateTime;

    /// <summary>Can be read on any thread.</summary>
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
