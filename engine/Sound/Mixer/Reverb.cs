using System;

namespace GameEngine;

/// <summary>The reverb shared by the effects and world buses: a feedback delay network with four damped lines.</summary>
public sealed class Reverb
{
    private const float Bright = 0.45f;

    private static readonly int[] Lengths = [1423, 1777, 2111, 2503];

    private readonly float[][] _lines = [new float[Lengths[0]], new float[Lengths[1]], new float[Lengths[2]], new float[Lengths[3]]];
    private readonly int[] _at = new int[4];
    private readonly float[] _soft = new float[4];
    private readonly float[] _keep = new float[4];
    private float _open;
    private float _loudest;

    public Reverb() => SetTail(1.8f);

    /// <summary>The target send level, from 0 to 1.</summary>
    public float Target { get; set; }

    /// <summary>Whether the send is closed and the tail has decayed.</summary>
    public bool IsIdle => Target == 0 && _open == 0 && _loudest < 1e-5f;

    public float Level { get; set; } = 0.4f;

    public void SetTail(float seconds)
    {
        for (var i = 0; i < 4; i++)
            _keep[i] = MathF.Pow(0.001f, Lengths[i] / (Math.Max(seconds, 0.1f) * BankFile.Frequency));
    }

    /// <summary>Feeds two buses into the reverb and adds its output to the mix.</summary>
    public void Process(ReadOnlySpan<float> one, ReadOnlySpan<float> two, Span<float> mix)
    {
        const float Step = 1f / (0.2f * BankFile.Frequency);
        _loudest = 0;
        for (var i = 0; i + 1 < mix.Length; i += 2)
        {
            _open = Target > _open ? Math.Min(Target, _open + Step) : Math.Max(Target, _open - Step);
            var send = (one[i] + one[i + 1] + two[i] + two[i + 1]) * 0.35f * _open;
            var a = Read(0);
            var b = Read(1);
            var c = Read(2);
            var d = Read(3);
            // A Householder mix: every line feeds all others and nothing is gained.
            var half = (a + b + c + d) * 0.5f;
            Write(0, a - half + send);
            Write(1, b - half - send);
            Write(2, c - half + send);
            Write(3, d - half - send);
            mix[i] += (a + c) * Level;
            mix[i + 1] += (b + d) * Level;
            _loudest = Math.Max(_loudest, Math.Abs(half) + Math.Abs(a));
        }
    }

    private float Read(int line)
    {
        var value = _lines[line][_at[line]] * _keep[line];
        _soft[line] += (value - _soft[line]) * Bright;
        return _soft[line];
    }

    private void Write(int line, float value)
    {
        var samples = _lines[line];
        // Flush denormals to zero, because they are slow to process.
        samples[_at[line]] = Math.Abs(value) < 1e-15f ? 0 : value;
        _at[line] = _at[line] + 1 == samples.Length ? 0 : _at[line] + 1;
    }
}
