using System;

namespace WrenfoldTools.Sound;

/// <summary>Turns the pitch and the spectrum of a voice into sound: pulses where it is voiced, noise where it is not, and a filter for the spectrum.</summary>
/// <param name="frameLength">The number of samples in a frame.</param>
/// <param name="order">The index of the last coefficient of each mel-cepstrum.</param>
/// <param name="warping">The coefficient of the all-pass filter that warps the frequencies of the mel-cepstra.</param>
public sealed class Vocoder(int frameLength, int order, float warping)
{
    /// <summary>The factor that gives uniform noise a power of 1, like that of the pulses.</summary>
    private static readonly float NoiseGain = MathF.Sqrt(3);

    private readonly SeededRandom _noise = new("noise");
    private readonly MlsaFilter _filter = new(order, warping);
    private readonly float[] _target = new float[order + 1];
    private readonly float[] _steps = new float[order + 1];
    private readonly float[] _coefficients = new float[order + 1];
    private float _period;
    private float _sincePulse;
    private bool _hasStarted;

    /// <summary>Speaks a frame, at whose end the pitch and the spectrum have reached the given ones.</summary>
    /// <param name="period">The samples between two pulses; 0 where the voice is unvoiced.</param>
    /// <param name="cepstrum">The mel-cepstrum.</param>
    /// <param name="output">Receives the samples.</param>
    public void Speak(float period, ReadOnlySpan<float> cepstrum, Span<float> output)
    {
        MlsaFilter.CoefficientsOf(cepstrum, warping, _target);
        if (!_hasStarted)
            _target.CopyTo(_coefficients, 0);
        _hasStarted = true;
        for (var i = 0; i <= order; i++)
            _steps[i] = (_target[i] - _coefficients[i]) / frameLength;

        // The pitch glides only within a voiced part.
        if (_period == 0 || period == 0)
        {
            _period = period;
            _sincePulse = period;
        }

        var periodStep = (period - _period) / frameLength;
        foreach (ref var sample in output[..frameLength])
        {
            sample = _filter.Process(_period == 0 ? _noise.NextNoise() * NoiseGain : NextPulse(), _coefficients);
            _period += periodStep;
            for (var i = 0; i < _steps.Length; i++)
                _coefficients[i] += _steps[i];
        }

        _period = period;
        _target.CopyTo(_coefficients, 0);
    }

    private float NextPulse()
    {
        _sincePulse++;
        if (_sincePulse < _period)
            return 0;
        _sincePulse -= _period;
        return MathF.Sqrt(_period);
    }
}
