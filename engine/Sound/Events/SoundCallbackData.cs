namespace GameEngine;

/// <summary>What belongs to a callback: the marker reached, or the request for a supplied sound. Valid during the call.</summary>
public sealed class SoundCallbackData
{
    /// <summary>The raw name of the marker; empty for other reports.</summary>
    public string Marker { get; init; } = "";

    /// <summary>Milliseconds on the timeline at which the marker stands.</summary>
    public int Position { get; init; }

    /// <summary>When it happened, in frames of the mixer's own time.</summary>
    internal long Frame { get; set; }

    /// <summary>The answer to <see cref="SoundCallbackType.CREATE_PROGRAMMER_SOUND"/>; left empty, the instance ends.</summary>
    public ISoundBuffer? Sound { get; set; }
}
