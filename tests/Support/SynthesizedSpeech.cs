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
    /// <param name="text">What is said.</param>
    /// <param name="lexicon">How a word in it is pronounced, if not as in America.</param>
    public static AudioClip Say(string text, string? lexicon = null)
    {
        var samples = Resampler.ToMono(Voice.Speak(new Speaker(), text, lexicon), Recognition.SampleRate);
        return AudioClip.Create(text, samples, 1, Recognition.SampleRate);
    }
}
