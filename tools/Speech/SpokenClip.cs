using GameEngine;
using Tech.Speech;

namespace WrenfoldTools.Speech;

/// <summary>Makes spoken sound as the microphone would have recorded it.</summary>
internal static class SpokenClip
{
    public static AudioClip Record(AudioClip spoken)
    {
        var samples = Resampler.ToMono(spoken, Recognition.SampleRate);
        // The recogniser wants some silence around an utterance.
        var padded = new float[samples.Length + Recognition.SampleRate / 2];
        samples.CopyTo(padded, Recognition.SampleRate / 4);
        return AudioClip.Create(spoken.Name, padded, 1, Recognition.SampleRate);
    }
}
