using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Says how many spoken lines have no recording, so that a synthetic voice speaks them.</summary>
public sealed class RecordingCountStep : IContentStep
{
    public string Name => "recordings";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Indexes;

    public string? JobOf(string file) => UtteranceList.IsList(file) ? "recordings" : null;

    public void Run(ContentContext context)
    {
        var sources = SoundSources.Of(context);
        var speakers = new SpeakerCatalog(sources);
        var recordings = new RecordingStore(sources);
        var missing = context.Files.SelectMany(file => UtteranceList.Parse(context.ReadText(file))).Distinct()
            .Count(utterance => speakers[utterance.Speaker].IsRecorded && recordings.Find(utterance) == null);
        if (missing > 0)
            context.Note($"Spoken lines without a recording: {missing}. A synthetic voice speaks them until ./tool record has recorded them.");
    }
}
