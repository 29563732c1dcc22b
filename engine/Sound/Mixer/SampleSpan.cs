using System;

namespace GameEngine;

/// <summary>A contiguous range of a sound's decoded samples.</summary>
/// <param name="samples">The interleaved samples. A streamed sound that continues has one additional frame, which interpolation needs.</param>
/// <param name="start">The frame of the first sample.</param>
/// <param name="end">The frame after the last one that may be played from this range.</param>
internal readonly ref struct SampleSpan(ReadOnlySpan<short> samples, int start, int end)
{
    public ReadOnlySpan<short> Samples { get; } = samples;

    public int Start { get; } = start;

    public int End { get; } = end;
}
