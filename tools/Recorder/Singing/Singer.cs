using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Recorder.Speech;
using WrenfoldTools.Code;
using WrenfoldTools.Sound;

namespace Recorder.Singing;

/// <summary>Sings: the speech model speaks a phrase, whose vowels are then stretched to their notes, and whose pitch is moved to the melody.</summary>
internal sealed class Singer(SpeechModel model, EnglishPhonemes phonemes)
{
    /// <summary>The factor up to which a child's voice is raised. Sung words of smaller children are not understood.</summary>
    private const double HighestRaise = 1.12;

    // A phoneme is heard before its place: a vowel by so many seconds, less if it has a mark of stress, which belongs to it, and its end by so many.
    private const double VowelLeadSeconds = 0.075;
    private const double StressedVowelLeadSeconds = 0.05;
    private const double VowelEndLeadSeconds = 0.05;
    private const double ShortestVowelSeconds = 0.025;

    /// <summary>Vowels that are understood better when they are held, though another one would be right: in "chair", "book", "duck" and "ball".</summary>
    /// <remarks>They have as many characters as the others, so that the places of the syllables stay right.</remarks>
    private static readonly (string Old, string New)[] ClearerVowels = [("eə", "ɛɹ"), ("ʊ", "u"), ("ʌ", "ə"), ("oːl", "ɔɹl")];

    /// <summary>Lower values of the model's pitch are silence.</summary>
    private const float LowestPitch = 60;

    /// <summary>How far vowels are brought to the same level: 1 makes them equal. Speech fades towards its end, but singing does not.</summary>
    private const double Evenness = 0.7;

    /// <summary>The largest random distance in the speech between the periods that a held vowel repeats. Without it, breath would sound like a tone.</summary>
    private const double WanderSeconds = 0.002;
    private const double WanderInterval = 0.012;

    /// <summary>The level of the reverb, as a share of that of the instruments. More of it would blur the words.</summary>
    private const double ReverbShare = 0.6;

    /// <summary>Sings a phrase; returns null if that is not possible with this take.</summary>
    public AudioClip? Sing(Speaker speaker, Utterance utterance, SingingTake take)
    {
        var text = SungText.Create(utterance.SungWords, phonemes);
        var voice = take.AddedVoices.Length == 0 ? speaker.Voice! : $"{speaker.Voice} {take.AddedVoices}";
        var sounds = take.KeepsVowels || !Voice.IsAmerican(speaker) ? text.Phonemes : Voice.AdaptBritishVowels(text.Phonemes, isOpen: false);
        if (take.FrontsVowels)
            sounds = sounds.Replace('a', 'æ');
        if (take.ChangesVowels)
            sounds = ClearerVowels.Aggregate(sounds, static (result, vowel) => result.Replace(vowel.Old, vowel.New, StringComparison.Ordinal));
        if (Speak(sounds, voice, take) is not { } speech)
            return null;
        // The clip is later played faster by this factor, so it is sung slower and lower.
        var raise = Math.Min(speaker.Raise, HighestRaise);
        var notes = text.Syllables.SelectMany(static syllable => syllable.Notes)
            .Select(note => new SungNote((note.Start + SungPhrase.LeadSeconds) * raise, note.Length * raise, note.Hertz / raise)).ToArray();
        var spokenEnd = (Array.FindLastIndex(speech.Pitch, static hertz => hertz > LowestPitch) + 1) * TimedSpeech.StepSeconds;
        var vowels = FindVowels(text.Syllables, speech, spokenEnd, raise);
        EvenOut(speech.Samples, vowels);
        var times = new SungTimeMap(vowels, notes[^1].End, spokenEnd, take);
        // The same phrase always sounds the same, but every other one differs.
        var random = new SeededRandom(text.Phonemes + string.Join(' ', notes));
        var samples = Change(speech, PitchOf(speech, vowels), times, new SungMelody(notes, random), new SlowNoise(random, times.Length, WanderInterval));
        new SungDynamics(times.Held, times.Length, random).Apply(samples);
        if (raise != 1)
            samples = SpeechEditor.Raise(samples, raise);
        // All of the silence before the first beat has to stay.
        samples = Voice.CutWrongEnd(samples, text.Phonemes, leadSeconds: 2 * SungPhrase.LeadSeconds);
        return AddRoom(samples, utterance.Reverb * ReverbShare);
    }

    private TimedSpeech? Speak(string sounds, string voice, SingingTake take)
    {
        if (!take.FollowsQuestion)
            return model.Speak(sounds, voice, take.Speed);
        var question = Voice.QuestionIn(Cultures.British);
        var speech = model.Speak(question + sounds, voice, take.Speed);
        return SpeechEditor.FindAnswer(speech.Samples) is { } start ? speech.From(start, question.Length) : null;
    }

