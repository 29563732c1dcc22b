using System;

namespace GameEngine;

/// <summary>Advances the mixer by the engine's clock. It mixes only if there is a handler for the samples.</summary>
internal sealed class ClockSoundDriver(SoundCore core) : SoundDriver
{
    private readonly double _start = Clock.Real;
    private readonly float[] _block = new float[VoiceMixer.MaxFrames * 2];
    private long _advancedFrames;

    public delegate void SamplesHandler(ReadOnlySpan<float> samples);

    /// <summary>Receives every mixed block of interleaved stereo samples, or null.</summary>
    public SamplesHandler? Heard { get; set; }

    public override void CatchUp()
    {
        core.Flush();
        var now = (long)Math.Round((Clock.Real - _start) * BankFile.Frequency);
        while (_advancedFrames < now)
        {
            var frames = (int)Math.Min(now - _advancedFrames, VoiceMixer.MaxFrames);
            var output = Heard == null ? [] : _block.AsSpan(0, frames * 2);
            core.Advance(frames, output);
            Heard?.Invoke(output);
            _advancedFrames += frames;
        }
    }
}
