/*
 * Checks the mathematics of the voice on a short mel cepstrum, without any recorded sound. The
 * filter is measured through its impulse response and compared with the spectrum that the cepstrum
 * describes. The emphasis is checked by letting the Vocoder speak noise before and after it.
 */
using System;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests how the spectrum of a voice is emphasised and turned into sound.</summary>
public sealed class VocoderTests
{
    private const float Warping = 0.45f;

    [Fact]
    public void MlsaFilterHasTheSpectrumOfItsMelCepstrum()
    {
        float[] cepstrum = [0.5f, 0.8f, -0.4f, 0.6f, 0.3f];
        var coefficients = new float[cepstrum.Length];
        MlsaFilter.CoefficientsOf(cepstrum, Warping, coefficients);
        var filter = new MlsaFilter(cepstrum.Length - 1, Warping);
        // A single 1 followed by zeros yields the impulse response; 1000 samples let it fade out.
        var response = Enumerable.Range(0, 1000).Select(i => filter.Process(i == 0 ? 1 : 0, coefficients)).ToArray();

        foreach (var frequency in new[] { 0.1, 0.7, 1.5, 2.9 })
        {
            // This is the Fourier sum at one frequency, in radians per sample.
            var gain = response.Select((value, i) => Complex.FromPolarCoordinates(value, -i * frequency)).Aggregate(Complex.Add).Magnitude;
            // The cepstrum lives on a warped frequency axis, so its cosine sum, which is the
            // logarithm of the gain, must be taken at the warped frequency.
            var warped = frequency + 2 * Math.Atan2(Warping * Math.Sin(frequency), 1 - Warping * Math.Cos(frequency));
            Assert.Equal(cepstrum.Select((value, k) => value * Math.Cos(k * warped)).Sum(), Math.Log(gain), tolerance: 0.01);
        }
    }

    [Fact]
    public void FormantEmphasisKeepsTheLoudness()
    {
        const float Emphasis = 0.5f;
        float[] cepstrum = [0.5f, 0.8f, -0.4f, 0.6f, 0.3f];
        // Apply changes its array in place, so it gets a copy.
        var emphasised = cepstrum.ToArray();
        new FormantEmphasis(cepstrum.Length - 1, Warping).Apply(emphasised, Emphasis);
        // The coefficient grows from 0.6 to 0.9.
        Assert.Equal(cepstrum[3] * (1 + Emphasis), emphasised[3], tolerance: 0.001);
        Assert.Equal(LoudnessOf(cepstrum), LoudnessOf(emphasised), tolerance: 0.01);
    }

    /// <summary>Returns the root mean square of noise that has the given spectrum.</summary>
    private static double LoudnessOf(float[] cepstrum)
    {
        const int FrameLength = 32_000;
        var samples = new float[FrameLength];
        new Vocoder(FrameLength, cepstrum.Length - 1, Warping).Speak(period: 0, cepstrum, samples);
        return Math.Sqrt(samples.Average(static sample => sample * sample));
    }
}
