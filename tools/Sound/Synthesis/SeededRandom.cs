using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>A random number generator that always returns the same sequence for the same seed, so that builds are reproducible.</summary>
public sealed class SeededRandom
{
    /// <summary>The number of values that are skipped at the start, because similar seeds give similar first values.</summary>
    private const int SkippedValues = 8;

    private uint _state;

    public SeededRandom(string seed)
    {
        _state = (uint)StableHash.Of(seed);
        for (var i = 0; i < SkippedValues; i++)
            NextDouble();
    }

    /// <summary>Returns a number from 0 to below 1.</summary>
    public double NextDouble()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (_state >> 8) / (double)(1 << 24);
    }

    public double Between(double minimum, double maximum) => minimum + (maximum - minimum) * NextDouble();

    /// <summary>Returns an index from 0 to below the count.</summary>
    public int NextIndex(int count) => (int)(NextDouble() * count);

    /// <summary>Returns a sample of white noise, from -1 to 1.</summary>
    public float NextNoise() => (float)(NextDouble() * 2 - 1);
}
