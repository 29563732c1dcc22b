/*
 * Backs a sound buffer with a plain float array, so that audio written by the program lands in
 * memory, while the system records the calls. Sizes and offsets arrive in bytes and are divided by
 * four to get samples.
 */
using System;
using GameEngine;

namespace Tests.Support;

/// <summary>A sound buffer of <see cref="FakeSoundSystem"/>.</summary>
public sealed class FakeSoundBuffer(FakeSoundSystem sound, SoundBufferInfo info) : ISoundBuffer
{
    private readonly float[] _samples = new float[info.Length / sizeof(float)];

    public int SampleCount => _samples.Length;

    public SoundResult Lock(int offsetBytes, int lengthBytes, out Memory<float> first, out Memory<float> second)
    {
        // Offset 8 and length 16 give samples 2 to 5. The range must fit the array, as it never
        // wraps into the second part.
        first = _samples.AsMemory(offsetBytes / sizeof(float), lengthBytes / sizeof(float));
        second = default;
        return sound.Record("Buffer.Lock", offsetBytes, lengthBytes);
    }

    public SoundResult Unlock(Memory<float> first, Memory<float> second) => sound.Record("Buffer.Unlock", first.Length, second.Length);

    public SoundResult Release() => sound.Record("Buffer.Release");
}
