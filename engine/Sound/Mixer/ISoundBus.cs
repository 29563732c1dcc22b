namespace GameEngine;

/// <summary>A way that many sounds share on their way to the loudspeaker.</summary>
public interface ISoundBus
{
    bool IsValid { get; }

    SoundResult SetPaused(bool paused);

    SoundResult GetPaused(out bool paused);

    SoundResult SetMute(bool muted);

    SoundResult GetMute(out bool muted);
}
