using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Sings: the voice model speaks a phrase in which each vowel begins with its note, and the pitch is then shifted to the melody.</summary>
internal static class SingingSynthesizer
{
    /// <summary>The time from the start of a sung clip to its first beat, because singers begin their consonants before the beat.</summary>
    public const double LeadSeconds = 0.12;

    /// <summary>The intonation before the pitch is shifted to the melody. The flatter it is, the less the shift distorts.</summary>
    private const double IntonationRange = 0.2;

    /// <summary>The time in which the pitch glides from one note to the next.</summary>
    private const double GlideSeconds = 0.07;

    /// <summary>The time from the start of a note until its vibrato begins.</summary>
    private const double VibratoStartSeconds = 0.3;

    /// <summary>The time in which the vibrato grows to its full depth.</summary>
    private const double VibratoRiseSeconds = 0.4;

    /// <summary>The full depth of the vibrato, as a share of the pitch.</summary>
    private const double VibratoDepth = 0.012;

    private const double VibratoHertz = 5.3;

    public static AudioClip Sing(Speaker speaker, IReadOnlyList<SungWord> words)
    {
        // The clip is later played at a higher rate to shift the formants, so it is sung slower and lower.
        var score = SungPhonemes.Create(words, speaker.FormantShift);
        var meanPitch = Math.Exp(score.Notes.Average(static note => Math.Log(note.Hertz)));
        var clip = HtsVoice.Speak(score.Labels, new HtsStyle(meanPitch, IntonationRange), out var logPitch);
        var samples = PitchShifter.Shift(clip, logPitch, HtsVoice.FrameSeconds, time => PitchAt(score.Notes, time));
        return AudioClip.Create("", samples, 1, clip.Frequency);
    }

    /// <summary>The pitch at a time, with glides between notes and vibrato on long ones.</summary>
    private static double PitchAt(IReadOnlyList<SungNote> notes, double time)
    {
        var current = notes.Count - 1;
        while (current > 0 && notes[current].Start - GlideSeconds / 2 > time)
            current--;
        var hertz = notes[current].Hertz;
        var sinceStart = time - notes[current].Start;
        if (current > 0 && sinceStart < GlideSeconds / 2)
        {
            var share = 0.5 - 0.5 * Math.Cos(Math.PI * (sinceStart + GlideSeconds / 2) / GlideSeconds);
            hertz = notes[current - 1].Hertz * Math.Pow(hertz / notes[current - 1].Hertz, share);
        }

        var depth = Math.Clamp((sinceStart - VibratoStartSeconds) / VibratoRiseSeconds, 0, 1) * VibratoDepth;
        return hertz * (1 + depth * Math.Sin(Math.Tau * VibratoHertz * sinceStart));
    }
}
