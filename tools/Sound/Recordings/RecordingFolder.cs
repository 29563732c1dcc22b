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
    /// <param name="lines">All lines of the project.</param>
    /// <param name="isChosen">Selects the voices whose recordings may be removed.</param>
    /// <param name="removesImported">Whether to remove imported recordings, too, which cannot be made again.</param>
    /// <returns>A message for each of these recordings.</returns>
    public IReadOnlyList<string> RemoveObsolete(IReadOnlyList<RecordedLine> lines, Predicate<string> isChosen, bool removesImported = false)
    {
        var used = lines.Select(static line => RecordingStore.FileOf(line.Utterance)).ToHashSet(StringComparer.Ordinal);
        var messages = new List<string>();
        var folder = Path.Combine(content, RecordingStore.Folder);
        var paths = Directory.EnumerateFiles(folder, "*" + RecordingStore.FileEnding, SearchOption.AllDirectories);
        foreach (var path in paths.Order(StringComparer.Ordinal))
        {
            var file = Path.GetRelativePath(content, path);
            var voice = Path.GetFileName(Path.GetDirectoryName(file)!);
            if (used.Contains(file) || !isChosen(voice))
                continue;
            var recording = Recording.Read(File.ReadAllBytes(path), file);
            var isKept = recording.IsImported && !removesImported;
            if (!isKept)
                File.Delete(path);
            messages.Add(isKept
                ? $"{voice}: {recording.Text}   <- nobody says it any more; kept, because it was imported: delete {path} if you don't need it"
                : $"{voice}: {recording.Text}   <- removed, because nobody says it any more");
        }

        return messages;
    }
}
