using System.Globalization;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>What recordings are made from: their speakers, pronunciations and loudness.</summary>
public sealed class RecordingSource(SoundSources sources)
{
    /// <summary>Increase it when the recorder speaks the same texts in another way. Then it records all of them anew.</summary>
    private const int Version = 1;

    private readonly SpeakerCatalog _speakers = new(sources);
    private readonly PronunciationTable _pronunciations = new(sources);

    /// <summary>The loudness of all recordings in LUFS.</summary>
    public double Loudness { get; } = new MixSettings(sources).LoudnessOf("voice");

    internal EnglishPhonemes Phonemes => new(_pronunciations);

    /// <exception cref="ContentException">There is no such speaker.</exception>
    public Speaker SpeakerOf(Utterance utterance) => _speakers[utterance.Speaker];

    /// <summary>Whether the recorder can say the text. Otherwise it can only be imported.</summary>
    public bool CanRecord(Utterance utterance) => utterance.IsRecordable && SpeakerOf(utterance).IsRecorded;

    /// <summary>Whether a recording was made from another speaker, pronunciation or loudness than today's.</summary>
    public bool IsOutdated(Utterance utterance, Recording recording) => !recording.IsImported && recording.Source != Describe(utterance);

    /// <summary>A digest of everything that the recording of a text is made from.</summary>
    public string Describe(Utterance utterance)
    {
        var speaker = SpeakerOf(utterance);
        var own = _pronunciations.FindIn(EnglishPhonemes.WordsOf(utterance.Text), utterance.Culture).Select(static entry => entry.Phonemes);
        var voice = string.Create(CultureInfo.InvariantCulture, $"{speaker.Voice} {speaker.Raise} {speaker.Pitch} {speaker.MetallicEcho} {Loudness}");
        var letter = EnglishPhonemes.EndsWithLetter(utterance.Text) ? " with a loud letter" : "";
        return Digests.Of($"{Version} {voice} {string.Join(' ', own)}{letter}")[..8];
    }
}
