using System;

namespace GameEngine;

/// <summary>A contiguous range of a sound's decoded samples.</summary>
/// <param name="samples">The interleaved samples. If a streamed sound continues after the range, its next frame is included for interpolation.</param>
/// <param name="start">The frame of the first sample.</param>
/// <param name="end">The frame after the last one that may be played from this range.</param>
internal readonly ref struct SampleSpan(ReadOnlySpan<short> samples, int start, int end)
{
    public ReadOnlySpan<short> Samples { get; } = samples;

    public int Start { get; } = start;

    public int End { get; } = end;
}
