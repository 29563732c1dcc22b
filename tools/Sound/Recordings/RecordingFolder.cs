using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The recordings in the content folder. Every change is saved at once, so that the recorder can be stopped at any time.</summary>
internal sealed class RecordingFolder
{
    private const string Content = "content/";

    private readonly Dictionary<string, Dictionary<string, Recording>> _files = new(StringComparer.Ordinal);
    private readonly Lock _lock = new();

    public RecordingFolder()
    {
        if (!Directory.Exists(Content + RecordingStore.Folder))
            return;
        foreach (var path in Directory.EnumerateFiles(Content + RecordingStore.Folder, "*" + RecordingStore.FileEnding, SearchOption.AllDirectories))
        {
            var file = path[Content.Length..];
            _files.Add(file, RecordingFile.Read(File.ReadAllBytes(path), file).ToDictionary(static recording => recording.Text, StringComparer.Ordinal));
        }
    }

    public Recording? Find(Utterance utterance)
    {
        lock (_lock)
            return _files.GetValueOrDefault(RecordingStore.FileOf(utterance))?.GetValueOrDefault(utterance.Key);
    }

    public void Save(Utterance utterance, Recording recording)
    {
        var file = RecordingStore.FileOf(utterance);
        lock (_lock)
        {
            if (!_files.TryGetValue(file, out var recordings))
                _files.Add(file, recordings = new Dictionary<string, Recording>(StringComparer.Ordinal));
            recordings[recording.Text] = recording;
            Write(file);
        }
    }

    /// <summary>Removes all recordings of other texts than the given ones, and returns their number.</summary>
    public int Keep(IEnumerable<Utterance> utterances)
    {
        var kept = utterances.Select(static utterance => (RecordingStore.FileOf(utterance), utterance.Key)).ToHashSet();
        var removed = 0;
        lock (_lock)
        {
            foreach (var (file, recordings) in _files.ToArray())
            {
                var obsolete = recordings.Keys.Where(text => !kept.Contains((file, text))).ToArray();
                if (obsolete.Length == 0)
                    continue;
                removed += obsolete.Length;
                foreach (var text in obsolete)
                    recordings.Remove(text);
                Write(file);
            }
        }

        return removed;
    }

    private void Write(string file)
    {
        if (_files[file].Count > 0)
        {
            AtomicFile.Write(Content + file, RecordingFile.Write(_files[file].Values));
            return;
        }

        File.Delete(Content + file);
        _files.Remove(file);
    }
}
