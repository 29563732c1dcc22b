namespace GameEngine;

/// <summary>A handle to an instance of a sound event. Each instance plays independently.</summary>
public interface ISoundInstance
{
    bool IsValid { get; }

    /// <summary>A value for the program's own use, for example to identify an object in a callback.</summary>
    nint UserData { get; set; }

    SoundResult GetDescription(out ISoundEvent description);

    SoundResult SetCallback(SoundCallback? callback, SoundCallbackType mask);

    /// <summary>
    /// Plays the event from the beginning, or from the position that was set while it was stopped. An instance that is already playing starts again.
    /// </summary>
    SoundResult Start();

    SoundResult Stop(SoundStopMode mode);

    SoundResult GetPlaybackState(out SoundPlaybackState state);

    SoundResult SetPaused(bool paused);

    SoundResult GetPaused(out bool paused);

    SoundResult SetParameterByName(string name, float value);

    /// <summary>Returns the value that was set last, even if it is outside the parameter's range.</summary>
    SoundResult GetParameterByName(string name, out float value);

    /// <summary>Seeks to a position. On a stopped instance, it applies only to the next start.</summary>
    SoundResult SetTimelinePosition(int milliseconds);

    SoundResult GetTimelinePosition(out int milliseconds);

    SoundResult Set3DAttributes(in SoundAttributes attributes);

    SoundResult SetProperty(SoundProperty property, float value);

    /// <summary>Releases the handle. A playing instance plays to its end, or fades out if it would play for ever.</summary>
    /// <remarks>An instance that still waits for its supplied sound never plays.</remarks>
    SoundResult Release();
}
