/*
 * Measures clips from SynthesizedSpeech directly, without a content build: the longest silence
 * between two sentences, and the length of a noise that would take longer if its letters were
 * spelled.
 */
using System;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests the plain synthetic voice.</summary>
public sealed class SyntheticSpeechTests
{
    [Fact]
    public void SynthesizedSentencesAreSeparatedByAPause() =>
        Assert.InRange(LongestPause(SynthesizedSpeech.Say("Ada has a banana. Is it yellow?")), 0.45, 0.7);

    [Fact]
    public void SynthesizedNoisesAreNotSpelledLetterByLetter() => Assert.InRange(SynthesizedSpeech.Say("Brr!").Length, 0.3, 0.7);

    /// <summary>The seconds of the longest silence.</summary>
    private static double LongestPause(AudioClip clip)
    {
        var longest = 0;
        var silent = 0;
        foreach (var sample in clip.Data)
        {
            // Runs are counted in samples and become seconds only at the end, through the clip's
            // own frequency.
            silent = Math.Abs(sample) < 0.01f ? silent + 1 : 0;
            longest = Math.Max(longest, silent);
        }

        return (double)longest / clip.Frequency;
    }
}
