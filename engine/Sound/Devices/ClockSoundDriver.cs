using System;

namespace GameEngine;

/// <summary>Advances the mixer by the engine's clock.</summary>
internal sealed class ClockSoundDriver(SoundCore core) : SoundDriver
{
    private readonly double _start = Clock.Real;
    private readonly float[] _block = new float[VoiceMixer.MaxFrames * 2];
    private long _advancedFrames;

    /// <summary>Whether the sound is mixed, which only the level meter needs.</summary>
    public bool Mixes { get; set; }

    public override void CatchUp()
    {
        core.Flush();
        var now = (long)Math.Round((Clock.Real - _start) * BankFile.Frequency);
        while (_advancedFrames < now)
        {
            var frames = (int)Math.Min(now - _advancedFrames, VoiceMixer.MaxFrames);
            core.Advance(frames, Mixes ? _block.AsSpan(0, frames * 2) : []);
            _advancedFrames += frames;
        }
    }
}
