using System;
using WrenfoldTools.Sound;

namespace Recorder.Speech;

/// <summary>A short echo that repeats itself, which sounds like a voice in a tin can.</summary>
internal static class MetallicEcho
{
    private const double DelaySeconds = 0.0062;
    private const float Feedback = 0.9f;

    /// <summary>The echo makes the voice louder, which this compensates.</summary>
    private const float OutputGain = 0.7f;

    /// <param name="strength">From 0 to 1.</param>
    public static void Add(Span<float> samples, double strength)
    {
        var delayLine = new float[(int)(Recording.Frequency * DelaySeconds)];
        for (var i = 0; i < samples.Length; i++)
        {
            ref var delayed = ref delayLine[i % delayLine.Length];
            var value = samples[i] + delayed * (float)strength;
            delayed = value * Feedback;
            samples[i] = value * OutputGain;
        }
    }
}
