using System;

namespace GameEngine;

/// <summary>A stereo reverb: a feedback delay network with four damped lines. The mixer applies it to the effects and world buses.</summary>
/// <remarks>It is silent until <see cref="Target"/>, <see cref="Level"/> and <see cref="SetTail"/> are set.</remarks>
public sealed class Reverb
{
    /// <summary>The time in which the level at which sounds are sent to the reverb changes from 0 to 1.</summary>
    public const float FadeSeconds = 0.2f;

    private const float DampingFactor = 0.45f;
    private const float InaudiblePeak = 1e-5f;

    /// <summary>The gain of the input, which leaves headroom for the sum of both buses.</summary>
    private const float InputGain = 0.35f;

    /// <summary>The lengths of the delay lines in frames. They are prime numbers, so that their echoes do not coincide.</summary>
    private static readonly int[] LineLengths = [1423, 1777, 2111, 2503];

    private readonly float[][] _lines = Array.ConvertAll(LineLengths, static length => new float[length]);
    private readonly int[] _positions = new int[LineLengths.Length];
    private readonly float[] _dampedSamples = new float[LineLengths.Length];
    private readonly float[] _feedback = new float[LineLengths.Length];
    private float _sendLevel;
    private float _peak;

    /// <summary>The level at which sounds are sent to the reverb, from 0 to 1. It changes gradually.</summary>
    public float Target { get; set; }

    /// <summary>Whether the reverb is off and has decayed.</summary>
    public bool IsIdle => Target == 0 && _sendLevel == 0 && _peak < InaudiblePeak;

    /// <summary>The output level.</summary>
    public float Level { get; set; }

    /// <summary>Sets the time in which the reverb decays by 60 dB.</summary>
    public void SetTail(float seconds)
    {
        for (var i = 0; i < LineLengths.Length; i++)
            _feedback[i] = MathF.Pow(0.001f, LineLengths[i] / (Math.Max(seconds, 0.1f) * BankFile.Frequency));
    }

    /// <summary>Feeds two buses into the reverb and adds its output to the mix.</summary>
    public void Process(ReadOnlySpan<float> one, ReadOnlySpan<float> two, Span<float> mix)
    {
        const float Step = 1f / (FadeSeconds * BankFile.Frequency);
        _peak = 0;
        for (var i = 0; i + 1 < mix.Length; i += 2)
        {
            _sendLevel = Target > _sendLevel ? Math.Min(Target, _sendLevel + Step) : Math.Max(Target, _sendLevel - Step);
            var send = (one[i] + one[i + 1] + two[i] + two[i + 1]) * InputGain * _sendLevel;
            var a = Read(0);
            var b = Read(1);
            var c = Read(2);
            var d = Read(3);
            // A Householder matrix, with which each line feeds all others without changing the total energy.
            var half = (a + b + c + d) * 0.5f;
            Write(0, a - half + send);
            Write(1, b - half - send);
            Write(2, c - half + send);
            Write(3, d - half - send);
            mix[i] += (a + c) * Level;
            mix[i + 1] += (b + d) * Level;
            _peak = Math.Max(_peak, Math.Abs(half) + Math.Abs(a));
        }
    }

    private float Read(int line)
    {
        var value = _lines[line][_positions[line]] * _feedback[line];
        _dampedSamples[line] += (value - _dampedSamples[line]) * DampingFactor;
        return _dampedSamples[line];
    }

    private void Write(int line, float value)
    {
        var samples = _lines[line];
        // Flush denormals to zero, because they are slow to process.
        samples[_positions[line]] = Math.Abs(value) < 1e-15f ? 0 : value;
        _positions[line] = _positions[line] + 1 == samples.Length ? 0 : _positions[line] + 1;
    }
}
