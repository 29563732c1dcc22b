using System;
using System.Runtime.InteropServices;
using System.Threading;

namespace GameEngine;

/// <summary>One sound of a loaded bank: unpacked when an event that needs it starts, given up when none does.</summary>
internal sealed class SoundSource(BankSound sound, string bank)
{
    /// <summary>Effects shorter than this must sound at once when they start, so their beginnings are decoded ahead and kept.</summary>
    private const int LongestPreloaded = 2 * BankFile.Frequency;

    /// <summary>In longer sounds, which are songs, a timeline may seek. They must then go on at once, so they are decoded as a whole.</summary>
    private const int LongestStreamed = 40 * BankFile.Frequency;

    /// <summary>Half a second: an area starts a dozen loops at once, and the streamer goes on with one after another.</summary>
    private const int OpenedBlocks = 3;

    /// <summary>Until the memory is needed for something else, a second start finds the samples again.</summary>
    private readonly WeakReference<PlayableSound?> _last = new(null);

    private int _users;
    private bool _decodesOnDemand;
    private volatile PlayableSound? _current;
    private volatile PlayableSound? _preloaded;

    /// <summary>Null while nobody plays it.</summary>
    public PlayableSound? Current => _decodesOnDemand ? _current ??= Open(now: true) : _current;

    /// <summary>Speech is recorded at a lower frequency than the mix, and is decoded as a whole when it starts.</summary>
    private bool CanStream =>
        sound is { Encoding: SoundEncoding.Vorbis, Frequency: BankFile.Frequency, Channels: 1 or 2, Frames: > 0 and < LongestStreamed };

    /// <summary>Worker thread: decodes the beginning of a short effect before anybody plays it.</summary>
    public void Preload(VorbisDecoders decoders)
    {
        if (!CanStream || sound.Frames >= LongestPreloaded || _preloaded != null)
            return;
        var samples = new StreamedSound(sound.Bytes, sound.Channels, sound.Frames, keptBlocks: 1, bank);
        samples.DecodeBeginning(decoders);
        _preloaded = samples;
    }

    /// <summary>Main thread: makes the samples available in <see cref="Current"/>.</summary>
    /// <param name="now">
    /// Whether the mixer runs on this thread and needs complete samples. They are then decoded when it asks, since most choices of an event never play.
    /// </param>
    public void Acquire(bool now)
    {
        if (_users++ > 0)
            return;
        _current = _preloaded ?? (_last.TryGetTarget(out var kept) ? kept : null);
        _decodesOnDemand = now && sound.Encoding == SoundEncoding.Vorbis;
        if (!_decodesOnDemand)
            _current ??= Open(now);
    }

    /// <summary>Main thread. Voices that still play keep their samples themselves.</summary>
    public void Release()
    {
        if (--_users > 0)
            return;
        _decodesOnDemand = false;
        _current = null;
    }

    private PlayableSound Open(bool now)
    {
        if (sound.Encoding == SoundEncoding.Pcm16 && sound.Frequency == BankFile.Frequency
            && sound.Channels is 1 or 2 && sound.Bytes.Length >= sound.Frames * sound.Channels * 2
            && MemoryMarshal.TryGetArray(sound.Bytes, out var segment))
            return Remember(new PlayableSound(segment.Array!, segment.Offset, sound.Channels, sound.Frames));

        if (CanStream && !now)
            return Remember(Stream());

        var opened = new PlayableSound(Math.Clamp(sound.Channels, 1, 2), sound.Frames);
        if (now)
            Decode(opened);
        else
            ThreadPool.UnsafeQueueUserWorkItem(static work => work.Source.Decode(work.Opened), (Source: this, Opened: opened), preferLocal: false);
        return Remember(opened);
    }

    private StreamedSound Stream()
    {
        var samples = new StreamedSound(sound.Bytes, sound.Channels, sound.Frames, OpenedBlocks, bank);
        ThreadPool.UnsafeQueueUserWorkItem(static samples => samples.DecodeBeginning(new VorbisDecoders()), samples, preferLocal: false);
        return samples;
    }

    private PlayableSound Remember(PlayableSound samples)
    {
        _last.SetTarget(samples);
        return samples;
    }

    private void Decode(PlayableSound target)
    {
        try
        {
            if (sound.Encoding == SoundEncoding.Vorbis && sound.Frequency == BankFile.Frequency)
                target.DecodeProgressively(sound.Bytes.ToArray());
            else
                DecodeWhole(target);
        }
        catch (Exception exception)
        {
            EngineLog.Warning($"A sound of the bank {bank} is broken and stays silent: {exception.Message}");
        }

        target.DecodedFrames = target.Frames;
    }

    private void DecodeWhole(PlayableSound target)
    {
        if (sound.Encoding == SoundEncoding.Vorbis)
        {
            var clip = AudioClip.Decode(sound.Bytes.ToArray());
            target.Fill(clip.Data, clip.Channels, clip.Frequency);
            return;
        }

        var plain = MemoryMarshal.Cast<byte, short>(sound.Bytes.Span);
        var samples = new float[plain.Length];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = plain[i] / 32767f;
        target.Fill(samples, sound.Channels, sound.Frequency);
    }
}
