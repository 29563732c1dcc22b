using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Records from the microphone, one recording at a time.</summary>
public static class Microphone
{
    private static IRecorder _recorder = new DeviceRecorder();

    /// <summary>The names of the devices that can be opened.</summary>
    public static IReadOnlyList<string> Devices => _recorder.Devices;

    public static bool IsRecording => _recorder.IsRecording;

    /// <summary>
    /// Begins to record into a clip of that many seconds, which fills while it records. Without a name the first device is taken.
    /// </summary>
    /// <exception cref="InvalidOperationException">No microphone can be opened.</exception>
    public static AudioClip Start(string? device, int seconds, int frequency) => _recorder.Start(device, seconds, frequency);

    /// <summary>Ends the recording, whatever device is named. The rest of the clip stays silent.</summary>
    public static void End(string? device = null) => _recorder.End();

    /// <summary>Puts a sound file in place of the microphone, from its start at each recording.</summary>
    public static void UseFile(string file) => Use(new FileRecorder(file));

    internal static void Use(IRecorder recorder)
    {
        _recorder.Dispose();
        _recorder = recorder;
    }

    internal static void Update() => _recorder.Update();

    internal static void Close() => Use(new DeviceRecorder());
}
