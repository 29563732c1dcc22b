using System.Collections.Concurrent;
using GameEngine;
using WrenfoldTools.Code;

namespace WrenfoldTools.Sound;

/// <summary>Decides how an utterance sounds: as it was recorded, or else in the plain synthetic voice.</summary>
public sealed class UtteranceSounds(SpeakerCatalog speakers, RecordingStore recordings, SpeechSynthesizer synthesizer)
{
    private readonly ConcurrentDictionary<Utterance, UtteranceSound> _sounds = new();

    public UtteranceSound Find(Utterance utterance) => _sounds.GetOrAdd(utterance, Create);

    private UtteranceSound Create(Utterance utterance)
    {
        var speaker = speakers[utterance.Speaker];
        // Until there is an American recording, the British one is better than the synthetic voice.
        return (recordings.Find(utterance) ?? recordings.Find(utterance with { Culture = Cultures.British })) is { } recording
            ? new UtteranceSound($"recording {recording.Digest}", recording, recording.Decode)
            : new UtteranceSound(speaker.SyntheticVoice, null, () => Synthesize(speaker, utterance));
    }

    private AudioClip Synthesize(Speaker speaker, Utterance utterance) =>
        utterance.IsSung ? synthesizer.Sing(speaker, utterance.SungWords) : synthesizer.Speak(speaker, utterance.Text);
}
