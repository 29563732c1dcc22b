using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;

namespace WrenfoldTools.Sound;

/// <summary>The tutor's lines in all languages. Lines are found by activity and number, because the banks spell them differently.</summary>
public sealed partial class TutorLineCatalog
{
    /// <summary>The languages that the tutor speaks. The Thai voice of the speech program leaves vowels out, so Thai children hear English.</summary>
    private static readonly Dictionary<string, string> Languages = new()
    {
        ["English"] = "en",
        ["USENG"] = "en",
        ["Chinese"] = "zh",
        ["Japanese"] = "ja",
        ["Korean"] = "ko",
        ["Russian"] = "ru",
        ["Spanish"] = "es",
        ["Ukrainian"] = "uk",
        ["Vietnamese"] = "vi",
    };

    private readonly Dictionary<string, string> _lines = [];

    public TutorLineCatalog(SoundSources sources)
    {
        foreach (var language in Languages.Values.Distinct())
            Read(language, sources.Read($"sounds/lines/tutor.{language}.tsv") ?? "");
    }

    /// <summary>The speaker and the words of a line; one without a translation is spoken in English.</summary>
    public string? Find(string bank, string name)
    {
        var (activity, key) = KeyOf(name);
        foreach (var language in new[] { Languages.GetValueOrDefault(bank, "en"), "en" })
        {
            var text = _lines.GetValueOrDefault($"{language} {key}") ?? _lines.GetValueOrDefault($"{language} {activity}_*");
            if (text != null)
                return (language == "en" ? "tutor: " : $"tutor.{language}: ") + text;
        }

        return null;
    }

    /// <summary>"General_GW_34GF_BC_2" is "general_34", "Fishing_4LUW_TP" is "fishing_4".</summary>
    private static (string Activity, string Key) KeyOf(string name)
    {
        var lower = name.ToLowerInvariant();
        var match = Numbered().Match(lower);
        return match.Success
            ? (match.Groups[1].Value, $"{match.Groups[1].Value}_{match.Groups[2].Value}")
            : (lower.Split('_')[0], string.Join('_', lower.Split('_', StringSplitOptions.RemoveEmptyEntries)));
    }

    [GeneratedRegex("^([a-z_]+?)_(?:gw_|pt)?([0-9]+)")]
    private static partial Regex Numbered();

    private void Read(string language, string text)
    {
        foreach (var line in text.Split('\n'))
        {
            var cells = line.TrimEnd('\r').Split('\t');
            if (cells.Length < 2 || line.StartsWith('#'))
                continue;
            var key = cells[0].EndsWith('*') ? cells[0].ToLowerInvariant() : KeyOf(cells[0]).Key;
            _lines[$"{language} {key}"] = cells[1];
        }
    }
}
