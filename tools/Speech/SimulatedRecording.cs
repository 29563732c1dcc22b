using GameEngine;
using Tech.Speech;

namespace WrenfoldTools.Speech;

/// <summary>Converts synthetic speech to the format of a microphone recording.</summary>
internal static class SimulatedRecording
{
    public static AudioClip Create(AudioClip speech)
    {
        var samples = Resampler.ToMono(speech, Recognition.SampleRate);
        // The recogniser needs a quarter of a second of silence before and after an utterance.
        var padded = new float[samples.Length + Recognition.SampleRate / 2];
        samples.CopyTo(padded, Recognition.SampleRate / 4);
        return AudioClip.Create(speech.Name, padded, 1, Recognition.SampleRate);
    }
}