    /// <summary>Adds the room in which the instruments play.</summary>
    private static AudioClip AddRoom(float[] samples, double reverb)
    {
        var buffer = new AudioBuffer(channels: 2);
        buffer.Mix(Resampler.ToMono(AudioClip.Create("", samples, 1, Recording.Frequency), BankFile.Frequency), start: 0);
        buffer.AddReverb(reverb, AccompanimentSynthesizer.ReverbDecaySeconds);
        buffer.TrimTail();
        return AudioClip.Create("", Resampler.ToMono(buffer.ToClip(), Recording.Frequency), 1, Recording.Frequency);
    }

    private static float[] Change(TimedSpeech speech, float[] logPitch, SungTimeMap times, SungMelody melody, SlowNoise wander)
    {
        var clip = AudioClip.Create("", speech.Samples, 1, Recording.Frequency);
        var length = (int)(times.Length * Recording.Frequency);
        return PitchShifter.Shift(clip, logPitch, PitchTracker.IntervalSeconds, melody.HertzAt, length, time =>
            times.SpokenAt(time) + (times.IsHeld(time) ? WanderSeconds * wander.At(time) : 0));
    }

    private static SungVowel[] FindVowels(IReadOnlyList<SungSyllable> syllables, TimedSpeech speech, double spokenEnd, double raise)
    {
        var vowels = new SungVowel[syllables.Count];
        // From the last one, because a vowel ends before the next one starts.
        for (var i = syllables.Count - 1; i >= 0; i--)
        {
            var syllable = syllables[i];
            var start = speech.Starts[syllable.Start] - (syllable.IsStressed ? StressedVowelLeadSeconds : VowelLeadSeconds);
            // The place of the last phoneme includes silence.
            var next = i + 1 < vowels.Length ? vowels[i + 1].SpokenStart : spokenEnd;
            var earliest = start + ShortestVowelSeconds;
            var end = Math.Clamp(speech.Starts[syllable.End] - VowelEndLeadSeconds, earliest, Math.Max(next, earliest));
            vowels[i] = new SungVowel(start, end, (syllable.Notes[0].Start + SungPhrase.LeadSeconds) * raise, syllable.IsDiphthong);
        }

        return vowels;
    }

    private static void EvenOut(float[] samples, SungVowel[] vowels)
    {
        var levels = Array.ConvertAll(vowels, vowel => LevelOf(samples, vowel));
        var mean = levels.Average();
        var centres = Array.ConvertAll(vowels, static vowel => (vowel.SpokenStart + vowel.SpokenEnd) / 2 * Recording.Frequency);
        var next = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            while (next < centres.Length && centres[next] <= i)
                next++;
            var level = next == 0 ? levels[0]
                : next == centres.Length ? levels[^1]
                : double.Lerp(levels[next - 1], levels[next], (i - centres[next - 1]) / (centres[next] - centres[next - 1]));
            samples[i] *= (float)Math.Exp(Math.Clamp((mean - level) * Evenness, -1, 1));
        }
    }

    /// <summary>The natural logarithm of a vowel's level.</summary>
    private static double LevelOf(float[] samples, SungVowel vowel)
    {
        var start = (int)(vowel.SpokenStart * Recording.Frequency);
        var end = Math.Min(samples.Length, (int)(vowel.SpokenEnd * Recording.Frequency));
        return Math.Log(1e-4 + Math.Sqrt(samples[start..end].Average(static sample => sample * sample)));
    }

    /// <summary>The natural logarithm of the pitch. Within vowels it is that of the model, because a tracker loses quiet ones.</summary>
    private static float[] PitchOf(TimedSpeech speech, SungVowel[] vowels)
    {
        var logPitch = PitchTracker.Track(AudioClip.Create("", speech.Samples, 1, Recording.Frequency));
        foreach (var vowel in vowels)
        {
            var first = (int)Math.Ceiling(vowel.SpokenStart / PitchTracker.IntervalSeconds);
            for (var i = first; i < logPitch.Length && i * PitchTracker.IntervalSeconds < vowel.SpokenEnd; i++)
            {
                if (HertzAt(speech.Pitch, i * PitchTracker.IntervalSeconds) is > 0 and var hertz)
                    logPitch[i] = (float)Math.Log(hertz);
            }
        }

        return logPitch;
    }

    /// <summary>The model's pitch at a time, between two values; 0 in silence.</summary>
    private static double HertzAt(float[] pitch, double time)
    {
        // The value of a step is that of its middle.
        var place = time / TimedSpeech.StepSeconds - 0.5;
        var low = Math.Clamp((int)place, 0, pitch.Length - 2);
        var (first, second) = (pitch[low], pitch[low + 1]);
        if (first >= LowestPitch && second >= LowestPitch)
            return double.Lerp(first, second, Math.Clamp(place - low, 0, 1));
        var either = Math.Max(first, second);
        return either < LowestPitch ? 0 : either;
    }
}
