using System;
using System.Runtime.Intrinsics;

namespace WrenfoldTools.Sound;

/// <summary>Gives an excitation the spectrum that a mel-cepstrum describes: a mel log spectrum approximation (MLSA) filter.</summary>
/// <remarks>
/// The filter approximates the exponential of a linear filter by a fraction of two polynomials. Each power is a further stage of the same linear
/// filter, so all stages run at once, in the lanes of a vector.
/// </remarks>
public sealed class MlsaFilter
{
    /// <summary>The coefficients of the approximation, one for each stage.</summary>
    private static readonly float[] Pade = [0.4999391f, 0.1107098f, 0.01369984f, 0.0009564853f, 0.00003041721f];

    private static readonly Vector256<float> PadeLanes = ToLanes(Pade);

    /// <summary>The coefficients with the signs of the feedback, which are opposite to those of the denominator.</summary>
    private static readonly Vector256<float> SignedPadeLanes = ToLanes([Pade[0], -Pade[1], Pade[2], -Pade[3], Pade[4]]);

    /// <summary>Moves the output of each stage to the next one.</summary>
    private static readonly Vector256<int> NextStage = Vector256.Create(0, 0, 1, 2, 3, 4, 5, 6);

    private readonly float _warping;
    private readonly Vector256<float>[] _delays;
    private Vector256<float> _firstDelay;
    private Vector256<float> _firstOutputs;
    private Vector256<float> _outputs;
    private float _firstInput;
    private float _input;

    /// <param name="order">The index of the last coefficient.</param>
    /// <param name="warping">The coefficient of the all-pass filter that warps the frequencies to the mel scale.</param>
    public MlsaFilter(int order, float warping)
    {
        _warping = warping;
        _delays = new Vector256<float>[order + 2];
    }

    /// <summary>Filters one sample.</summary>
    /// <param name="coefficients">The coefficients from <see cref="CoefficientsOf"/>, of which the first is the logarithm of the gain.</param>
    public float Process(float sample, ReadOnlySpan<float> coefficients) =>
        ProcessRest(ProcessFirst(sample * MathF.Exp(coefficients[0]), coefficients[1]), coefficients);

    /// <summary>Converts a mel-cepstrum to the coefficients of the filter.</summary>
    public static void CoefficientsOf(ReadOnlySpan<float> cepstrum, float warping, Span<float> coefficients)
    {
        coefficients[^1] = cepstrum[^1];
        for (var i = cepstrum.Length - 2; i >= 0; i--)
            coefficients[i] = cepstrum[i] - warping * coefficients[i + 1];
    }

    /// <summary>Applies the second coefficient, the slope of the spectrum, which has a filter of its own.</summary>
    private float ProcessFirst(float sample, float coefficient)
    {
        var inputs = InputsOf(_firstInput, _firstOutputs);
        _firstDelay = inputs * (1 - _warping * _warping) + _firstDelay * _warping;
        _firstOutputs = _firstDelay * coefficient;
        _firstInput = sample + Vector256.Dot(_firstOutputs, SignedPadeLanes);
        return _firstInput + Vector256.Dot(_firstOutputs, PadeLanes);
    }

    private float ProcessRest(float sample, ReadOnlySpan<float> coefficients)
    {
        var delays = _delays;
        var newest = InputsOf(_input, _outputs) * (1 - _warping * _warping) + delays[1] * _warping;
        delays[1] = newest;
        var outputs = Vector256<float>.Zero;
        var current = delays[2];
        for (var i = 2; i < coefficients.Length; i++)
        {
            // Each value moves on by one place for the next sample.
            var next = delays[i + 1];
            delays[i] = newest;
            newest = current + next * _warping - newest * _warping;
            outputs += newest * coefficients[i];
            current = next;
        }

        delays[coefficients.Length] = newest;
        _outputs = outputs;
        _input = sample + Vector256.Dot(outputs, SignedPadeLanes);
        return _input + Vector256.Dot(outputs, PadeLanes);
    }

    /// <summary>The inputs of the stages: the last input of the filter, and the last output of each stage before.</summary>
    private static Vector256<float> InputsOf(float input, Vector256<float> outputs) =>
        Vector256.Shuffle(outputs, NextStage).WithElement(0, input);

    private static Vector256<float> ToLanes(ReadOnlySpan<float> values)
    {
        Span<float> lanes = stackalloc float[Vector256<float>.Count];
        values.CopyTo(lanes);
        return Vector256.Create<float>(lanes);
    }
}
