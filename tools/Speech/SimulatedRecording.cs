using GameEngine;
using Tech.Speech;

namespace WrenfoldTools.Speech;

/// <summary>Converts speech to the format of a microphone recording.</summary>
internal static class SimulatedRecording
{
    public static AudioClip Create(AudioClip speech)
    {
        var samples = Resampler.ToMono(speech, Recognition.SampleRate);
        // A microphone also records some silence before and after an utterance.
        const int Silence = Recognition.SampleRate / 4;
        var padded = new float[Silence + samples.Length + Silence];
        samples.CopyTo(padded, Silence);
        return AudioClip.Create(speech.Name, padded, 1, Recognition.SampleRate);
    }
}
