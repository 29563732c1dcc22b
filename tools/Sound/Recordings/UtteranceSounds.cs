using System.Collections.Concurrent;
using WrenfoldTools.Code;

namespace WrenfoldTools.Sound;

/// <summary>Decides how an utterance sounds: as it was recorded, or else in the plain voice.</summary>
public sealed class UtteranceSounds(SpeakerCatalog speakers, RecordingStore recordings)
{
    private readonly ConcurrentDictionary<Utterance, UtteranceSound> _sounds = new();

    public UtteranceSound Find(Utterance utterance) => _sounds.GetOrAdd(utterance, Create);

    private UtteranceSound Create(Utterance utterance)
    {
        var speaker = speakers[utterance.Speaker];
        // Until there is an American recording, the British one is better than the synthetic voice.
        return (recordings.Find(utterance) ?? recordings.Find(utterance with { Culture = Cultures.British })) is { } recording
            ? new UtteranceSound($"recording {recording.Digest}", recording, recording.Decode)
            : new UtteranceSound($"plain {speaker.Espeak}", null, () => PlainVoice.Say(speaker, utterance));
    }
}
