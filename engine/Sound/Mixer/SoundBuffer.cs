using System;

namespace GameEngine;

/// <summary>The engine's implementation of a sound that the program supplies.</summary>
internal sealed class SoundBuffer(SoundBufferInfo info, bool isValid) : ISoundBuffer
{
    private readonly float[] _samples = new float[info.Length / sizeof(float)];
    private PlayableSound? _playable;

    public bool IsValid { get; private set; } = isValid;

    /// <summary>The samples in the mixer's format, which are converted again after a change. Voices that are playing keep the old ones.</summary>
    public PlayableSound Playable => _playable ??= PlayableSound.From(_samples, info.Channels, info.Frequency);

    public SoundResult Lock(int offsetBytes, int lengthBytes, out Memory<float> first, out Memory<float> second)
    {
        first = default;
        second = default;
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        if (offsetBytes < 0 || lengthBytes < 0 || (long)offsetBytes + lengthBytes > info.Length)
            return SoundResult.ERR_BAD_DATA;
        first = _samples.AsMemory(offsetBytes / sizeof(float), lengthBytes / sizeof(float));
        return SoundResult.OK;
    }

    public SoundResult Unlock(Memory<float> first, Memory<float> second)
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        _playable = null;
        return SoundResult.OK;
    }

    public SoundResult Release()
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        IsValid = false;
        return SoundResult.OK;
    }
}
