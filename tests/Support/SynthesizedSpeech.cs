using System;
using GameEngine;
using Tech.Speech;
using WrenfoldTools.Sound;

namespace Tests.Support;

/// <summary>Makes recordings for tests of speech recognition and of the speech synthesizer.</summary>
public static class SynthesizedSpeech
{
    /// <summary>The amplitude of the noise in a quiet room. In exact silence the decoder may hear words.</summary>
    private const float RoomNoise = 0.0002f;

    private static readonly SpeechSynthesizer Voice = new(new SoundCache(ProjectFolder.PathOf("build/speech/voices")));

    /// <summary>Speaks a text into a mono clip at the recogniser's sample rate.</summary>
    /// <param name="text">The text to speak.</param>
    /// <param name="lexicon">The pronunciation of a word in the text, if it is not the American one.</param>
    /// <param name="speaker">The speaker; null for the unchanged voice of the narrator.</param>
    public static AudioClip Say(string text, string? lexicon = null, Speaker? speaker = null)
    {
        var samples = Resampler.ToMono(Voice.Speak(speaker ?? new Speaker(), text, lexicon), Recognition.SampleRate);
        var noise = new Random(0);
        for (var i = 0; i < samples.Length; i++)
            samples[i] += ((2 * noise.NextSingle()) - 1) * RoomNoise;
        return AudioClip.Create(text, samples, 1, Recognition.SampleRate);
    }
}
