using System;
using System.Buffers;
using System.Collections.Concurrent;
using System.Numerics;

namespace GameEngine;

/// <summary>Converts sample rates with a windowed sinc filter, which avoids audible aliasing.</summary>
public sealed class Resampler
{
    private const int FilterLength = 32;

    /// <summary>The maximum number of filter phases. Unusual ratios would need thousands, but the phase before the exact position is close enough.</summary>
    private const int MaxPhases = 640;

    /// <summary>The cutoff as a fraction of the highest possible frequency, which leaves room for the slope of the filter.</summary>
    private const double CutoffFraction = 0.95;

    private static readonly ConcurrentDictionary<(int From, int To), Resampler> Cache = new();

    private readonly int _from;
    private readonly int _to;
    private readonly int _phases;
    private readonly float[] _table;

    private Resampler(int from, int to)
    {
        _from = from;
        _to = to;
        _phases = Math.Min(to / (int)BigInteger.GreatestCommonDivisor(to, from), MaxPhases);
        _table = new float[_phases * FilterLength];
        var cutoff = Math.Min(1, (double)to / from) * CutoffFraction;
        for (var phase = 0; phase < _phases; phase++)
            FillPhase(_table.AsSpan(phase * FilterLength, FilterLength), (double)phase / _phases, cutoff);
    }

    /// <summary>Returns the resampler for two sample rates.</summary>
    internal static Resampler Between(int from, int to) => Cache.GetOrAdd((from, to), static key => new Resampler(key.From, key.To));

    /// <summary>Returns the number of frames after conversion.</summary>
    public static int Frames(int frames, int from, int to) => (int)((long)frames * to / from);

    /// <summary>Mixes a clip down to mono at another sample rate.</summary>
    public static float[] ToMono(AudioClip clip, int frequency)
    {
        var mono = new float[clip.Samples];
        for (var i = 0; i < clip.Data.Length; i++)
            mono[i / clip.Channels] += clip.Data[i] / clip.Channels;
        if (clip.Frequency == frequency)
            return mono;
        var converted = new short[Frames(mono.Length, clip.Frequency, frequency)];
        Between(clip.Frequency, frequency).Convert(mono, converted, 1, 0);
        return Array.ConvertAll(converted, static sample => sample / (float)short.MaxValue);
    }

    /// <summary>Converts one channel out of interleaved samples into the same channel of the target.</summary>
    internal void Convert(ReadOnlySpan<float> source, Span<short> target, int channels, int channel)
    {
        // Copy the channel with silence on both sides, because the filter reaches beyond its ends.
        var samples = source.Length / channels;
        var padded = ArrayPool<float>.Shared.Rent(samples + 2 * FilterLength);
        Array.Clear(padded, 0, FilterLength);
        Array.Clear(padded, FilterLength + samples, FilterLength);
        for (var i = 0; i < samples; i++)
            padded[FilterLength + i] = source[i * channels + channel];

        var frames = target.Length / channels;
        for (var frame = 0; frame < frames; frame++)
        {
            var scaled = (long)frame * _from;
            var whole = (int)(scaled / _to);
            var phase = (int)(scaled % _to * _phases / _to);
            var value = Dot(padded.AsSpan(whole + FilterLength / 2 + 1, FilterLength), _table.AsSpan(phase * FilterLength, FilterLength)) * short.MaxValue;
            target[frame * channels + channel] = (short)Math.Clamp(value, -short.MaxValue, short.MaxValue);
        }

        ArrayPool<float>.Shared.Return(padded);
    }

    private static float Dot(ReadOnlySpan<float> samples, ReadOnlySpan<float> weights)
    {
        var sum = Vector<float>.Zero;
        for (var i = 0; i < FilterLength; i += Vector<float>.Count)
            sum += new Vector<float>(samples[i..]) * new Vector<float>(weights[i..]);
        return Vector.Sum(sum);
    }

    private static void FillPhase(Span<float> weights, double fraction, double cutoff)
    {
        var sum = 0.0;
        Span<double> exact = stackalloc double[FilterLength];
        for (var i = 0; i < FilterLength; i++)
        {
            var distance = i - (FilterLength / 2 - 1) - fraction;
            var angle = Math.PI * distance * cutoff;
            var window = 0.5 + 0.5 * Math.Cos(Math.PI * distance / (FilterLength / 2));
            exact[i] = (Math.Abs(angle) < 1e-9 ? 1 : Math.Sin(angle) / angle) * window;
            sum += exact[i];
        }

        for (var i = 0; i < FilterLength; i++)
            weights[i] = (float)(exact[i] / sum);
    }
}
