/*
 * Gathers the utterances of the lists in the content, compares them with the stored recordings,
 * and notes a summary if the survey has one. Due lines lead to a note here, not to an error.
 */
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Says how many spoken lines have no recording, or an outdated one.</summary>
public sealed class RecordingCountStep : IContentStep
{
    public string Name => "recordings";

    public int Version => 4;

    public ContentStage Stage => ContentStage.Indexes;

    public string? JobOf(string file) => UtteranceList.IsList(file) ? "recordings" : null;

    public void Run(ContentContext context)
    {
        var sources = SoundSources.Of(context);
        // Distinct counts an utterance once, even if several lists contain it.
        var utterances = context.Files.SelectMany(file => UtteranceList.Parse(context.ReadText(file))).Distinct();
        if (new RecordingSurvey(utterances, new RecordingSource(sources), new RecordingStore(sources)).Summary is { } summary)
            context.Note(summary);
    }
}
