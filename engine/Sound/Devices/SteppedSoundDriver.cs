using System.Collections.Generic;

namespace GameEngine;

/// <summary>Advances the mixer by a sixtieth of a second per update, and keeps all of its output.</summary>
internal sealed class SteppedSoundDriver(SoundCore core) : SoundDriver
{
    /// <summary>The number of frames per update.</summary>
    public const int Frames = BankFile.Frequency / 60;

    private readonly float[] _block = new float[Frames * 2];

    /// <summary>The output so far, as interleaved stereo samples.</summary>
    public List<float> Heard { get; } = [];

    public override void CatchUp()
    {
        core.Flush();
        core.Advance(Frames, _block);
        Heard.AddRange(_block);
    }
}
