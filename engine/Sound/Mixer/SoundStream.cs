using System;
using System.Threading;

namespace GameEngine;

/// <summary>A stereo sound of unknown length, which one thread writes while the mixer plays it.</summary>
/// <remarks>The samples lie in a ring. The writer and the mixer each advance one end of it, so neither needs a lock.</remarks>
internal sealed class SoundStream
{
    public const int Channels = 2;

    private const float Scale = 1 / 32767f;
    private const float GainStep = 1f / Voice.ShortRamp;

    private readonly short[] _samples = new short[BankFile.Frequency * Channels];
    private long _written;
    private long _played;
    private float _gain;
    private volatile bool _isPaused = true;
    private volatile bool _bridgesGaps;

    /// <summary>The frames that have been played, including silence in place of missing ones.</summary>
    public long Played => Volatile.Read(ref _played);

    /// <summary>The frames that have been written.</summary>
    public long Written => Volatile.Read(ref _written);

    /// <summary>Whether a second of samples is waiting to be played.</summary>
    public bool IsFull => Room == 0;

    /// <summary>A stream begins paused.</summary>
    public bool IsPaused
    {
        get => _isPaused;
        set => _isPaused = value;
    }

    /// <summary>Whether time goes on in silence when no samples are left. Otherwise the stream waits for more.</summary>
    public bool BridgesGaps
    {
        get => _bridgesGaps;
        set => _bridgesGaps = value;
    }

    /// <summary>Whether the stream is finished with, and can be forgotten.</summary>
    public bool IsClosed { get; private set; }

    public bool IsSpeaking => !_isPaused && Waiting > 0;

    private long Waiting => Written - Played;

    private int Room => (int)Math.Clamp(_samples.Length / Channels - Waiting, 0, _samples.Length / Channels);

    /// <summary>Fades out and ends; main thread only.</summary>
    public void Close()
    {
        _isPaused = true;
        IsClosed = true;
    }

    /// <summary>Appends as many interleaved samples as there is room for; writer's thread only.</summary>
    /// <returns>The number of samples taken.</returns>
    public int Write(ReadOnlySpan<short> samples)
    {
        var frames = Math.Min(Room, samples.Length / Channels);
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
        var count = (int)Math.Clamp(Waiting, 0, frames);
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

        // The next samples fade in after a gap. Those that a pause fades out are played again on resuming.
        if (pauses || count < frames)
            _gain = 0;
        if (!pauses)
            Pass(count, frames);
    }

    /// <summary>Lets a block pass without mixing it; mixer's thread only.</summary>
    public void Skip(int frames, bool isFrozen)
    {
        if (!_isPaused && !isFrozen)
            Pass((int)Math.Clamp(Waiting, 0, frames), frames);
    }

    private void Pass(int available, int frames) => Volatile.Write(ref _played, _played + (_bridgesGaps ? frames : available));
}
