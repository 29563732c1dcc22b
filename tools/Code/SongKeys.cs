using System;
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

    /// <summary>Whether a file of the content is a song sheet.</summary>
    public static bool IsSheet(string file) => file.StartsWith(SheetFolder + "/", StringComparison.Ordinal) && file.EndsWith(".txt", StringComparison.Ordinal);

    /// <summary>The key of an item's template.</summary>
    /// <param name="family">The name of the song sheet.</param>
    /// <param name="song">The name of the song in the sheet.</param>
    /// <param name="slot">The position of the item in the song, from 0.</param>
    /// <param name="draw">The index of the word that was drawn from the item's random range, from 0.</param>
    public static string ItemKey(string family, string song, int slot, int draw) =>
        $"{AssetHelper.SanitizeMemberName(family + song)}Item{slot + 1}{(char)('A' + draw)}";

    public static string ClipKey(string family, string gesture) => family + gesture;

    /// <summary>Whether a random selector is only a range, such as "*[2-4]".</summary>
    /// <remarks>Each word that a range can draw has a key; any other item has a single one.</remarks>
    public static bool IsRange(string selector) => RandomRange().Match(selector).Length == selector.Length;

    /// <summary>The keys that a song sheet adds to an asset folder.</summary>
    /// <remarks>Only the items of timeline songs have templates. The sheets of these songs are those with a line "items".</remarks>
    public static IEnumerable<string> In(string folder, SheetEntry sheet)
    {
        var family = Path.GetFileNameWithoutExtension(sheet.File);
        return folder switch
        {
            ItemFolder when sheet.Find("items") != null => sheet.Entries("song").SelectMany(song => ItemKeys(family, song)),
            ClipFolder => sheet.Inside.SelectMany(static entry => entry.List("gestures")).Select(gesture => ClipKey(family, gesture)),
            _ => [],
        };
    }

    private static IEnumerable<string> ItemKeys(string family, SheetEntry song) => song.Entries("item").SelectMany((item, slot) =>
        Enumerable.Range(0, DrawCount(item.Text)).Select(draw => ItemKey(family, song.Text, slot, draw)));

    private static int DrawCount(string item) => RandomRange().Match(item) is { Success: true, Groups: [_, var first, var last] }
        ? int.Parse(last.Value, CultureInfo.InvariantCulture) - int.Parse(first.Value, CultureInfo.InvariantCulture) + 1
        : 1;

    [GeneratedRegex(@"\*\[(\d+)-(\d+)\]")]
    private static partial Regex RandomRange();
}
