using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Timelines;
using Client.Assets.Activities.Common.Content;
using Tech.General;
using WrenfoldTools.Code;

namespace WrenfoldTools.Songs;

/// <summary>One picture on a song's board, with the words that are sung for it.</summary>
internal sealed class SongItem
{
    /// <summary>The parameter of songs that count things.</summary>
    public const string CountParameter = "Number";

    private const string EmptyCell = "-";

    private readonly Dictionary<string, string> _cells;

    public SongItem(SongVariation song, int slot, SheetEntry entry, string[] columns)
    {
        Song = song;
        Slot = slot;
        Entry = entry;
        var cells = entry.Cells();
        if (cells.Length != columns.Length)
            throw entry.Fault($"{cells.Length} cells for the columns {string.Join(", ", columns)}; put two blanks between cells");
        _cells = columns.Zip(cells).ToDictionary();
        Words = [.. song.Parameters.Select(parameter => (parameter, _cells[parameter]))];
    }

    public SongVariation Song { get; }

    /// <summary>The place on the board, from 0.</summary>
    public int Slot { get; }

    public SheetEntry Entry { get; }

    /// <summary>The word or random-item selector of each parameter.</summary>
    public IReadOnlyList<(string Parameter, string Word)> Words { get; }

    /// <summary>The picture on the board: the one in the column "picture", or else the one that the first words name.</summary>
    public Pictures Picture => this["picture"] is { } name ? PictureNamed(name) : PictureOf([.. Words.Select(static pair => pair.Word)]);

    /// <summary>The cell of a column; null when the song has no such column or the cell holds "-".</summary>
    public string? this[string column] => _cells.GetValueOrDefault(column) is { } cell and not EmptyCell ? cell : null;

    /// <summary>Whether a column is an audio parameter. Its name then begins with a capital and has no colon, unlike "Noun:plural".</summary>
    public static bool IsParameter(string column) => char.IsUpper(column[0]) && !column.Contains(':');

    public static bool IsRandom(string word) => word.StartsWith(SongVariantData.RandomItemMark);

    /// <summary>The cells of columns such as "Noun:plural", which belong to the word of a parameter.</summary>
    public IEnumerable<(string Column, string Cell)> FurtherCellsOf(string parameter) => _cells
        .Where(pair => pair.Key.StartsWith(parameter + ":", StringComparison.Ordinal) && pair.Value != EmptyCell)
        .Select(pair => (pair.Key[(parameter.Length + 1)..], pair.Value));

    /// <summary>The item's own cell of a column, or else the cell that the list of one of its words has in that column.</summary>
    public string? FindSetting(string column) =>
        this[column] ?? Words.Select(pair => Song.Sheet.FindList(pair.Parameter)?.FindCell(pair.Word, column)).FirstOrDefault(static cell => cell != null);

    public Pictures PictureNamed(string name) => Find(name) ?? throw Entry.Fault($"there is no picture \"{name}\"");

    /// <summary>The picture for the first two cells together ("blue", "cats"), for the first cell, or for its last word.</summary>
    public Pictures PictureOf(string[] cells)
    {
        string[] names = [string.Join(' ', cells.Take(2)), cells[0], cells[0].Split(' ')[^1]];
        return names.SelectMany(SingularsFirst).Select(Find).FirstOrDefault(static picture => picture != null)
            ?? throw Entry.Fault($"there is no picture for \"{cells[0]}\"");
    }

    private static Pictures? Find(string name) =>
        Enum.TryParse<Pictures>(AssetHelper.SanitizeMemberName(name), ignoreCase: true, out var picture) ? picture : null;

    private IEnumerable<string> SingularsFirst(string phrase)
    {
        var name = phrase.TrimEnd('.', '?', '!');
        // Counting songs repeat the picture of a single thing. In other songs "shorts" must not become "short".
        if (name.EndsWith('s') && Song.Parameters.Contains(CountParameter))
            yield return name[..^1];
        yield return name;
        if (name.EndsWith("ses", StringComparison.Ordinal) || name.EndsWith("xes", StringComparison.Ordinal))
            yield return name[..^2];
    }
}
