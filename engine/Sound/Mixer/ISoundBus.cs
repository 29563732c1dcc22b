namespace GameEngine;

/// <summary>A handle to a mixer bus, which controls all sounds that are routed through it.</summary>
public interface ISoundBus
{
    bool IsValid { get; }

    SoundResult SetPaused(bool paused);

    SoundResult SetMute(bool muted);
}
