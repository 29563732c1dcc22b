using System;
using System.Text.RegularExpressions;
using GameEngine;
using WrenfoldTools.Sound;

namespace Recorder.Speech;

/// <summary>Lets the pitch rise at the end of questions that only their melody makes questions, such as "A cow?". The speech model always lets it fall.</summary>
internal static partial class Melody
{
    /// <summary>The part of the voiced time in which the pitch rises.</summary>
    private const double RisingShare = 0.4;

    /// <summary>How much the last sound is higher than the mean pitch.</summary>
    private const double RiseOctaves = 0.45;

    public static bool IsBareQuestion(string sentence) => sentence.TrimEnd('"', '”', '\'').EndsWith('?') && !QuestionWord().IsMatch(sentence);

    public static float[] RaiseEnd(float[] samples)
    {
        var clip = AudioClip.Create("", samples, 1, Recording.Frequency);
        var logPitch = PitchTracker.Track(clip);
        var first = Array.FindIndex(logPitch, static value => value > 0);
        var last = Array.FindLastIndex(logPitch, static value => value > 0);
        if (first < 0)
            return samples;
        var mean = PitchTracker.MeanOf(logPitch);
        var start = last - (last - first) * RisingShare;
        var natural = mean;
        return PitchShifter.Shift(clip, logPitch, PitchTracker.IntervalSeconds, time =>
        {
            var index = time / PitchTracker.IntervalSeconds;
            var value = logPitch[Math.Min((int)index, logPitch.Length - 1)];
            if (value > 0)
                natural = Math.Exp(value);
            var progress = Math.Clamp((index - start) / (last - start), 0, 1);
            // From the natural pitch to the wanted one within the first half of the rise, so that nothing jumps.
            var rising = mean * Math.Pow(2, RiseOctaves * progress);
            return double.Lerp(natural, rising, Math.Min(1, progress * 2));
        });
    }

    [GeneratedRegex(
        @"\b(what|who|where|when|why|how|which|whose|is|isn't|are|aren't|am|was|were|do|does|did|don't|can|can't|could|will|would|shall|should|have|has|may|ready)\b",
        RegexOptions.IgnoreCase | RegexOptions.ExplicitCapture)]
    private static partial Regex QuestionWord();
}
