using System;

namespace GameEngine;

/// <summary>Advances the mixer by the engine's clock, and mixes only while a listener is attached.</summary>
internal sealed class ClockSoundDriver(SoundCore core) : SoundDriver
{
    private readonly double _start = Clock.Real;
    private readonly float[] _block = new float[VoiceMixer.MaxFrames * 2];
    private long _passed;

    public delegate void Ear(ReadOnlySpan<float> samples);

    /// <summary>Gets every mixed block, in stereo.</summary>
    public Ear? Heard { get; set; }

    public override void CatchUp()
    {
        core.Flush();
        var now = (long)Math.Round((Clock.Real - _start) * BankFile.Frequency);
        while (_passed < now)
        {
            var frames = (int)Math.Min(now - _passed, VoiceMixer.MaxFrames);
            var output = Heard == null ? [] : _block.AsSpan(0, frames * 2);
            core.Advance(frames, output);
            Heard?.Invoke(output);
            _passed += frames;
        }
    }
}
