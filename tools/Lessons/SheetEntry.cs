using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>
/// A line of the files that teachers write: a name, and after two blanks or more what belongs to it. Further lines that stand further in are its own.
/// </summary>
internal sealed partial record SheetEntry(string File, int Line, string Name, string Text, List<SheetEntry> Inside)
{
    public static SheetEntry Empty { get; } = new("", 0, "", "", []);

    /// <summary>What stands behind a name inside; "" without it.</summary>
    public string this[string name] => Find(name)?.Text ?? "";

    public static SheetEntry Read(ContentContext context, string file) => Parse(file, context.ReadText(file));

    public static SheetEntry Parse(string file, string source)
    {
        var sheet = new SheetEntry(file, 0, "", "", []);
        foreach (var (place, line) in source.Split('\n').Index())
        {
            var text = line.Trim();
            if (text.Length == 0 || text[0] == '#')
                continue;
            var cells = Gap().Split(text, 2);
            var owner = char.IsWhiteSpace(line[0]) && sheet.Inside.Count > 0 ? sheet.Inside[^1] : sheet;
            owner.Inside.Add(new SheetEntry(file, place + 1, cells[0], cells.ElementAtOrDefault(1) ?? "", []));
        }

        return sheet;
    }

    public SheetEntry? Find(string name) => Inside.Find(entry => entry.Name == name);

    public SheetEntry Require(string name) => Find(name) ?? throw Fault($"a line \"{name}\" is missing");

    public IEnumerable<SheetEntry> Entries(string name) => Inside.Where(entry => entry.Name == name);

    /// <summary>The text as the cells of a table; two blanks or more separate them.</summary>
    public string[] Cells() => Text.Length == 0 ? [] : Gap().Split(Text);

    /// <summary>A build failure that names this line.</summary>
    public ContentException Fault(string reason) => new(reason, File, Line);

    public IEnumerable<string> All(string name) => Inside.Where(entry => entry.Name == name).Select(static entry => entry.Text);

    /// <summary>The text as a list; commas part it.</summary>
    public string[] List(string name) => this[name].Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The text as a name and what follows it.</summary>
    public (string Name, string Text) Pair() => Gap().Split(Text, 2) is [var name, var rest] ? (name, rest) : (Text, "");

    [GeneratedRegex(@"\s{2,}|\t")]
    private static partial Regex Gap();
}
