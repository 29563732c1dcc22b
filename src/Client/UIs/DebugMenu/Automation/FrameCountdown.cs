using GameEngine;

namespace Client.UIs.DebugMenu;

/// <summary>Counts down game time from code that runs in every GUI pass, subtracting each frame's time only once.</summary>
internal sealed class FrameCountdown(float seconds)
{
    private long _countedFrame = -1;

    public float Seconds { get; set; } = seconds;

    /// <returns>The seconds that are left.</returns>
    public float Step()
    {
        if (_countedFrame != Clock.FrameNumber)
            Seconds -= Clock.Delta;
        _countedFrame = Clock.FrameNumber;
        return Seconds;
    }
}
