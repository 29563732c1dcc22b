namespace GameEngine;

/// <summary>A mixer bus, through which a group of sounds is routed.</summary>
public interface ISoundBus
{
    bool IsValid { get; }

    SoundResult SetPaused(bool paused);

    SoundResult GetPaused(out bool paused);

    SoundResult SetMute(bool muted);

    SoundResult GetMute(out bool muted);
}
