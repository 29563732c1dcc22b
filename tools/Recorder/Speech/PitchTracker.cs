using System;
using System.Linq;
using GameEngine;
using Tech.Speech;

namespace Recorder.Speech;

/// <summary>Measures the pitch of a voice over time.</summary>
internal static class PitchTracker
{
    /// <summary>The seconds between two values of the pitch.</summary>
    public const double IntervalSeconds = 0.005;

    /// <summary>Returns the natural logarithm of the pitch every <see cref="IntervalSeconds"/>; 0 where the clip is unvoiced, and close to its ends.</summary>
    /// <param name="clip">A mono clip.</param>
    public static float[] Track(AudioClip clip)
    {
        var detector = new PitchDetector(clip.Frequency, lowestHertz: 60, highestHertz: 400) { VoicedCorrelation = 0.6, SilentPower = 1e-5 };
        var samples = clip.Data;
        var pitch = new float[(int)(clip.Length / IntervalSeconds) + 1];
        for (var i = 0; i < pitch.Length; i++)
        {
            var start = (int)(i * IntervalSeconds * clip.Frequency) - detector.SampleCount / 2;
            if (start < 0 || start + detector.SampleCount > samples.Length)
                continue;
            if (detector.Measure(samples.Slice(start, detector.SampleCount)) is { } hertz)
                pitch[i] = (float)Math.Log(hertz);
        }

        return pitch;
    }

    /// <summary>Returns the mean pitch in hertz of the voiced parts, or 0 if there are none.</summary>
    public static double MeanOf(float[] logPitch)
    {
        var voiced = logPitch.Where(static value => value > 0).ToArray();
        return voiced.Length == 0 ? 0 : Math.Exp(voiced.Average());
    }
}
