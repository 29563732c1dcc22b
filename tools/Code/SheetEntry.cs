using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Content;

namespace WrenfoldTools.Code;

/// <summary>An entry of a hand-written text file: a line with a name and a value, and the indented lines below it.</summary>
/// <remarks>At least two spaces or a tab separate the name from the value. Lines that begin with "#" are comments.</remarks>
/// <param name="Line">The number of the line, from 1; 0 for the file itself.</param>
/// <param name="Text">The value, which may be empty.</param>
/// <param name="Inside">The entries of the indented lines or, for the file itself, all others.</param>
public sealed partial record SheetEntry(string File, int Line, string Name, string Text, List<SheetEntry> Inside)
{
    public static SheetEntry Empty { get; } = new("", 0, "", "", []);

    /// <summary>The value of the first inner entry with a name; empty if there is none.</summary>
    public string this[string name] => Find(name)?.Text ?? "";

    /// <summary>Reads the text of a whole file.</summary>
    public static SheetEntry Parse(string file, string source)
    {
        var sheet = new SheetEntry(file, 0, "", "", []);
        foreach (var (index, line) in source.Split('\n').Index())
        {
            var text = line.Trim();
            if (text.Length == 0 || text[0] == '#')
                continue;
            var cells = Gap().Split(text, 2);
            var owner = char.IsWhiteSpace(line[0]) && sheet.Inside.Count > 0 ? sheet.Inside[^1] : sheet;
            owner.Inside.Add(new SheetEntry(file, index + 1, cells[0], cells.ElementAtOrDefault(1) ?? "", []));
        }

        return sheet;
    }

    /// <summary>The first inner entry with a name, or null.</summary>
    public SheetEntry? Find(string name) => Inside.Find(entry => entry.Name == name);

    public SheetEntry Require(string name) => Find(name) ?? throw Fault($"a line \"{name}\" is missing");

    /// <summary>All inner entries with a name.</summary>
    public IEnumerable<SheetEntry> Entries(string name) => Inside.Where(entry => entry.Name == name);

    /// <summary>The values of all inner entries with a name.</summary>
    public IEnumerable<string> All(string name) => Entries(name).Select(static entry => entry.Text);

    /// <summary>The value as cells that are separated by two spaces or more, or by a tab.</summary>
    public string[] Cells() => Text.Length == 0 ? [] : Gap().Split(Text);

    /// <summary>Converts a part of the value to a number, and throws a <see cref="Fault"/> if it is none.</summary>
    public float ParseNumber(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : throw Fault($"\"{text}\" is no number");

    /// <summary>Converts a part of the value to a member of an enumeration, and throws a <see cref="Fault"/> that lists all members if it is none.</summary>
    public T ParseWord<T>(string text) where T : struct, Enum
    {
        try
        {
            return EnumWord.Parse<T>(text);
        }
        catch (FormatException fault)
        {
            throw Fault(fault.Message);
        }
    }

    /// <summary>A build failure that names this line.</summary>
    public ContentException Fault(string reason) => new(reason, File, Line);

    /// <summary>The value of the first inner entry with a name, as a list that is separated by commas.</summary>
    public string[] List(string name) => ListOf(this[name]);

    /// <summary>The parts of a text that is separated by commas.</summary>
    public static string[] ListOf(string text) => text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The value as a name and a further value.</summary>
    public (string Name, string Text) Pair() => Gap().Split(Text, 2) is [var name, var rest] ? (name, rest) : (Text, "");

    [GeneratedRegex(@"\s{2,}|\t")]
    private static partial Regex Gap();
}
