using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Client.Dialogue;
using Client.Stories;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Checks that each voiced line in the dialogues of the stories is recorded with the words that are shown.</summary>
public sealed partial class TalkCheck : IContentStep
{
    public string Name => "talks";

    /// <summary>Changes with the shown texts and the keys of their recordings. Both are code, on which the cached results of a step do not depend.</summary>
    public int Version { get; } = BitConverter.ToInt32(
        Convert.FromHexString(Digests.Of(string.Join('\n', RecordedLines().Select(static line => $"{line} {KeyOf(line)}")))), 0);

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == KeyTable.File || SpeechClipStep.IsLinesFile(file) ? KeyTable.File : null;

    public void Run(ContentContext context)
    {
        var keys = KeyTable.Read(context).ByKey;
        var recorded = SpeechClipStep.ReadLines(SoundSources.Of(context)).ToDictionary(static line => line.Path, static line => line.Text);
        foreach (var line in RecordedLines())
        {
            // Keys of lines that stand only in a file of lines are not in the table.
            var path = keys.GetValueOrDefault(KeyOf(line))?.Path ?? KeyTable.PathOf(line.VoiceOverSpeech!);
            if (!recorded.TryGetValue(path, out var spoken))
                context.Problem(KeyTable.File, 0, path, $"nobody has recorded the line \"{line.RawText}\"");
            else if (WordsOf(line.RawText!) != WordsOf(spoken))
                ReportDifference(context, path, spoken, line.RawText!);
        }
    }

    private static void ReportDifference(ContentContext context, string path, string spoken, string shown)
    {
        var file = SpeechClipStep.LinesFileOf(path);
        var name = path[(path.LastIndexOf('/') + 1)..];
        var row = context.Exists(file) ? TableLines.Read(context, file).FirstOrDefault(row => row.Cells[0] == name).Number : 0;
        var difference = $"the recording says \"{spoken}\", but the dialogue shows \"{shown}\"";
        context.Problem(file, row, name, row > 0 ? difference : $"{difference}: add a row for {name}");
    }

    private static IEnumerable<DialogueEntry> RecordedLines() =>
        from thread in StoryThreads.Instance.All
        from dialogue in thread.StoryPoints.OfType<DialogueSequence>()
        from line in dialogue.Entries
        where line.VoiceOverSpeech != null
        select line;

    /// <summary>The full name of the asset key of a line's recording.</summary>
    private static string KeyOf(DialogueEntry line) => $"{line.VoiceOverSpeech!.GetType().FullName}.{line.VoiceOverSpeech}";

    /// <summary>The spoken words of a text. The player's name cannot be recorded.</summary>
    private static string WordsOf(string text) =>
        string.Join(' ', NotSpoken().Replace(text, " ").ToLowerInvariant().Split(' ', StringSplitOptions.RemoveEmptyEntries));

    /// <summary>Colour tags, the place of the player's name, and punctuation.</summary>
    [GeneratedRegex(@"<[^>]*>|\[PlayerName\]|[^\w' ]")]
    private static partial Regex NotSpoken();
}
