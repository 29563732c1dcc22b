using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Adds and removes recordings in a content folder. Every change is saved at once, so that recording can be stopped at any time.</summary>
internal sealed class RecordingFolder(string content = "content")
{
    public SoundSources Sources { get; } = SoundSources.In(content);

    public void Save(Utterance utterance, Recording recording) =>
        AtomicFile.Write(Path.Combine(content, RecordingStore.FileOf(utterance)), recording.ToFile());

    /// <summary>Removes the recordings of texts that nobody says any more.</summary>
    /// <remarks>
    /// Imported ones cannot be made again, so they stay until their voice has a recording for every text. Then the new ones have replaced them.
    /// </remarks>
    /// <param name="lines">All lines of the project.</param>
    /// <param name="hasSpeaker">Selects the speakers whose recordings may be removed.</param>
    /// <returns>A message for each of these recordings.</returns>
    public IReadOnlyList<string> RemoveObsolete(IReadOnlyList<RecordedLine> lines, Func<string, bool> hasSpeaker)
    {
        var used = lines.Select(static line => RecordingStore.FileOf(line.Utterance)).ToHashSet(StringComparer.Ordinal);
        var incompleteVoices = lines.Where(static line => line.Recording == null).Select(static line => line.Utterance.Voice).ToHashSet();
        var messages = new List<string>();
        var folder = Path.Combine(content, RecordingStore.Folder);
        foreach (var path in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var file = Path.GetRelativePath(content, path);
            var voice = Path.GetFileName(Path.GetDirectoryName(file)!);
            if (used.Contains(file) || !hasSpeaker(Utterance.ParseVoice(voice).Speaker))
                continue;
            var recording = Recording.Read(File.ReadAllBytes(path), file);
            var isKept = recording.IsImported && incompleteVoices.Contains(voice);
            if (!isKept)
                File.Delete(path);
            messages.Add(isKept
                ? $"{voice}: {recording.Text}   <- nobody says it any more; kept until everything in this voice is recorded or imported"
                : $"{voice}: {recording.Text}   <- removed, because nobody says it any more");
        }

        return messages;
    }
}
