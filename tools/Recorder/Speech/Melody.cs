using System;
using System.Text.RegularExpressions;
using GameEngine;
using WrenfoldTools.Sound;

namespace Recorder.Speech;

/// <summary>Changes the pitch of speech, but not its vowels.</summary>
/// <remarks>The speech model lets the pitch fall at the end of every question. That is wrong if only the melody makes it one, as in "A cow?".</remarks>
internal static partial class Melody
{
    /// <summary>The part of the voiced time in which the pitch rises.</summary>
    private const double RisingShare = 0.4;

    /// <summary>How much the last sound is higher than the mean pitch.</summary>
    private const double RiseOctaves = 0.45;

    public static bool IsBareQuestion(string sentence) => sentence.TrimEnd('"', '”', '\'').EndsWith('?') && !QuestionWord().IsMatch(sentence);

    /// <param name="samples">The speech of one sentence.</param>
    /// <param name="hertz">The new mean pitch; 0 keeps the old one.</param>
    /// <param name="risesAtEnd">Whether the sentence is a bare question.</param>
    public static float[] Change(float[] samples, double hertz, bool risesAtEnd)
    {
        var clip = AudioClip.Create("", samples, 1, Recording.Frequency);
        var logPitch = PitchTracker.Track(clip);
        var first = Array.FindIndex(logPitch, static value => value > 0);
        var last = Array.FindLastIndex(logPitch, static value => value > 0);
        if (first < 0)
            return samples;
        var mean = PitchTracker.MeanOf(logPitch);
        var ratio = hertz > 0 ? hertz / mean : 1;
        var start = last - (last - first) * RisingShare;
        var natural = mean;
        return PitchShifter.Shift(clip, logPitch, PitchTracker.IntervalSeconds, time =>
        {
            var index = time / PitchTracker.IntervalSeconds;
            var value = logPitch[Math.Min((int)index, logPitch.Length - 1)];
            if (value > 0)
                natural = Math.Exp(value);
            if (!risesAtEnd || index <= start)
                return natural * ratio;
            var progress = Math.Min(1, (index - start) / (last - start));
            var rising = mean * Math.Pow(2, RiseOctaves * progress);
            // The rise takes over within its first half, so that the pitch does not jump.
            return double.Lerp(natural, rising, Math.Min(1, progress * 2)) * ratio;
        });
    }

    [GeneratedRegex(
        @"\b(what|who|where|when|why|how|which|whose|is|isn't|are|aren't|am|was|were|do|does|did|don't|can|can't|could|will|would|shall|should|have|has|may)\b",
        RegexOptions.IgnoreCase | RegexOptions.ExplicitCapture)]
    private static partial Regex QuestionWord();
}
