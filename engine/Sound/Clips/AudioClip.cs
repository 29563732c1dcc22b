using System;

namespace GameEngine;

/// <summary>Recorded or decoded sound in memory.</summary>
public sealed class AudioClip : EngineObject
{
    private readonly CompressedSound? _packed;
    private float[]? _data;

    private AudioClip(string name, float[] data, int channels, int frequency) : base(name)
    {
        _data = data;
        Samples = data.Length / channels;
        Channels = channels;
        Frequency = frequency;
    }

    private AudioClip(string name, CompressedSound packed) : base(name)
    {
        _packed = packed;
        Samples = packed.Frames;
        Channels = packed.Channels;
        Frequency = BankFile.Frequency;
    }

    /// <summary>The number of samples per channel.</summary>
    public int Samples { get; }

    public int Channels { get; }

    public int Frequency { get; }

    /// <summary>The length in seconds.</summary>
    public float Length => (float)Samples / Frequency;

    /// <summary>All samples, interleaved. The first use decodes a song that is still packed, which takes a while.</summary>
    public ReadOnlySpan<float> Data => Unpacked;

    /// <summary>Rises with every change of the samples.</summary>
    internal int Version { get; private set; }

    /// <summary>Whether the samples have not been decoded, which playing the clip does not need.</summary>
    internal bool IsCompressed => _data == null;

    private float[] Unpacked => _data ??= _packed!.Decode();

    /// <summary>A silent clip, to be filled with <see cref="SetData"/>.</summary>
    public static AudioClip Create(string name, int samples, int channels, int frequency)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(samples);
        ArgumentOutOfRangeException.ThrowIfLessThan(channels, 1);
        ArgumentOutOfRangeException.ThrowIfLessThan(frequency, 1);
        return new AudioClip(name, new float[samples * channels], channels, frequency);
    }

    /// <summary>A clip of interleaved samples, which it keeps.</summary>
    public static AudioClip Create(string name, float[] samples, int channels, int frequency) =>
        new(name, samples, channels, frequency);

    /// <summary>Reads a WAV or Ogg Vorbis file, told apart by their first bytes.</summary>
    /// <exception cref="System.IO.InvalidDataException">The data is corrupt or in an unsupported format.</exception>
    public static AudioClip Decode(byte[] bytes, string name = "") => ClipDecoder.Decode(bytes, name);

    /// <summary>Reads a file like <see cref="Decode"/>, but keeps a song packed: many are loaded for each that is played.</summary>
    /// <exception cref="System.IO.InvalidDataException">The data is corrupt or in an unsupported format.</exception>
    internal static AudioClip Open(byte[] bytes, string name) =>
        CompressedSound.TryOpen(bytes) is { } packed ? new AudioClip(name, packed) : Decode(bytes, name);

    /// <summary>Converts the clip for the mixer.</summary>
    /// <param name="now">Whether all samples must be there on return. Otherwise a packed song is decoded while it plays.</param>
    internal PlayableSound ToPlayable(bool now) =>
        _data == null ? _packed!.Play(now) : PlayableSound.From(_data, Channels, Frequency);

    /// <summary>Copies interleaved samples out, from the frame <paramref name="offset"/> on, as many as there are and fit.</summary>
    public bool GetData(float[] target, int offset)
    {
        if (offset < 0 || offset > Samples)
            return false;
        var from = Unpacked.AsSpan(offset * Channels);
        from[..Math.Min(from.Length, target.Length)].CopyTo(target);
        return true;
    }

    /// <summary>Copies interleaved samples in, from the frame <paramref name="offset"/> on; what does not fit is left out.</summary>
    public bool SetData(ReadOnlySpan<float> source, int offset)
    {
        if (offset < 0 || offset > Samples)
            return false;
        var to = Unpacked.AsSpan(offset * Channels);
        source[..Math.Min(source.Length, to.Length)].CopyTo(to);
        Version++;
        return true;
    }
}
