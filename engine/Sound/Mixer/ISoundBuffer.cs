using System;

namespace GameEngine;

/// <summary>A handle to a sound whose samples the program supplies.</summary>
public interface ISoundBuffer
{
    /// <summary>Returns a range of the interleaved samples for writing. The first region contains the whole range, and the second is empty.</summary>
    SoundResult Lock(int offsetBytes, int lengthBytes, out Memory<float> first, out Memory<float> second);

    SoundResult Unlock(Memory<float> first, Memory<float> second);

    /// <summary>Releases the handle. The samples are kept until the last voice that plays them has ended.</summary>
    SoundResult Release();
}
