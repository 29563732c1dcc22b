using System;

namespace GameEngine;

/// <summary>What the last finished frame has cost.</summary>
public static class FrameStats
{
    private static int _draws;
    private static int _triangles;
    private static TimeSpan _uploading;
    private static TimeSpan _collecting;
    private static TimeSpan _submitting;

    public static int Draws { get; private set; }

    public static int Triangles { get; private set; }

    /// <summary>Milliseconds of giving new pictures to the graphics card, before anybody sees them.</summary>
    public static double UploadMilliseconds { get; private set; }

    /// <summary>Milliseconds of looking for what is seen and putting it in order.</summary>
    public static double CollectMilliseconds { get; private set; }

    /// <summary>Milliseconds of handing it to the graphics card.</summary>
    public static double SubmitMilliseconds { get; private set; }

    internal static void Drawn(int triangles)
    {
        _draws++;
        _triangles += triangles;
    }

    internal static void Uploaded(TimeSpan time) => _uploading += time;

    internal static void Collected(TimeSpan time) => _collecting += time;

    internal static void Submitted(TimeSpan time) => _submitting += time;

    internal static void FinishFrame()
    {
        Draws = _draws;
        Triangles = _triangles;
        UploadMilliseconds = _uploading.TotalMilliseconds;
        CollectMilliseconds = _collecting.TotalMilliseconds;
        SubmitMilliseconds = _submitting.TotalMilliseconds;
        _draws = _triangles = 0;
        _uploading = _collecting = _submitting = default;
    }
}
