/*
 * Passes pause and mute on to the core's volatile flags, which the mixer reads when it next
 * advances.
 */
namespace GameEngine;

/// <summary>The engine's implementation of the main bus.</summary>
internal sealed class SoundBus(SoundEngine engine) : ISoundBus
{
    public bool IsValid => engine.IsValid;

    private SoundResult Status => IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    public SoundResult SetPaused(bool paused)
    {
        if (IsValid)
            engine.Core.IsPaused = paused;
        return Status;
    }

    public SoundResult SetMute(bool muted)
    {
        // Unlike a pause, muting fades only the output, and the playheads run on.
        if (IsValid)
            engine.Core.IsMuted = muted;
        return Status;
    }
}
