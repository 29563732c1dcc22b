using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Records from the microphone, one recording at a time.</summary>
public static class Microphone
{
    private static IRecorder _recorder = new DeviceRecorder();

    /// <summary>The names of the devices that can be opened.</summary>
    public static IReadOnlyList<string> Devices => _recorder.Devices;

    /// <summary>Starts a recording, and returns the clip that it fills.</summary>
    /// <param name="device">The name of the device; null for the first one.</param>
    /// <param name="seconds">The length of the clip.</param>
    /// <param name="frequency">The sample rate of the clip.</param>
    /// <exception cref="InvalidOperationException">No microphone can be opened.</exception>
    public static AudioClip Start(string? device, int seconds, int frequency) => _recorder.Start(device, seconds, frequency);

    /// <summary>Ends the recording. The rest of the clip stays silent.</summary>
    public static void End() => _recorder.End();

    /// <summary>Replaces the microphone by a sound file, which starts again with each recording.</summary>
    public static void UseFile(string file) => Use(new FileRecorder(file));

    internal static void Use(IRecorder recorder)
    {
        _recorder.Dispose();
        _recorder = recorder;
    }

    internal static void Update() => _recorder.Update();

    /// <summary>Ends any recording, closes the device, and returns from a sound file to the real microphone.</summary>
    internal static void Close() => Use(new DeviceRecorder());
}
