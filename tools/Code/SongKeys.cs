using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>The asset keys that a song sheet adds: one for each item's template and one for each gesture.</summary>
/// <remarks>An item's key consists of its song and slot, so that changing a word does not change generated code.</remarks>
public static partial class SongKeys
{
    public const string SheetFolder = "songs";
    public const string ItemFolder = "Activities/Songs_New/Items";
    public const string ClipFolder = "Activities/Songs_New/Clips";

    /// <summary>The key of an item's template.</summary>
    /// <param name="family">The name of the song sheet.</param>
    /// <param name="song">The name of the song in the sheet.</param>
    /// <param name="slot">The position of the item in the song, from 0.</param>
    /// <param name="draw">The index of the word that was drawn from the item's random range, from 0.</param>
    public static string ItemKey(string family, string song, int slot, int draw) =>
        $"{AssetHelper.SanitizeMemberName(family + song)}Item{slot + 1}{(char)('A' + draw)}";

    public static string ClipKey(string family, string gesture) => family + gesture;

    /// <summary>Whether a selector is only a random range. Other selectors have no keys.</summary>
    public static bool IsRange(string selector) => RandomRange().Match(selector).Length == selector.Length;

    /// <summary>The keys that a file of the sheet folder adds to an asset folder.</summary>
    public static IEnumerable<string> In(string folder, string file, IEnumerable<string> lines)
    {
        if (folder is not (ItemFolder or ClipFolder) || Path.GetExtension(file) != ".txt")
            return [];
        var family = Path.GetFileNameWithoutExtension(file);
        var entries = lines.Select(static line => line.Trim().Split(' ', 2)).Where(static cells => cells.Length == 2)
            .Select(static cells => (Name: cells[0], Text: cells[1].Trim())).ToList();
        if (folder == ItemFolder)
            return entries.Exists(static entry => entry.Name == "items") ? ItemKeys(family, entries) : [];
        return entries.Where(static entry => entry.Name == "gestures").SelectMany(static entry => entry.Text.Split(','))
            .Select(gesture => ClipKey(family, gesture.Trim()));
    }

    private static IEnumerable<string> ItemKeys(string family, List<(string Name, string Text)> entries)
    {
        var song = "";
        var slot = 0;
        foreach (var (name, text) in entries)
        {
            if (name == "song")
            {
                song = text;
                slot = 0;
            }
            else if (name == "item")
            {
                for (var draw = 0; draw < DrawCount(text); draw++)
                    yield return ItemKey(family, song, slot, draw);
                slot++;
            }
        }
    }

    private static int DrawCount(string item) => RandomRange().Match(item) is { Success: true, Groups: [_, var first, var last] }
        ? int.Parse(last.Value, CultureInfo.InvariantCulture) - int.Parse(first.Value, CultureInfo.InvariantCulture) + 1
        : 1;

    [GeneratedRegex(@"\*\[(\d+)-(\d+)\]")]
    private static partial Regex RandomRange();
}
