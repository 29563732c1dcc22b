using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests the recordings of the songs in the content.</summary>
public sealed class SungRecordingTests
{
    /// <summary>One phrase of so many is tested, which takes a second.</summary>
    private const int Step = 10;

    /// <summary>A shorter note is mostly consonants and glides.</summary>
    private const double ShortestNoteSeconds = 0.4;

    [Fact]
    public void HeldNotesAreInTune()
    {
        using var cache = new TemporaryFolder();
        var sources = SoundSources.In(ProjectFolder.PathOf("content"));
        var recordings = new RecordingStore(sources);
        var phonemes = new RecordingSource(sources).Phonemes;
        var sung = new SoundBuild(sources, cache.Path).Utterances.Where(static utterance => utterance.IsSung).Distinct().ToArray();
        var inTune = new List<bool>();
        for (var i = 0; i < sung.Length; i += Step)
        {
            if (recordings.Find(sung[i])?.Decode() is { } clip)
            {
                var notes = SungText.Create(sung[i].SungWords, phonemes).Syllables.SelectMany(static syllable => syllable.Notes)
                    .Where(static note => note.Length >= ShortestNoteSeconds);
                inTune.AddRange(notes.Select(note => IsInTune(clip, note)));
            }
        }

        var wrong = inTune.Count(static isRight => !isRight);
        Assert.True(wrong <= inTune.Count * 0.05, $"{wrong} of {inTune.Count} notes are out of tune.");
    }

    /// <summary>Whether the middle of a note is nearer to its pitch than to those a semitone away.</summary>
    private static bool IsInTune(AudioClip clip, SungNote note)
    {
        var start = (int)((SungPhrase.LeadSeconds + note.Start + note.Length * 0.3) * clip.Frequency);
        var samples = clip.Data.Slice(start, (int)(note.Length * 0.4 * clip.Frequency)).ToArray();
        return new[] { -1, 0, 1 }.MaxBy(semitones => StrengthOf(samples, clip.Frequency, note.Hertz * Math.Pow(2, semitones / 12.0))) == 0;
    }

    private static double StrengthOf(float[] samples, int frequency, double hertz) => new[] { 1, 2 }.Sum(harmonic =>
        Complex.Abs(samples.Select((sample, i) => sample * Complex.Exp(new Complex(0, Math.Tau * harmonic * hertz * i / frequency))).Aggregate(Complex.Add)));
}
