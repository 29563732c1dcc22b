using System;

namespace GameEngine;

/// <summary>A sound that the program supplies itself.</summary>
public interface ISoundBuffer
{
    bool IsValid { get; }

    /// <summary>Provides the interleaved samples for writing. They are all in the first region, and the second is empty.</summary>
    SoundResult Lock(int offsetBytes, int lengthBytes, out Memory<float> first, out Memory<float> second);

    SoundResult Unlock(Memory<float> first, Memory<float> second);

    /// <summary>Releases the handle. The samples are kept until the last voice that plays them has ended.</summary>
    SoundResult Release();
}
