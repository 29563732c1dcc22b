/*
 * Checks on a train of single-sample pulses that doubling the pitch doubles the number of pulses,
 * even where the voice sets in after silence.
 */
using System;
using System.Linq;
using GameEngine;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

public sealed class PitchShifterTests
{
    [Fact]
    public void PitchShifterRaisesALowVoiceThatFollowsASilence()
    {
        const int Frequency = 16_000;
        const double IntervalSeconds = 0.005;
        const int Period = 220;
        const int FirstPulse = 7900;
        const int FirstVoicedFrame = 8000;
        var samples = new float[Frequency];
        for (var frame = FirstPulse; frame < samples.Length; frame += Period)
            samples[frame] = 1;
        // One value for every 5 ms: 0 where there is no voice, otherwise the natural logarithm of
        // the pitch, here 16000 / 220 = 72.7 Hz. The first pulse comes 100 samples before the
        // first voiced value.
        var pitch = Enumerable.Range(0, 201)
            .Select(static i => i * IntervalSeconds * Frequency < FirstVoicedFrame ? 0 : MathF.Log((float)Frequency / Period))
            .ToArray();

        var shifted = PitchShifter.Shift(AudioClip.Create("", samples, 1, Frequency), pitch, IntervalSeconds, static _ => 2.0 * Frequency / Period);

        // Twice as many pulses as before.
        Assert.Equal(20, shifted.Skip(12_000).Take(20 * Period / 2).Count(static sample => sample > 0.3f));
    }
}
