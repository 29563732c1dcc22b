using System;
using System.Runtime.Intrinsics;

namespace Tech.Speech;

/// <summary>Measures the pitch of a voice at one place of a recording, by autocorrelation.</summary>
public sealed class PitchDetector
{
    /// <summary>The length of the compared samples, which must cover a whole period of the lowest pitch.</summary>
    private const double WindowSeconds = 0.02;

    /// <summary>A multiple of the period correlates as well as the period itself, so the shortest one that comes this close to the best is taken.</summary>
    private const double NearlyBest = 0.9;

    private readonly double _frequency;
    private readonly int _window;
    private readonly int _shortestPeriod;
    private readonly int _longestPeriod;

    /// <param name="frequency">The sample rate in hertz.</param>
    /// <param name="lowestHertz">The lowest pitch that can be found.</param>
    /// <param name="highestHertz">The highest pitch that can be found.</param>
    public PitchDetector(double frequency, double lowestHertz, double highestHertz)
    {
        _frequency = frequency;
        // A multiple of the vector length, so that no samples remain for a second loop.
        _window = (int)(WindowSeconds * frequency) / Vector256<float>.Count * Vector256<float>.Count;
        _shortestPeriod = (int)(frequency / highestHertz);
        _longestPeriod = (int)(frequency / lowestHertz);
    }

    /// <summary>The correlation between two periods from which a sound counts as voiced.</summary>
    public required double VoicedCorrelation { get; init; }

    /// <summary>The mean square of the samples up to which a part is silent.</summary>
    public required double SilentPower { get; init; }

    /// <summary>The number of samples that a measurement takes.</summary>
    public int SampleCount => _window + _longestPeriod;

    /// <param name="samples">As many samples as <see cref="SampleCount"/> says.</param>
    /// <returns>The pitch in hertz; null where there is no voice.</returns>
    public double? Measure(ReadOnlySpan<float> samples)
    {
        var silence = SilentPower * _window;
        var first = samples[.._window];
        var firstPower = (double)Product(first, first);
        if (firstPower < silence)
            return null;
        Span<double> correlations = stackalloc double[_longestPeriod + 1];
        var best = 0.0;
        for (var period = _shortestPeriod; period <= _longestPeriod; period++)
        {
            var second = samples.Slice(period, _window);
            var secondPower = Product(second, second);
            correlations[period] = secondPower < silence ? 0 : Product(first, second) / Math.Sqrt(firstPower * secondPower);
            best = Math.Max(best, correlations[period]);
        }

        if (best < VoicedCorrelation)
            return null;
        var found = _shortestPeriod;
        while (correlations[found] < best * NearlyBest)
            found++;
        while (found < _longestPeriod && correlations[found + 1] > correlations[found])
            found++;
        return _frequency / found;
    }

    /// <summary>The sum of the products of the samples in two parts.</summary>
    private static float Product(ReadOnlySpan<float> first, ReadOnlySpan<float> second)
    {
        var sum = Vector256<float>.Zero;
        for (var i = 0; i < first.Length; i += Vector256<float>.Count)
            sum += Vector256.Create(first[i..]) * Vector256.Create(second[i..]);
        return Vector256.Sum(sum);
    }
}
