using System;
using System.Linq;
using GameEngine;
using Tech.Speech;
using WrenfoldTools.Code;
using WrenfoldTools.Sound;

namespace Tests.Support;

/// <summary>Speaks into the microphone of tests, with the recordings of the content.</summary>
public static class MicrophoneSpeech
{
    /// <summary>The amplitude of the noise in a quiet room. In exact silence the decoder may hear words.</summary>
    private const float RoomNoise = 0.0002f;

    private static readonly SoundSources Sources = SoundSources.In(ProjectFolder.PathOf("content"));
    private static readonly RecordingStore Recordings = new(Sources);
    private static readonly UtteranceSounds Sounds = new(new SpeakerCatalog(Sources), Recordings);

    /// <summary>Speaks a text into a mono clip at the recogniser's sample rate. A text that nobody has recorded is spoken by the plain voice.</summary>
    public static AudioClip Say(string text, string speaker = "narrator", string culture = Cultures.British)
    {
        // What a child should say has no mark at its end, but the speaker's line has one.
        var utterances = new[] { "", ".", "?", "!" }.Select(mark => new Utterance(speaker, text + mark, culture)).ToArray();
        var speech = Sounds.Find(Array.Find(utterances, utterance => Recordings.Find(utterance) != null) ?? utterances[0]).Decode();
        var samples = Resampler.ToMono(speech, Recognition.SampleRate);
        var noise = new Random(0);
        for (var i = 0; i < samples.Length; i++)
            samples[i] += ((2 * noise.NextSingle()) - 1) * RoomNoise;
        return AudioClip.Create(text, samples, 1, Recognition.SampleRate);
    }
}
