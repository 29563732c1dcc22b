using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;

namespace WrenfoldTools.Sound;

/// <summary>Builds the speech clips that the program plays by asset key, from files such as Activities/VoiceOver/Bat.lines.tsv.</summary>
public sealed class SpeechClipStep : IContentStep
{
    internal const string VoiceFolder = "Activities/VoiceOver/";

    private const string LinesFileSuffix = ".lines.tsv";
    private const string HintPrefix = "says: ";

    public string Name => "clips";

    public int Version => SpeechClipBuilder.Version;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file == KeyTable.File || IsLinesFile(file) ? KeyTable.File : null;

    public void Run(ContentContext context)
    {
        var clips = new SpeechClipBuilder(SoundSources.Of(context));
        // The lessons have clips of their own for these words, one for each variety of English.
        var lessonWords = context.Exists(WordCatalog.File)
            ? WordCatalog.Read(context).Select(static word => $"{VoiceFolder}Narrator/{AssetHelper.SanitizeMemberName(word.Word)}").ToHashSet()
            : [];
        foreach (var (path, speaker, text) in ReadLines(SoundSources.Of(context)))
        {
            if (!lessonWords.Contains(path))
                clips.Add(path, new Utterance(speaker, text));
        }

        clips.Build(context);
    }

    /// <summary>Whether a file has the written lines of a voice.</summary>
    public static bool IsLinesFile(string file) => file.EndsWith(LinesFileSuffix, StringComparison.Ordinal);

    /// <summary>The file with the written line of a clip.</summary>
    public static string LinesFileOf(string clip) => $"assets/{clip[..clip.LastIndexOf('/')]}{LinesFileSuffix}";

    /// <summary>Reads all lines. A clip without a written line speaks the hint from the table of asset keys, or else its own name.</summary>
    public static IEnumerable<(string Path, string Speaker, string Text)> ReadLines(SoundSources sources)
    {
        var keys = KeyTable.Parse(sources.ReadRequired(KeyTable.File));
        var keysByFolder = keys.Rows.Where(static row => row.AssetType == "audioClip" && row.Path.StartsWith(VoiceFolder, StringComparison.Ordinal))
            .ToLookup(static row => row.Path[..row.Path.LastIndexOf('/')]);
        // A voice that speaks only written lines has no rows in the table.
        var openFolders = keys.OpenFolders.Select(static open => open.Folder).Where(static folder => folder.StartsWith(VoiceFolder, StringComparison.Ordinal));
        foreach (var folder in keysByFolder.Select(static group => group.Key).Union(openFolders))
        {
            var speaker = folder[VoiceFolder.Length..].ToLowerInvariant();
            var lines = ReadWrittenLines(sources, folder);
            foreach (var key in keysByFolder[folder])
            {
                var name = key.Path[(folder.Length + 1)..];
                if (!lines.Remove(name, out var text))
                    text = TextInHint(key.Hint) ?? string.Join(' ', NameWords.Of(name));
                yield return (key.Path, speaker, text);
            }

            // The remaining lines belong to clips that the table does not list. Their keys are generated from the file with the lines.
            foreach (var (name, text) in lines)
                yield return ($"{folder}/{name}", speaker, text);
        }
    }

    /// <summary>The names of the clips in a folder that have written lines.</summary>
    public static IEnumerable<string> ClipsIn(SoundSources sources, string folder) => ReadWrittenLines(sources, folder).Keys;

    private static Dictionary<string, string> ReadWrittenLines(SoundSources sources, string folder)
    {
        var file = $"assets/{folder}{LinesFileSuffix}";
        var lines = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (var (number, cells) in TableLines.Parse(sources.Read(file) ?? ""))
        {
            if (cells is not [var name, { Length: > 0 } text] || !lines.TryAdd(name, text))
                throw new ContentException("a line has the name of the clip, a tab and the words, and each name stands once", file, number);
        }

        return lines;
    }

    /// <summary>Returns "yellow" for the hint "says: yellow (colour name)", and null for a hint about something else.</summary>
    private static string? TextInHint(string? hint) =>
        hint?.StartsWith(HintPrefix, StringComparison.Ordinal) == true ? hint[HintPrefix.Length..].Split(" (")[0] : null;
}
