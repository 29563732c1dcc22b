using System;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Finds sounds after the last word that are not in the text: an "s", as in "I'm in the gardens", or a voice, as in "fork-uh".</summary>
/// <remarks>A speech recogniser mostly writes what makes sense, so it does not notice them.</remarks>
internal static class WordEndCheck
{
    private const int FramesPerWindow = Recording.Frequency / 100;

    // The lengths of wrong sounds, in windows of 10 ms. A longer voice is the vowel of the last word, whose consonant is only too soft.
    private const int ShortestHiss = 4;
    private const int ShortestVoice = 5;
    private const int LongestVoice = 16;

    /// <summary>The shortest consonant before a wrong voice, in windows of 10 ms.</summary>
    private const int ShortestConsonant = 3;

    // The power below which a hiss or a voice is not heard, relative to the square of the peak.
    private const double SilentHiss = 3e-5;
    private const double SilentVoice = 2e-4;

    /// <summary>The brightness of sound at 4 kHz. A hiss has mostly higher frequencies.</summary>
    private const double HissBrightness = 1;

    /// <summary>The brightness of sound at 1.7 kHz. Vowels have mostly lower frequencies.</summary>
    private const double VoiceBrightness = 0.2;

    /// <summary>The sounds after which a hiss would be a consonant of its own: vowels, nasals, "l" and "r".</summary>
    private const string OpenSounds = "AIOQWYaeiouɑɐɒæəɚɛɜɪɔʊʌᵊᵻːmnŋlɹ";

    private const string Hisses = "sʃʧ";
    private const string VoicelessStops = "ptk";

    /// <param name="samples">Speech with the frequency of recordings.</param>
    /// <param name="lastWord">The phonemes of its last word.</param>
    /// <returns>What is heard after that word, and the sample at which it begins; null if there is nothing wrong.</returns>
    public static (string Sound, int Start)? FindFault(ReadOnlySpan<float> samples, string lastWord)
    {
        var sounds = Classify(samples);
        if (OpenSounds.Contains(lastWord[^1]))
        {
            var afterVoice = Array.LastIndexOf(sounds, EndSound.Voice) + 1;
            return sounds.AsSpan(afterVoice).Count(EndSound.Hiss) >= ShortestHiss ? ("an \"s\" after the last word", afterVoice * FramesPerWindow) : null;
        }

        // The soft "t" of "basket" leaves a short voice at the end, too. So stops are only checked in stressed words of one syllable.
        var isChecked = Hisses.Contains(lastWord[^1])
            || (VoicelessStops.Contains(lastWord[^1]) && lastWord.Contains('ˈ') && EnglishPhonemes.CountSyllables(lastWord) == 1);
        return isChecked && FindExtraVoice(sounds) is { } start ? ("a voice after the last consonant", start * FramesPerWindow) : null;
    }

    /// <summary>Finds a short voice that is the last sound, and follows that of a consonant after another voice.</summary>
    private static int? FindExtraVoice(EndSound[] sounds)
    {
        var lastVoice = sounds.Length - 1;
        while (lastVoice >= 0 && CountBack(sounds, lastVoice, isVoice: true) < ShortestVoice)
            lastVoice--;
        if (lastVoice < 0 || sounds.AsSpan(lastVoice + 1).ContainsAny(EndSound.Hiss, EndSound.Noise))
            return null;
        var voice = CountBack(sounds, lastVoice, isVoice: true);
        var end = lastVoice - voice;
        var consonant = CountBack(sounds, end, isVoice: false);
        var isExtra = voice <= LongestVoice && consonant >= ShortestConsonant && end >= consonant
            && sounds.AsSpan(end - consonant + 1, consonant).ContainsAny(EndSound.Hiss, EndSound.Noise);
        return isExtra ? end + 1 : null;
    }

    private static int CountBack(EndSound[] sounds, int last, bool isVoice) =>
        sounds.Take(last + 1).Reverse().TakeWhile(sound => sound == EndSound.Voice == isVoice).Count();

    private static EndSound[] Classify(ReadOnlySpan<float> samples)
    {
        var peak = Amplitude.Peak(samples);
        var sounds = new EndSound[samples.Length / FramesPerWindow];
        for (var i = 0; i < sounds.Length; i++)
            sounds[i] = Classify(samples.Slice(i * FramesPerWindow, FramesPerWindow), (double)peak * peak * FramesPerWindow);
        return sounds;
    }

    /// <param name="loudest">The energy that the window would have at the peak.</param>
    private static EndSound Classify(ReadOnlySpan<float> window, double loudest)
    {
        var energy = 0.0;
        var differences = 0.0;
        for (var i = 1; i < window.Length; i++)
        {
            energy += window[i] * window[i];
            differences += (window[i] - window[i - 1]) * (window[i] - window[i - 1]);
        }

        // The energy of the differences grows with the frequency: at 4 kHz it is as large as that of the samples.
        if (energy > SilentHiss * loudest && differences >= HissBrightness * energy)
            return EndSound.Hiss;
        if (energy > SilentVoice * loudest)
            return differences < VoiceBrightness * energy ? EndSound.Voice : EndSound.Noise;
        return EndSound.Silence;
    }

    private enum EndSound
    {
        Silence,
        Noise,
        Hiss,
        Voice,
    }
}
