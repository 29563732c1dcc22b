using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Lessons;

namespace WrenfoldTools.Songs;

/// <summary>The words of one song parameter. The first word is sung for the value 1.</summary>
internal sealed class SongWordList(string parameter, SheetEntry entry, bool isWritten)
{
    private readonly List<string> _words = [];
    private readonly List<string[]> _cells = [];
    private string[] _columns = [];

    public string Parameter { get; } = parameter;

    /// <summary>The line to blame for a fault of the whole list.</summary>
    public SheetEntry Entry { get; } = entry;

    /// <summary>Whether the sheet spells the list out; otherwise it is collected from the songs.</summary>
    public bool IsWritten { get; } = isWritten;

    public IReadOnlyList<string> Words => _words;

    public static SongWordList Read(SheetEntry entry)
    {
        var list = new SongWordList(entry.Text, entry, isWritten: true) { _columns = entry.Find("columns")?.Cells() ?? [] };
        foreach (var line in entry.Inside.Where(static line => line.Name != "columns"))
        {
            if (line.Cells().Length != list._columns.Length)
                throw line.Fault($"\"{line.Name}\" needs {list._columns.Length} further cells");
            if (list._words.Contains(line.Name))
                throw line.Fault($"\"{line.Name}\" is listed twice");
            list.Add(line.Name, line.Cells());
        }

        return list;
    }

    /// <summary>A further column of the list, with one cell for each word.</summary>
    public IReadOnlyList<string> Column(string name)
    {
        var index = System.Array.IndexOf(_columns, name);
        return index < 0 ? throw Entry.Fault($"the list \"{Parameter}\" has no column \"{name}\"") : _cells.ConvertAll(cells => cells[index]);
    }

    public void Add(string word, string[] cells)
    {
        _words.Add(word);
        _cells.Add(cells);
    }
}
