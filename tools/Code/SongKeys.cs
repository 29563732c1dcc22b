using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>The asset keys that a sheet of timeline songs adds: one for each item's template and one for each gesture.</summary>
/// <remarks>An item's key is made of its song and slot, so changing a word changes no generated code.</remarks>
public static partial class SongKeys
{
    public const string SheetFolder = "songs";
    public const string ItemFolder = "Activities/Songs_New/Items";
    public const string ClipFolder = "Activities/Songs_New/Clips";

    /// <param name="draw">Which of the words of the item's random range it shows, from 0.</param>
    public static string ItemKey(string family, string song, int slot, int draw) =>
        $"{AssetHelper.SanitizeMemberName(family + song)}Item{slot + 1}{(char)('A' + draw)}";

    public static string ClipKey(string family, string gesture) => family + gesture;

    /// <summary>Whether a selector is a plain range, the only kind for which keys are made.</summary>
    public static bool IsRange(string selector) => RandomRange().Match(selector).Length == selector.Length;

    /// <summary>The members that a file of the sheet folder gives the enumeration of an asset folder.</summary>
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
