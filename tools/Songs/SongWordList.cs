using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Songs;

/// <summary>The words of one song parameter. The first word is sung for the value 1.</summary>
internal sealed class SongWordList(string parameter, SheetEntry entry, bool isWritten)
{
    private readonly List<string> _words = [];
    private readonly Dictionary<string, Dictionary<string, string>> _columns = [];

    public string Parameter { get; } = parameter;

    /// <summary>The line of the sheet to which errors in the whole list refer.</summary>
    public SheetEntry Entry { get; } = entry;

    /// <summary>Whether the sheet spells the list out; otherwise it is collected from the songs.</summary>
    public bool IsWritten { get; } = isWritten;

    public IReadOnlyList<string> Words => _words;

    public static SongWordList Read(SheetEntry entry)
    {
        var list = new SongWordList(entry.Text, entry, isWritten: true);
        var columns = entry.Find("columns")?.Cells() ?? [];
        foreach (var line in entry.Inside.Where(static line => line.Name != "columns"))
        {
            if (line.Cells().Length != columns.Length)
                throw line.Fault($"\"{line.Name}\" needs {columns.Length} further cells");
            if (list._words.Contains(line.Name))
                throw line.Fault($"\"{line.Name}\" is listed twice");
            list.Add(line.Name);
            foreach (var (column, cell) in columns.Zip(line.Cells()))
                list.SetCell(line.Name, column, cell);
        }

        return list;
    }

    /// <summary>A further column of the list. A word without a cell stands for itself.</summary>
    public IReadOnlyList<string> Column(string name) => _columns.TryGetValue(name, out var cells)
        ? _words.ConvertAll(word => cells.GetValueOrDefault(word, word))
        : throw Entry.Fault($"the list \"{Parameter}\" has no column \"{name}\"");

    public string? FindCell(string word, string column) => _columns.GetValueOrDefault(column)?.GetValueOrDefault(word);

    public void Add(string word) => _words.Add(word);

    public void SetCell(string word, string column, string cell)
    {
        _columns.TryAdd(column, []);
        _columns[column][word] = cell;
    }
}
