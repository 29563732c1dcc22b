using System.IO;
using GameEngine;
using Tech.Speech;
using WrenfoldTools.Sound;

namespace Tests.Support;

/// <summary>Makes recordings for tests of speech recognition.</summary>
public static class SynthesizedSpeech
{
    private static readonly SpeechSynthesizer Voice = new(new SoundCache(Path.Combine(ProjectFolder.Top, "build/speech/voices")));

    /// <summary>Speaks a text into a mono clip at the recogniser's sample rate.</summary>
    /// <param name="text">The text to speak.</param>
    /// <param name="lexicon">The pronunciation of a word in the text, if it is not the American one.</param>
    public static AudioClip Say(string text, string? lexicon = null)
    {
        var samples = Resampler.ToMono(Voice.Speak(new Speaker(), text, lexicon), Recognition.SampleRate);
        return AudioClip.Create(text, samples, 1, Recognition.SampleRate);
    }
}
