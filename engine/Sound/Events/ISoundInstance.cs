namespace GameEngine;

/// <summary>One playable copy of an event.</summary>
public interface ISoundInstance
{
    bool IsValid { get; }

    /// <summary>A value that the program can use to identify its own object in a callback.</summary>
    nint UserData { get; set; }

    SoundResult GetDescription(out ISoundEvent description);

    SoundResult SetCallback(SoundCallback? callback, SoundCallbackType mask);

    /// <summary>Plays from the beginning, also when it is playing already.</summary>
    SoundResult Start();

    SoundResult Stop(SoundStopMode mode);

    SoundResult GetPlaybackState(out SoundPlaybackState state);

    SoundResult SetPaused(bool paused);

    SoundResult GetPaused(out bool paused);

    SoundResult SetParameterByName(string name, float value, bool ignoreSeekSpeed = false);

    /// <summary>The value as it was set.</summary>
    SoundResult GetParameterByName(string name, out float value);

    /// <summary>Seeks to a position in milliseconds. On a stopped instance, it applies to the next start only.</summary>
    SoundResult SetTimelinePosition(int milliseconds);

    SoundResult GetTimelinePosition(out int milliseconds);

    SoundResult Set3DAttributes(in SoundAttributes attributes);

    SoundResult SetProperty(SoundProperty property, float value);

    SoundResult GetProperty(SoundProperty property, out float value);

    /// <summary>Releases the handle. The instance plays to its end, or fades out if it would never end.</summary>
    SoundResult Release();
}
