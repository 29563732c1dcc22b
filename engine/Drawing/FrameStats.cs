using System;

namespace GameEngine;

/// <summary>Draw counts and timings of the last finished frame.</summary>
public static class FrameStats
{
    private static int _drawsSoFar;
    private static int _trianglesSoFar;
    private static TimeSpan _uploading;
    private static TimeSpan _inDevice;

    /// <summary>The number of draw calls of cameras and overlays, without those for the sky, sprite masks and shadow maps.</summary>
    public static int Draws { get; private set; }

    /// <summary>The number of triangles in those draw calls.</summary>
    public static int Triangles { get; private set; }

    /// <summary>The time spent uploading textures.</summary>
    public static double UploadMilliseconds { get; private set; }

    /// <summary>The time spent in the graphics device, drawing and presenting. The rest of a frame is the program's own work.</summary>
    public static double DeviceMilliseconds { get; private set; }

    internal static void AddDraw(int triangles)
    {
        _drawsSoFar++;
        _trianglesSoFar += triangles;
    }

    internal static void AddUploadTime(TimeSpan time) => _uploading += time;

    internal static void AddDeviceTime(TimeSpan time) => _inDevice += time;

    internal static void FinishFrame()
    {
        Draws = _drawsSoFar;
        Triangles = _trianglesSoFar;
        UploadMilliseconds = _uploading.TotalMilliseconds;
        DeviceMilliseconds = _inDevice.TotalMilliseconds;
        _drawsSoFar = 0;
        _trianglesSoFar = 0;
        _uploading = TimeSpan.Zero;
        _inDevice = TimeSpan.Zero;
    }
}
