using System;
using System.Diagnostics;

namespace GameEngine;

/// <summary>Adds the time until its disposal to <see cref="FrameStats.DeviceMilliseconds"/>. Timers must not be nested.</summary>
internal readonly struct DeviceTimer() : IDisposable
{
    private readonly long _start = Stopwatch.GetTimestamp();

    public void Dispose() => FrameStats.AddDeviceTime(Stopwatch.GetElapsedTime(_start));
}
