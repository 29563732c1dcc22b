using System;
using System.Threading;

namespace GameEngine;

/// <summary>A stereo sound of unknown length, which one thread writes while the mixer plays it.</summary>
/// <remarks>The samples are in a ring buffer. The writer and the mixer each advance one end of it, so neither needs a lock.</remarks>
internal sealed class SoundStream
{
    public const int Channels = 2;

    private const float Scale = 1f / short.MaxValue;
    private const float GainStep = 1f / Voice.ShortFadeFrames;

    private readonly short[] _samples = new short[BankFile.Frequency * Channels];
    private long _written;
    private long _played;
    private float _gain;
    private volatile bool _isPaused = true;
    private volatile bool _continuesThroughGaps;
    private bool _isClosed;

    /// <summary>The number of frames that have been played, including silent ones in gaps.</summary>
    public long Played => Volatile.Read(ref _played);

    /// <summary>The number of frames that have been written.</summary>
    public long Written => Volatile.Read(ref _written);

    /// <summary>Whether the buffer is full. It holds one second.</summary>
    public bool IsFull => FreeFrames == 0;

    /// <summary>Whether the stream is paused, as it is at first.</summary>
    public bool IsPaused
    {
        get => _isPaused;
        set => _isPaused = value;
    }

    /// <summary>Whether the stream continues in silence while samples are missing. Otherwise it waits for them.</summary>
    public bool ContinuesThroughGaps
    {
        get => _continuesThroughGaps;
        set => _continuesThroughGaps = value;
    }

    /// <summary>Whether the stream was closed and has faded out, so that the mixer can remove it; main thread only.</summary>
    public bool IsOver => _isClosed && Volatile.Read(ref _gain) == 0;

    /// <summary>Whether the stream is playing. It counts as speech, which lowers the music.</summary>
    public bool IsSpeaking => !_isPaused && AvailableFrames > 0;

    private long AvailableFrames => Written - Played;

    private int FreeFrames => (int)Math.Clamp(_samples.Length / Channels - AvailableFrames, 0, _samples.Length / Channels);

    /// <summary>Fades out and closes the stream; main thread only.</summary>
    public void Close()
    {
        _isPaused = true;
        _isClosed = true;
    }

    /// <summary>Appends as many interleaved samples as there is room for; writer's thread only.</summary>
    /// <returns>The number of samples taken.</returns>
    public int Write(ReadOnlySpan<short> samples)
    {
        var frames = Math.Min(FreeFrames, samples.Length / Channels);
        var taken = samples[..(frames * Channels)];
        var at = (int)(_written * Channels % _samples.Length);
        var first = Math.Min(taken.Length, _samples.Length - at);
        taken[..first].CopyTo(_samples.AsSpan(at));
        taken[first..].CopyTo(_samples);
        Volatile.Write(ref _written, _written + frames);
        return taken.Length;
    }

    /// <summary>Adds the next block to the bus; mixer's thread only.</summary>
    public void Mix(Span<float> bus, int frames, bool isFrozen)
    {
        var pauses = _isPaused || isFrozen;
        if (pauses && _gain == 0)
            return;
        var count = (int)Math.Clamp(AvailableFrames, 0, frames);
        var at = (int)(_played * Channels % _samples.Length);
        for (var i = 0; i < count * Channels; i += Channels)
        {
            _gain = Math.Clamp(_gain + (pauses ? -GainStep : GainStep), 0, 1);
            bus[i] += _samples[at] * Scale * _gain;
            bus[i + 1] += _samples[at + 1] * Scale * _gain;
            at += Channels;
            if (at == _samples.Length)
                at = 0;
        }

        // After a gap or a pause, the samples fade in. Those that fade out at a pause are played again afterwards.
        if (pauses || count < frames)
            _gain = 0;
        if (!pauses)
            AdvancePosition(count, frames);
    }

    /// <summary>Advances by a block without mixing it; mixer's thread only.</summary>
    public void Skip(int frames, bool isFrozen)
    {
        _gain = 0;
        if (!_isPaused && !isFrozen)
            AdvancePosition((int)Math.Clamp(AvailableFrames, 0, frames), frames);
    }

    private void AdvancePosition(int available, int frames) => Volatile.Write(ref _played, _played + (_continuesThroughGaps ? frames : available));
}
