using System;

namespace GameEngine;

/// <summary>A sound that the program supplies itself.</summary>
public interface ISoundBuffer
{
    bool IsValid { get; }

    /// <summary>Gives the samples to write to, interleaved. All of them are in the first region; the second is empty.</summary>
    SoundResult Lock(int offsetBytes, int lengthBytes, out Memory<float> first, out Memory<float> second);

    SoundResult Unlock(Memory<float> first, Memory<float> second);

    /// <summary>Gives the handle up; the samples stay until the last voice that plays them has ended.</summary>
    SoundResult Release();
}
