using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>A filter with two poles that resonates at one frequency.</summary>
public struct Resonator
{
    private const double HighestHertz = 20_000;

    private double _inputGain;
    private double _oldInputGain;
    private double _feedback1;
    private double _feedback2;
    private double _input1;
    private double _input2;
    private double _output1;
    private double _output2;

    /// <summary>Makes it a resonant low-pass filter, as the vocal tract is for each of its formants.</summary>
    /// <param name="hertz">The resonant frequency.</param>
    /// <param name="bandwidth">The width of the resonance in hertz. A narrow resonance rings longer.</param>
    public void SetLowPass(double hertz, double bandwidth)
    {
        SetPoles(hertz, bandwidth);
        _inputGain = 1 - _feedback1 - _feedback2;
        _oldInputGain = 0;
    }

    /// <summary>Makes it a band-pass filter, as a solid body is for each of its modes.</summary>
    /// <param name="hertz">The resonant frequency.</param>
    /// <param name="bandwidth">The width of the resonance in hertz. A narrow resonance rings longer.</param>
    public void SetBandPass(double hertz, double bandwidth)
    {
        SetPoles(hertz, bandwidth);
        _inputGain = (1 + _feedback2) / 2;
        _oldInputGain = _inputGain;
    }

    /// <summary>Filters the next sample.</summary>
    public double Process(double sample)
    {
        var output = _inputGain * sample - _oldInputGain * _input2 + _feedback1 * _output1 + _feedback2 * _output2;
        _input2 = _input1;
        _input1 = sample;
        _output2 = _output1;
        _output1 = output;
        return output;
    }

    private void SetPoles(double hertz, double bandwidth)
    {
        var radius = Math.Exp(-Math.PI * bandwidth / BankFile.Frequency);
        _feedback1 = 2 * radius * Math.Cos(Math.Tau * Math.Min(hertz, HighestHertz) / BankFile.Frequency);
        _feedback2 = -radius * radius;
    }
}
