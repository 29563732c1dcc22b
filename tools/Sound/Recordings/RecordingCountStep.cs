using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Says how many spoken lines have no recording, so that a synthetic voice speaks them.</summary>
public sealed class RecordingCountStep : IContentStep
{
    public string Name => "recordings";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Indexes;

    public string? JobOf(string file) => UtteranceList.IsList(file) ? "recordings" : null;

    public void Run(ContentContext context)
    {
        var sources = SoundSources.Of(context);
        var speakers = new SpeakerCatalog(sources);
        var recordings = new RecordingStore(sources);
        var lines = context.Files.SelectMany(file => UtteranceList.Parse(context.ReadText(file))).Distinct()
            .ToLookup(utterance => recordings.Find(utterance) != null);
        // Other languages have imported recordings, or none at all.
        var recordedVoices = lines[true].Select(static utterance => utterance.Voice).ToHashSet();
        var missing = lines[false].Count(utterance => speakers[utterance.Speaker].IsRecorded || recordedVoices.Contains(utterance.Voice));
        if (missing == 0)
            return;
        context.Note($"Spoken lines without a recording: {missing}. A synthetic voice speaks them until ./tool record "
            + "(in other languages: ./tool record --import) has recorded them.");
    }
}
