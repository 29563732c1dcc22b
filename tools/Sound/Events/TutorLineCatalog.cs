using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The tutor's lines in all languages that the tutor speaks, from <c>sounds/lines</c>.</summary>
/// <remarks>An event finds its line by activity and number, because the banks spell the rest of the name differently.</remarks>
public sealed partial class TutorLineCatalog
{
    private const string English = "en";

    /// <summary>The languages of the tutor by the names of their banks. There is no good synthetic voice for Thai, so Thai children hear English.</summary>
    private static readonly Dictionary<string, string> LanguageOfBank = new()
    {
        ["English"] = English,
        ["USENG"] = English,
        ["Chinese"] = "zh",
        ["Japanese"] = "ja",
        ["Korean"] = "ko",
        ["Russian"] = "ru",
        ["Spanish"] = "es",
        ["Ukrainian"] = "uk",
        ["Vietnamese"] = "vi",
    };

    private readonly Dictionary<(string Language, string Key), TutorLine> _lines = [];
    private readonly HashSet<string> _keysOfEvents;

    public TutorLineCatalog(SoundSources sources, AudioTable table)
    {
        _keysOfEvents = [.. table.Events.Where(static audioEvent => audioEvent.Group == "voice").Select(static audioEvent => KeyOf(audioEvent.Name))];
        foreach (var language in LanguageOfBank.Values.Distinct())
            Read(language, sources);
    }

    /// <summary>Finds the line of an event. A missing translation is spoken in English.</summary>
    public TutorLine? Find(string bank, string eventName)
    {
        var key = KeyOf(eventName);
        return _lines.GetValueOrDefault((LanguageOfBank.GetValueOrDefault(bank, English), key)) ?? _lines.GetValueOrDefault((English, key));
    }

    /// <summary>Returns the key of the line for an event or for a name in the files: "General_GW_34GF_BC_2" gives "general_34".</summary>
    private static string KeyOf(string name)
    {
        var lower = name.ToLowerInvariant();
        var match = NumberedName().Match(lower);
        // A name without a number is its own key. Some banks double its underscores, as in "mindfulBreathing__start".
        return match.Success
            ? $"{match.Groups[1].Value}_{match.Groups[2].Value}"
            : string.Join('_', lower.Split('_', StringSplitOptions.RemoveEmptyEntries));
    }

    private void Read(string language, SoundSources sources)
    {
        var file = $"sounds/lines/tutor.{language}.tsv";
        var speaker = language == English ? "tutor" : $"tutor.{language}";
        foreach (var (number, cells) in TableLines.Parse(sources.Read(file) ?? ""))
        {
            if (cells is not [var name, var text, ..])
                throw new ContentException("a line has the name of an event, a tab and the words", file, number);
            if (!_keysOfEvents.Contains(KeyOf(name)))
                throw new ContentException($"no event is called \"{name}\", so nobody would hear this line", file, number);
            if (!_lines.TryAdd((language, KeyOf(name)), new TutorLine(file, number, $"{speaker}: {text}")))
                throw new ContentException($"\"{name}\" has a line already", file, number);
        }
    }

    [GeneratedRegex("^([a-z_]+?)_(?:gw_|pt)?([0-9]+)")]
    private static partial Regex NumberedName();
}
