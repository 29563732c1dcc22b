using System;

namespace WrenfoldTools.Sound;

/// <summary>A slow, irregular wave in which a sound that loops rises and falls. It ends as it began.</summary>
internal sealed class Swell
{
    // Two further waves make the main one irregular. These are their cycles and amplitudes, relative to those of the main one.
    private const double SlowCycles = 0.6;
    private const double FastCycles = 1.7;
    private const double SlowAmplitude = 0.5;
    private const double FastAmplitude = 0.4;

    /// <summary>The three waves seldom peak together, so their range is taken as a little less than twice the sum of their amplitudes.</summary>
    private const double Range = 3.4;

    private readonly double _crests;
    private readonly double _depth;
    private readonly double _phase;
    private readonly double _slowPhase;
    private readonly double _fastPhase;

    /// <param name="recipe">The approximate number of crests, and the share of its level that the sound loses between them.</param>
    /// <param name="random">Shifts the partial waves.</param>
    public Swell(double[] recipe, SeededRandom random)
    {
        _crests = recipe[0];
        _depth = recipe[1];
        _phase = random.NextDouble();
        _slowPhase = random.NextDouble();
        _fastPhase = random.NextDouble();
    }

    /// <summary>The height of the wave, from 0 to 1.</summary>
    /// <param name="position">The part of the sound that is over, from 0 to 1.</param>
    public double HeightAt(double position)
    {
        // Whole numbers of cycles, so that the loop closes.
        var cycles = Math.Round(_crests);
        var slowCycles = Math.Max(1, Math.Round(_crests * SlowCycles));
        var fastCycles = Math.Round(_crests * FastCycles) + 1;
        var sum = Math.Sin(Math.Tau * (position * cycles + _phase))
            + SlowAmplitude * Math.Sin(Math.Tau * (position * slowCycles + _slowPhase))
            + FastAmplitude * Math.Sin(Math.Tau * (position * fastCycles + _fastPhase));
        return Math.Clamp(0.5 + sum / Range, 0, 1);
    }

    /// <summary>The level of the sound at a height of the wave.</summary>
    public double LevelAt(double height) => 1 - _depth * (1 - height);
}
