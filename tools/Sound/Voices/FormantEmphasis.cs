using System;

namespace WrenfoldTools.Sound;

/// <summary>Makes the formants of spectra stand out without changing their loudness.</summary>
public sealed class FormantEmphasis
{
    /// <summary>The number of frequencies at which the power is measured.</summary>
    private const int FrequencyCount = 128;

    /// <summary>The first coefficient of a mel-cepstrum that describes formants. Those before it are the loudness and the slope of the spectrum.</summary>
    private const int FirstFormantCoefficient = 2;

    private readonly float[][] _cosines;
    private readonly float[] _widths;

    /// <param name="order">The index of the last coefficient of the mel-cepstra.</param>
    /// <param name="warping">The coefficient of the all-pass filter that warps the frequencies of the mel-cepstra.</param>
    public FormantEmphasis(int order, double warping)
    {
        _cosines = new float[FrequencyCount][];
        _widths = new float[FrequencyCount];
        for (var i = 0; i < FrequencyCount; i++)
        {
            var frequency = Math.PI * (i + 0.5) / FrequencyCount;
            _cosines[i] = new float[order + 1];
            for (var k = 0; k <= order; k++)
                _cosines[i][k] = (float)Math.Cos(k * frequency);
            // Equal steps on the mel scale are narrower at low frequencies.
            _widths[i] = (float)(1 / (1 + warping * warping + 2 * warping * Math.Cos(frequency)));
        }
    }

    /// <param name="cepstrum">The mel-cepstrum to change.</param>
    /// <param name="emphasis">The strength of the emphasis, from 0 to 1.</param>
    public void Apply(Span<float> cepstrum, double emphasis)
    {
        var factor = (float)(1 + emphasis);
        var power = 0f;
        var newPower = 0f;
        for (var i = 0; i < FrequencyCount; i++)
        {
            var cosines = _cosines[i];
            var slope = cepstrum[1] * cosines[1];
            var formants = 0f;
            for (var k = FirstFormantCoefficient; k < cepstrum.Length; k++)
                formants += cepstrum[k] * cosines[k];
            power += _widths[i] * MathF.Exp(2 * (slope + formants));
            newPower += _widths[i] * MathF.Exp(2 * (slope + formants * factor));
        }

        cepstrum[0] += MathF.Log(power / newPower) / 2;
        foreach (ref var coefficient in cepstrum[FirstFormantCoefficient..])
            coefficient *= factor;
    }
}
