using System.Collections.Generic;

namespace GameEngine;

/// <summary>Advances the mixer by one short step per update, and keeps all of its output.</summary>
internal sealed class SteppedSoundDriver(SoundCore core) : SoundDriver
{
    public const int Frames = BankFile.Frequency / 60;

    private readonly float[] _block = new float[Frames * 2];

    /// <summary>Stereo, interleaved.</summary>
    public List<float> Heard { get; } = [];

    public override void CatchUp()
    {
        core.Flush();
        core.Advance(Frames, _block);
        Heard.AddRange(_block);
    }
}
