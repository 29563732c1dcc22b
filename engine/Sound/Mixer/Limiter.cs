using System;

namespace GameEngine;

/// <summary>A look-ahead limiter that keeps the mix below -1 dBFS.</summary>
internal sealed class Limiter
{
    /// <summary>The limiter's latency in frames: the block being output and the look-ahead block.</summary>
    public const int Delay = 2 * Piece;

    private const int Piece = 64;
    private const float Ceiling = 0.891f;

    /// <summary>The gain recovered per block, which goes from half to full in 0.1 s.</summary>
    private const float Recovery = 0.007f;

    private float[] _leaving = new float[Piece * 2];
    private float[] _next = new float[Piece * 2];
    private float[] _coming = new float[Piece * 2];
    private int _filled;
    private float _nextNeeds = 1;
    private float _gain = 1;
    private float _step;

    public void Process(Span<float> mix)
    {
        for (var i = 0; i + 1 < mix.Length; i += 2)
        {
            _coming[_filled] = mix[i];
            _coming[_filled + 1] = mix[i + 1];
            mix[i] = _leaving[_filled] * _gain;
            mix[i + 1] = _leaving[_filled + 1] * _gain;
            _gain += _step;
            _filled += 2;
            if (_filled == _coming.Length)
                TurnPage();
        }
    }

    private void TurnPage()
    {
        var needs = Needs(_coming);
        (_leaving, _next, _coming) = (_next, _coming, _leaving);
        _filled = 0;
        // The gain at the boundary must suit both blocks.
        var end = Math.Min(Math.Min(_nextNeeds, needs), Math.Min(1, _gain + Recovery));
        _step = (end - _gain) / Piece;
        _nextNeeds = needs;
    }

    private static float Needs(ReadOnlySpan<float> piece)
    {
        var peak = 0f;
        foreach (var sample in piece)
            peak = Math.Max(peak, Math.Abs(sample));
        return peak > Ceiling ? Ceiling / peak : 1;
    }
}
