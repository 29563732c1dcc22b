using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>What songs sing for the values of their parameters, from the same lists that choose the pictures.</summary>
public sealed class SongWords
{
    private static readonly string[] Sheets = ["assets/Activities/Songs_New/Data/FMODParameterData.csv", "assets/Activities/Songs/SongItems.csv"];

    private readonly Dictionary<string, List<string>> _columns = [];

    public SongWords(SoundSources sources)
    {
        foreach (var sheet in Sheets)
            Read(sources.Need(sheet));
    }

    /// <summary>The first word belongs to the value 1.</summary>
    public IReadOnlyList<string> Of(string parameter) => _columns.TryGetValue(parameter, out var words)
        ? words
        : throw new ContentException($"no list of song words is called \"{parameter}\"");

    public string Describe(Song song) => string.Join('\n', song.Parts
        .SelectMany(static part => part.Rows).Where(static row => row.IsSung).SelectMany(static row => row.Tokens)
        .Where(static token => token.Text.StartsWith('{'))
        .Select(static token => token.Text[1..token.Text.IndexOf('}')].Replace('~', ' ')).Distinct()
        .Select(name => $"{name}: {string.Join(',', Of(name))}"));

    private void Read(string sheet)
    {
        var lines = sheet.Split('\n');
        var names = lines[0].TrimEnd('\r').Split(',');
        foreach (var name in names.Skip(1))
            _columns[name] = [];
        foreach (var line in lines.Skip(1))
        {
            var cells = line.TrimEnd('\r').Split(',');
            for (var i = 1; i < cells.Length; i++)
            {
                if (cells[i].Length > 0)
                    _columns[names[i]].Add(Spoken(cells[i].Split('|')[0]));
            }
        }
    }

    /// <summary>"RedApple" is sung "red apple".</summary>
    private static string Spoken(string item) => string.Join(' ', EventWords.Of(item)).Trim();
}
