namespace GameEngine;

/// <summary>The main bus.</summary>
internal sealed class SoundBus(SoundEngine engine) : ISoundBus
{
    public bool IsValid => engine.IsValid;

    private SoundResult Alive => IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    public SoundResult SetPaused(bool paused)
    {
        if (IsValid)
            engine.Core.IsPaused = paused;
        return Alive;
    }

    public SoundResult GetPaused(out bool paused)
    {
        paused = IsValid && engine.Core.IsPaused;
        return Alive;
    }

    public SoundResult SetMute(bool muted)
    {
        if (IsValid)
            engine.Core.IsMuted = muted;
        return Alive;
    }

    public SoundResult GetMute(out bool muted)
    {
        muted = IsValid && engine.Core.IsMuted;
        return Alive;
    }
}
