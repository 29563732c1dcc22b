using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Compares what is said with what is recorded.</summary>
internal sealed class RecordingSurvey
{
    public RecordingSurvey(IEnumerable<Utterance> utterances, RecordingSource source, RecordingStore recordings)
    {
        var lines = utterances.Select(utterance => (Utterance: utterance, Recording: recordings.Find(utterance))).ToArray();
        var recordedVoices = lines.Select(static line => line.Utterance.Voice).Distinct().Where(recordings.HasVoice).ToHashSet();
        Lines =
        [
            .. from line in lines
               // A speaker whom the recorder cannot imitate has imported recordings, or none at all.
               let isExpected = source.CanRecord(line.Utterance) || recordedVoices.Contains(line.Utterance.Voice)
               where line.Recording != null || isExpected
               select new RecordedLine(line.Utterance, line.Recording, line.Recording != null && source.IsOutdated(line.Utterance, line.Recording)),
        ];
    }

    /// <summary>Compares what is said in the project with its recordings. Builds the content that has changed.</summary>
    public static RecordingSurvey OfProject()
    {
        var sources = SoundSources.In("content");
        return new RecordingSurvey(UtteranceList.OfProject(), new RecordingSource(sources), new RecordingStore(sources));
    }

    /// <summary>All utterances that are recorded or should be. The plain voice always speaks the others.</summary>
    public IReadOnlyList<RecordedLine> Lines { get; }

    /// <summary>Says in one line what has to be recorded; null if nothing has.</summary>
    public string? Summary
    {
        get
        {
            var due = Lines.Where(static line => line.IsDue).ToArray();
            var missing = due.Count(static line => line.Recording == null);
            return due.Length == 0
                ? null
                : $"Speech to record: {missing} without a recording, {due.Length - missing} outdated, such as \"{due[0]}\". "
                    + "./tool record makes it, ./tool record --import brings other languages, and ./tool record --list names everything.";
        }
    }
}
