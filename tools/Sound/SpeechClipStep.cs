/*
 * Turns the voice lines that are known by key into recorded clips. Run takes path, speaker and
 * text from Lines, leaves out the words that the lessons cover, and hands the rest to one
 * SpeechClipBuilder, which records them together at the end. Lines works folder by folder: it
 * joins the rows of the key table with the lines file that Read parses, and the written text wins.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;

namespace WrenfoldTools.Sound;

/// <summary>Records the words and lines of everybody who speaks by key: Activities/VoiceOver/Bat.lines.tsv says what the bat says.</summary>
public sealed class SpeechClipStep : IContentStep
{
    public const string Ending = ".lines.tsv";

    private const string Folder = "Activities/VoiceOver/";

    public string Name => "clips";

    public int Version => SpeechClipBuilder.Version;

    public ContentStage Stage => ContentStage.Assets;

    /// <summary>
    /// The table and the lines files share one job name, because Lines needs them together; another
    /// file gives null.
    /// </summary>
    public string? JobOf(string file) => file == KeyTable.File || file.EndsWith(Ending, StringComparison.Ordinal) ? KeyTable.File : null;

    public void Run(ContentContext context)
    {
        var recorder = new SpeechClipBuilder(SoundSources.Of(context));
        // The lessons record these in each kind of English.
        var taught = context.Exists(WordCatalog.File)
            ? WordCatalog.Read(context).Select(static word => $"{Folder}Narrator/{AssetHelper.SanitizeMemberName(word.Word)}").ToHashSet()
            : [];
        foreach (var (path, speaker, text) in Lines(SoundSources.Of(context)))
        {
            // Whole paths are compared, so only clips in the Narrator folder can drop out.
            if (!taught.Contains(path))
                recorder.Add(path, speaker, text);
        }

        recorder.Record(context);
    }

    /// <summary>All that is said by key: as somebody wrote it, else as the table of keys hints, else as the clip is called.</summary>
    public static IEnumerable<(string Path, string Speaker, string Text)> Lines(SoundSources sources)
    {
        var keys = KeyTable.Parse(sources.Need(KeyTable.File));
        // Rows are grouped by folder, and a lines file is read only if its folder has a row here.
        var known = keys.Rows.Where(static row => row.AssetType == "audioClip" && row.Path.StartsWith(Folder, StringComparison.Ordinal))
            .ToLookup(static row => row.Path[..row.Path.LastIndexOf('/')]);
        foreach (var voice in known)
        {
            // "Activities/VoiceOver/Bat" gives "bat".
            var speaker = voice.Key[Folder.Length..].ToLowerInvariant();
            var written = Read(sources, voice.Key);
            foreach (var row in voice)
            {
                var name = row.Path[(voice.Key.Length + 1)..];
                // Remove takes the text out of the dictionary, so that the loop below yields only
                // names without a row.
                yield return (row.Path, speaker, written.Remove(name, out var text) ? text : Hinted(row.Hint) ?? string.Join(' ', NameWords.Of(name)));
            }

            foreach (var (name, text) in written)
                yield return ($"{voice.Key}/{name}", speaker, text);
        }
    }

    /// <summary>The clips that somebody wrote for a folder.</summary>
    public static IEnumerable<string> Names(SoundSources sources, string folder) => Read(sources, folder).Keys;

    private static Dictionary<string, string> Read(SoundSources sources, string folder)
    {
        var file = $"assets/{folder}{Ending}";
        var lines = new Dictionary<string, string>(StringComparer.Ordinal);
        // A null result counts as empty text and gives no lines.
        foreach (var (place, line) in (sources.Read(file) ?? "").Split('\n').Index())
        {
            if (line.Length == 0 || line[0] == '#')
                continue;
            // Exactly one tab is allowed and the words must not be empty. TryAdd refuses a
            // repeated name, and place counts from zero, hence the + 1.
            if (line.TrimEnd('\r').Split('\t') is not [var name, { Length: > 0 } text] || !lines.TryAdd(name, text))
                throw new ContentException("a line has the name of the clip, a tab and the words, and each name stands once", file, place + 1);
        }

        return lines;
    }

    /// <summary>"says: yellow (colour name)" says "yellow".</summary>
    private static string? Hinted(string? hint) =>
        hint != null && hint.StartsWith("says: ", StringComparison.Ordinal) ? hint["says: ".Length..].Split(" (")[0] : null;
}
