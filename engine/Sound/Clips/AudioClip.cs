using System;

namespace GameEngine;

/// <summary>A sound in memory, which was loaded, recorded or created by code.</summary>
public sealed class AudioClip : EngineObject
{
    private readonly CompressedSound? _compressed;
    private float[]? _data;

    private AudioClip(string name, float[] data, int channels, int frequency) : base(name)
    {
        _data = data;
        Samples = data.Length / channels;
        Channels = channels;
        Frequency = frequency;
    }

    private AudioClip(string name, CompressedSound compressed) : base(name)
    {
        _compressed = compressed;
        Samples = compressed.Frames;
        Channels = compressed.Channels;
        Frequency = BankFile.Frequency;
    }

    /// <summary>The number of samples per channel.</summary>
    public int Samples { get; }

    public int Channels { get; }

    public int Frequency { get; }

    /// <summary>The length in seconds.</summary>
    public float Length => (float)Samples / Frequency;

    /// <summary>All samples, interleaved. The first use decodes a compressed song, which takes a while.</summary>
    public ReadOnlySpan<float> Data => DecodedData;

    /// <summary>A number that rises with every change of the samples.</summary>
    internal int Version { get; private set; }

    private float[] DecodedData => _data ??= _compressed!.Decode();

    /// <summary>Creates a silent clip, which can be filled with <see cref="SetData"/>.</summary>
    public static AudioClip Create(string name, int samples, int channels, int frequency)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(samples);
        ArgumentOutOfRangeException.ThrowIfLessThan(channels, 1);
        ArgumentOutOfRangeException.ThrowIfLessThan(frequency, 1);
        return new AudioClip(name, new float[samples * channels], channels, frequency);
    }

    /// <summary>Creates a clip from interleaved samples, without copying them.</summary>
    public static AudioClip Create(string name, float[] samples, int channels, int frequency) =>
        new(name, samples, channels, frequency);

    /// <summary>Decodes a WAV or Ogg Vorbis file.</summary>
    /// <param name="type">The only type to accept, or null to accept both.</param>
    /// <exception cref="System.IO.InvalidDataException">The data is corrupt or in an unsupported format.</exception>
    public static AudioClip Decode(byte[] bytes, string name = "", AudioType? type = null) => ClipDecoder.Decode(bytes, name, type);

    /// <summary>Copies as many samples as fit into the clip, beginning at the frame <paramref name="offset"/>.</summary>
    public void SetData(ReadOnlySpan<float> source, int offset)
    {
        var to = DecodedData.AsSpan(offset * Channels);
        source[..Math.Min(source.Length, to.Length)].CopyTo(to);
        Version++;
    }

    /// <summary>Reads a file like <see cref="Decode"/>, but keeps songs compressed, because most of the loaded ones are not played.</summary>
    /// <exception cref="System.IO.InvalidDataException">The data is corrupt or in an unsupported format.</exception>
    internal static AudioClip Open(byte[] bytes, string name) =>
        CompressedSound.TryOpen(bytes) is { } compressed ? new AudioClip(name, compressed) : Decode(bytes, name);

    /// <summary>Converts the clip for the mixer.</summary>
    /// <param name="complete">Whether all samples must be decoded on return. Otherwise a compressed song is decoded while it plays.</param>
    internal PlayableSound ToPlayable(bool complete) =>
        _data == null ? _compressed!.Play(complete) : PlayableSound.From(_data, Channels, Frequency);
}
