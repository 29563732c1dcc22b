using System.Collections.Generic;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Speaks what has no recording yet, with espeak-ng. All speakers of a language have the same voice.</summary>
internal static class PlainVoice
{
    private const string BritishVoice = "en-gb-x-rp+f2";

    // The program's scale for the pitch runs from 0 to 99.
    private const string Pitch = "65";
    private const string WordsPerMinute = "150";

    /// <summary>The pace of sung words, which have to fit their notes.</summary>
    private const string SungWordsPerMinute = "220";

    public static AudioClip Say(Speaker speaker, Utterance utterance) => utterance.IsSung ? Sing(speaker, utterance.SungWords) : Speak(speaker, utterance.Text);

    private static AudioClip Speak(Speaker speaker, string text)
    {
        var samples = SentencePauses.Lengthen(Pronounce(speaker, text.Trim('/'), WordsPerMinute), text);
        return AudioClip.Create("", samples, 1, Recording.Frequency);
    }

    /// <summary>Speaks each word on its first note, which keeps the song in time.</summary>
    private static AudioClip Sing(Speaker speaker, IReadOnlyList<SungWord> words)
    {
        var buffer = new AudioBuffer(channels: 1, SungPhrase.LeadSeconds + words[^1].Notes[^1].End);
        foreach (var word in words)
        {
            var samples = Resampler.ToMono(AudioClip.Create("", Pronounce(speaker, word.Text, SungWordsPerMinute), 1, Recording.Frequency), BankFile.Frequency);
            buffer.Mix(samples, AudioBuffer.FramesIn(SungPhrase.LeadSeconds + word.Notes[0].Start));
        }

        return buffer.ToClip();
    }

    private static float[] Pronounce(Speaker speaker, string text, string pace)
    {
        string[] arguments = ["-v", speaker.Espeak ?? BritishVoice, "-s", pace, "-p", Pitch, "--stdout", "--", text];
        var clip = AudioClip.Decode(ExternalProgram.Run("espeak-ng", "espeak-ng", arguments));
        return SpeechEditor.Trim(Resampler.ToMono(clip, Recording.Frequency));
    }
}
