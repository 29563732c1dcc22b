using System;
using System.Runtime.InteropServices;
using System.Threading;

namespace GameEngine;

/// <summary>A sound of a loaded bank. It is decoded when an event that needs it starts, and released when no event needs it any more.</summary>
internal sealed class SoundSource(BankSound sound, string bankName)
{
    /// <summary>The maximum length of effects that are preloaded, so that they start without a delay.</summary>
    private const int MaxPreloadedFrames = 2 * BankFile.Frequency;

    /// <summary>
    /// The maximum length of streamed sounds. Longer ones, of which there are none at present, are decoded as a whole, because a seek in a stream
    /// decodes everything on the way to its target.
    /// </summary>
    private const int MaxStreamedFrames = 40 * BankFile.Frequency;

    /// <summary>
    /// The number of blocks at the beginning of a streamed sound that are decoded without the streamer. They last half a second, because an area
    /// starts a dozen loops at the same time, and the streamer continues with one after another.
    /// </summary>
    private const int InitialBlocks = 3;

    /// <summary>The samples of the last use, which can be used again until they are garbage-collected.</summary>
    private readonly WeakReference<PlayableSound?> _lastSound = new(null);

    private int _users;
    private volatile PlayableSound? _current;
    private volatile PlayableSound? _preloaded;

    /// <summary>The samples, or null while no event needs the sound.</summary>
    public PlayableSound? Current => _current;

    /// <summary>Whether the sound can be streamed. Speech cannot, because its sample rate is lower than that of the mix.</summary>
    private bool CanStream =>
        sound is { Encoding: SoundEncoding.Vorbis, Frequency: BankFile.Frequency, Channels: 1 or 2, Frames: > 0 and < MaxStreamedFrames };

    /// <summary>Whether the stored bytes can be played without decoding.</summary>
    private bool IsInMixerFormat =>
        sound is { Encoding: SoundEncoding.Pcm16, Frequency: BankFile.Frequency, Channels: 1 or 2 }
        && sound.Bytes.Length >= sound.Frames * sound.Channels * sizeof(short);

    /// <summary>Decodes the beginning of a short effect in advance; worker thread only.</summary>
    public void Preload(VorbisDecoders decoders)
    {
        if (!CanStream || sound.Frames >= MaxPreloadedFrames || _preloaded != null)
            return;
        var samples = new StreamedSound(sound.Bytes, sound.Channels, sound.Frames, keptBlocks: 1, bankName);
        samples.DecodeBeginning(decoders);
        _preloaded = samples;
    }

    /// <summary>Makes the samples available in <see cref="Current"/>; main thread only.</summary>
    /// <param name="complete">Whether the mixer needs complete samples, because it runs on the main thread.</param>
    public void Acquire(bool complete)
    {
        if (_users++ > 0)
            return;
        _current = _preloaded ?? (_lastSound.TryGetTarget(out var kept) ? kept : null) ?? Open(complete);
    }

    /// <summary>Releases the samples, unless another event still needs them; main thread only. Voices that are playing keep them.</summary>
    public void Release()
    {
        if (--_users > 0)
            return;
        _current = null;
    }

    private PlayableSound Open(bool complete)
    {
        if (IsInMixerFormat && MemoryMarshal.TryGetArray(sound.Bytes, out var segment))
            return Remember(new PlayableSound(segment.Array!, segment.Offset, sound.Channels, sound.Frames));

        var channels = Math.Clamp(sound.Channels, 1, 2);
        if (complete)
            return Remember(new DeferredSound(channels, sound.Frames, Decode));
        if (CanStream)
            return Remember(Stream());

        var opened = new PlayableSound(channels, sound.Frames);
        ThreadPool.UnsafeQueueUserWorkItem(static work => work.Source.Decode(work.Opened), (Source: this, Opened: opened), preferLocal: false);
        return Remember(opened);
    }

    private StreamedSound Stream()
    {
        var samples = new StreamedSound(sound.Bytes, sound.Channels, sound.Frames, InitialBlocks, bankName);
        ThreadPool.UnsafeQueueUserWorkItem(static samples => samples.DecodeBeginning(new VorbisDecoders()), samples, preferLocal: false);
        return samples;
    }

    private PlayableSound Remember(PlayableSound samples)
    {
        _lastSound.SetTarget(samples);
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
            EngineLog.Warning($"A sound of the bank {bankName} is corrupt and stays silent: {exception.Message}");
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

        var pcm = MemoryMarshal.Cast<byte, short>(sound.Bytes.Span);
        var samples = new float[pcm.Length];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = pcm[i] / (float)short.MaxValue;
        target.Fill(samples, sound.Channels, sound.Frequency);
    }
}
