using System;
using WrenfoldTools.Sound;

namespace Recorder.Speech;

/// <summary>What the speech model says, when it says it, and how high.</summary>
/// <param name="Samples">The samples, which have the frequency of recordings.</param>
/// <param name="Starts">The second at which each phoneme starts. The last entry is the end of the last phoneme.</param>
/// <param name="Pitch">The pitch in hertz for each step of <see cref="StepSeconds"/>. In silence it is a few hertz.</param>
internal sealed record TimedSpeech(float[] Samples, double[] Starts, float[] Pitch)
{
    public const double StepSeconds = 0.0125;

    /// <summary>Returns the end of the speech, from about a frame on.</summary>
    /// <param name="start">The frame, which is rounded down to a step.</param>
    /// <param name="firstPhoneme">The first phoneme after it.</param>
    public TimedSpeech From(int start, int firstPhoneme)
    {
        const int FramesPerStep = (int)(StepSeconds * Recording.Frequency);
        var step = start / FramesPerStep;
        return new TimedSpeech(
            Samples[(step * FramesPerStep)..], Array.ConvertAll(Starts[firstPhoneme..], seconds => seconds - step * StepSeconds), Pitch[step..]);
    }
}
