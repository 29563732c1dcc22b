namespace GameEngine;

/// <summary>Decides whether views of the world are drawn with fewer pixels, because the machine can't draw 60 frames a second otherwise.</summary>
/// <remarks>
/// The resolution changes only after many late, or many short, frames. The full one returns only when frames are so short that it will last, so the picture
/// does not keep changing. To measure that, <see cref="WindowModule.WaitForRefresh"/> does not wait while the resolution is reduced.
/// </remarks>
internal sealed class AdaptiveResolution
{
    /// <summary>The length from which a frame is late: a little more than a sixtieth of a second, because frames vary.</summary>
    private const float LateSeconds = 0.018f;

    /// <summary>The most that a frame can get longer when the full resolution returns, as a factor. Up to 1.4 has been measured.</summary>
    private const float MaxGrowth = 1.5f;

    /// <summary>The share of late frames from which the resolution is reduced.</summary>
    private const float MaxLateShare = 0.05f;

    /// <summary>The share of frames that may be late after the full resolution has returned.</summary>
    private const float MaxLateShareAfterReturn = 0.03f;

    /// <summary>The number of frames over which the shares are averaged.</summary>
    /// <remarks>
    /// After smooth frames it takes about 60 late ones in a row to reduce the resolution, which is more than a machine stutters between two areas.
    /// </remarks>
    private const float AveragedFrames = 1200;

    /// <summary>The share of late frames or, at the reduced resolution, of those that would be late at the full one.</summary>
    private float _lateShare;

    /// <summary>Whether views of the world are to be drawn with fewer pixels.</summary>
    public bool IsReduced { get; private set; }

    /// <summary>Takes the length of a frame into account.</summary>
    public void AddFrame(float seconds)
    {
        var secondsAtFullSize = IsReduced ? seconds * MaxGrowth : seconds;
        var lateness = secondsAtFullSize > LateSeconds ? 1 : 0;
        _lateShare += (lateness - _lateShare) / AveragedFrames;
        if (!IsReduced && _lateShare > MaxLateShare)
        {
            IsReduced = true;
            _lateShare = 1;
        }
        else if (IsReduced && _lateShare < MaxLateShareAfterReturn)
        {
            IsReduced = false;
            _lateShare = 0;
        }
    }
}
