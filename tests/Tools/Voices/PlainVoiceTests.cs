/*
 * Measures silences and first sounds in the samples of synthesized clips, to check the pause
 * between sentences and the start of sung words.
 */
using System;
using System.Linq;
using GameEngine;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests the voice that speaks and sings what has no recording.</summary>
public sealed class PlainVoiceTests
{
    private static readonly Speaker Anybody = new();

    [Fact]
    public void SentencesAreSeparatedByAPause() =>
        Assert.InRange(LongestPause(PlainVoice.Say(Anybody, new Utterance("anybody", "Ada has a banana. Is it yellow?"))), 0.4, 0.7);

    [Fact]
    public void SungWordsStartOnTheirNotes()
    {
        SungWord[] words = [new("cat", [new SungNote(0, 1, 262)]), new("dog", [new SungNote(2, 1, 262)])];
        var clip = PlainVoice.Say(Anybody, Utterance.Sung("anybody", words));
        Assert.InRange(FirstSoundAfter(clip, 0), SungPhrase.LeadSeconds - 0.05, SungPhrase.LeadSeconds + 0.1);
        // The search starts at 1.5 s, after the first word's note has ended, so it finds the
        // second word, whose note starts at 2 s plus the lead.
        Assert.InRange(FirstSoundAfter(clip, 1.5), SungPhrase.LeadSeconds + 1.95, SungPhrase.LeadSeconds + 2.1);
    }

    private static double FirstSoundAfter(AudioClip clip, double seconds) =>
        (double)clip.Data.ToArray().Index().First(sample => sample.Index > seconds * clip.Frequency && Math.Abs(sample.Item) > 0.02f).Index / clip.Frequency;

    /// <summary>The seconds of the longest silence.</summary>
    private static double LongestPause(AudioClip clip)
    {
        var longest = 0;
        var silent = 0;
        foreach (var sample in clip.Data)
        {
            // A wave passes through zero all the time, but a louder sample soon resets the count,
            // so just real pauses grow long. Silence at either end of the clip counts too.
            silent = Math.Abs(sample) < 0.01f ? silent + 1 : 0;
            longest = Math.Max(longest, silent);
        }

        return (double)longest / clip.Frequency;
    }
}
