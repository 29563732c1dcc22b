using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Threading;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The recordings that <c>./tool record</c> has made, in <c>sounds/recordings</c>.</summary>
/// <remarks>
/// Each voice has a folder with up to <see cref="FilesPerVoice"/> files, and a digest of the text selects the file. So a changed line changes a small
/// file, while thousands of recordings share their Ogg headers.
/// </remarks>
public sealed class RecordingStore(SoundSources sources)
{
    public const string Folder = "sounds/recordings/";

    public const string FileEnding = ".speech";

    private const int FilesPerVoice = 32;

    /// <summary>The recordings of each file by their texts.</summary>
    private readonly Dictionary<string, Dictionary<string, Recording>> _files = new(StringComparer.Ordinal);

    /// <summary>Sources can only be read by one thread at a time.</summary>
    private readonly Lock _lock = new();

    /// <summary>The file that contains the recording of an utterance if there is one.</summary>
    public static string FileOf(Utterance utterance)
    {
        var number = int.Parse(Digests.Of(utterance.Key).AsSpan(0, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture) % FilesPerVoice;
        return string.Create(CultureInfo.InvariantCulture, $"{Folder}{utterance.Voice}/{number:00}{FileEnding}");
    }

    /// <summary>Returns the recording of an utterance, or null if nobody has recorded it.</summary>
    public Recording? Find(Utterance utterance)
    {
        var file = FileOf(utterance);
        lock (_lock)
        {
            if (!_files.TryGetValue(file, out var recordings))
                _files.Add(file, recordings = Read(file));
            return recordings.GetValueOrDefault(utterance.Key);
        }
    }

    private Dictionary<string, Recording> Read(string file) => sources.ReadBytes(file) is { } bytes
        ? RecordingFile.Read(bytes, file).ToDictionary(static recording => recording.Text, StringComparer.Ordinal)
        : [];
}
