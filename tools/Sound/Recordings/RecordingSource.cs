using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Everything that is said in the content, and what its recordings are made from.</summary>
internal sealed class RecordingSource
{
    /// <summary>Increase it when the recorder speaks the same texts in another way. Then it records all of them anew.</summary>
    private const int Version = 1;

    private readonly SpeakerCatalog _speakers;
    private readonly PronunciationTable _pronunciations;

    /// <exception cref="ContentException">The content has problems, so it is not known what is said.</exception>
    public RecordingSource()
    {
        var problems = new List<ContentProblem>();
        var view = ContentBuild.View(ContentCommand.Options(), ContentStage.Assets, problems.Add);
        if (problems.Count > 0)
            throw new ContentException($"{string.Join('\n', problems)}\nThe recorder needs content without problems.");
        var lists = view.Sources.Files.Where(UtteranceList.IsList).Select(file => Encoding.UTF8.GetString(view.Sources.Read(file)));
        Utterances = [.. lists.SelectMany(UtteranceList.Parse).Distinct()];
        var sources = SoundSources.In("content");
        _speakers = new SpeakerCatalog(sources);
        _pronunciations = new PronunciationTable(sources.ReadRequired("rules/pronunciations.tsv"));
        Phonemes = new EnglishPhonemes(_pronunciations);
        Loudness = new MixSettings(sources).LoudnessOf("voice");
    }

    public IReadOnlyList<Utterance> Utterances { get; }

    public EnglishPhonemes Phonemes { get; }

    /// <summary>The loudness of all recordings in LUFS.</summary>
    public double Loudness { get; }

    public Speaker SpeakerOf(Utterance utterance) => _speakers[utterance.Speaker];

    /// <exception cref="ContentException">There is no such speaker.</exception>
    public void Require(string speaker) => _ = _speakers[speaker];

    /// <summary>The recording of a text if it was imported, or made from the present voice and pronunciations; otherwise null.</summary>
    public Recording? FindCurrent(Utterance utterance, RecordingFolder recordings) =>
        recordings.Find(utterance) is { } recording && (!SpeakerOf(utterance).IsRecorded || recording.Source == Describe(utterance)) ? recording : null;

    /// <summary>A digest of everything that the recording of a text is made from. The text is recorded anew when it changes.</summary>
    public string Describe(Utterance utterance)
    {
        var speaker = SpeakerOf(utterance);
        var own = _pronunciations.FindIn(EnglishPhonemes.WordsOf(utterance.Text), utterance.Culture).Select(static entry => entry.Phonemes);
        var voice = string.Create(CultureInfo.InvariantCulture, $"{speaker.Voice} {speaker.Raise} {speaker.Pitch} {speaker.MetallicEcho} {Loudness}");
        return Digests.Of($"{Version} {voice} {string.Join(' ', own)}")[..8];
    }
}
