namespace GameEngine;

/// <summary>The data of a <see cref="SoundCallback"/>. It is valid only during the call.</summary>
public sealed class SoundCallbackData
{
    /// <summary>The name of the marker, if the timeline has reached one.</summary>
    public string Marker { get; init; } = "";

    /// <summary>The sound that the program supplies for <see cref="SoundCallbackType.CREATE_PROGRAMMER_SOUND"/>. Without one, the instance stops.</summary>
    public ISoundBuffer? Sound { get; set; }

    /// <summary>The mixer's time at which the marker was reached or the instance ended, in frames; 0 if the instance was stopped at once.</summary>
    internal long Frame { get; set; }
}
