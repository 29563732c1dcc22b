namespace GameEngine;

/// <summary>One playable copy of an event.</summary>
public interface ISoundInstance
{
    bool IsValid { get; }

    /// <summary>A number of the program's own, to find its object again inside a callback.</summary>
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

    /// <summary>Milliseconds. On a stopped instance: where its next start begins, once.</summary>
    SoundResult SetTimelinePosition(int milliseconds);

    SoundResult GetTimelinePosition(out int milliseconds);

    SoundResult Set3DAttributes(in SoundAttributes attributes);

    SoundResult SetProperty(SoundProperty property, float value);

    SoundResult GetProperty(SoundProperty property, out float value);

    /// <summary>Gives the handle up. The instance plays to its end; one that cannot end by itself fades out.</summary>
    SoundResult Release();
}
