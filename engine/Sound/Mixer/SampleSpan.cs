using System;

namespace GameEngine;

/// <summary>Decoded samples of a sound that lie in a row.</summary>
/// <param name="samples">Interleaved, one frame more than voices may pass, if the sound goes on: interpolation needs both neighbours.</param>
/// <param name="start">The frame of the first sample.</param>
/// <param name="end">The frame after the last one that is in this piece.</param>
internal readonly ref struct SampleSpan(ReadOnlySpan<short> samples, int start, int end)
{
    public ReadOnlySpan<short> Samples { get; } = samples;

    public int Start { get; } = start;

    public int End { get; } = end;
}
