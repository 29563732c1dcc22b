using System;
using GameEngine;
using Tech.Speech;
using WrenfoldTools.Sound;
using WrenfoldTools.Speech;

namespace Tests.Support;

/// <summary>Makes recordings for tests of speech recognition and of the speech synthesizer.</summary>
public static class SynthesizedSpeech
{
    /// <summary>The amplitude of the noise in a quiet room. In exact silence the decoder may hear words.</summary>
    private const float RoomNoise = 0.0002f;

    private static readonly SpeechSynthesizer Voice = new(new SoundCache(ProjectFolder.PathOf("build/speech/voices")));
    private static readonly RecordingStore Narrator = new(SoundSources.In(ProjectFolder.PathOf("content")));

    /// <summary>Speaks a text into a mono clip at the recogniser's sample rate.</summary>
    /// <param name="text">The text to speak.</param>
    /// <param name="speaker">The speaker; null for the unchanged voice.</param>
    public static AudioClip Say(string text, Speaker? speaker = null) => Record(text, Voice.Speak(speaker ?? new Speaker(), text));

    /// <summary>Plays the narrator's recording of a word in one variety of English.</summary>
    public static AudioClip NarratorSays(string word, string culture) =>
        Record(word, SimulatedRecording.Create(Narrator.Find(new Utterance("narrator", word, culture))!.Decode()));

    /// <summary>Records speech in a quiet room.</summary>
    private static AudioClip Record(string text, AudioClip speech)
    {
        var samples = Resampler.ToMono(speech, Recognition.SampleRate);
        var noise = new Random(0);
        for (var i = 0; i < samples.Length; i++)
            samples[i] += ((2 * noise.NextSingle()) - 1) * RoomNoise;
        return AudioClip.Create(text, samples, 1, Recognition.SampleRate);
    }
}
