using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Newtonsoft.Json;

namespace WrenfoldTools.Code;

/// <summary>Reads the tables and other sources from which code is generated.</summary>
/// <param name="top">The project's folder.</param>
public sealed class CodeSources(string top)
{
    /// <summary>Reads one of the tables in <c>content/tables</c>.</summary>
    /// <exception cref="InvalidDataException">The table is empty or no valid JSON.</exception>
    public T Table<T>(string file)
    {
        var path = Path.Combine("content/tables", file);
        try
        {
            return JsonConvert.DeserializeObject<T>(File.ReadAllText(Path.Combine(top, path))) ?? throw new InvalidDataException($"{path} is empty.");
        }
        catch (JsonException fault)
        {
            throw new InvalidDataException($"{path}: {fault.Message}", fault);
        }
    }

    /// <summary>The names of the files in a folder of <c>content</c>, in ordinal order; none if there is no such folder.</summary>
    public IReadOnlyList<string> ContentFiles(string folder)
    {
        var path = Path.Combine(top, "content", folder);
        return !Directory.Exists(path)
            ? []
            : [.. Directory.EnumerateFiles(path).Select(file => Path.GetFileName(file)!).Order(StringComparer.Ordinal)];
    }

    /// <summary>The lines of a table below <c>content</c>, without its comments; none if there is no such table.</summary>
    public IEnumerable<string> ContentLines(string file) => AllContentLines(file).Where(static line => line.Length > 0 && line[0] != '#');

    /// <summary>The lines of a file below <c>content</c>; none if there is no such file.</summary>
    public IEnumerable<string> AllContentLines(string file)
    {
        var path = Path.Combine(top, "content", file);
        return File.Exists(path) ? File.ReadLines(path) : [];
    }

    /// <summary>Reads a file below <c>content</c> that consists of indented names and values.</summary>
    public SheetEntry ContentSheet(string file) => SheetEntry.Parse(file, string.Join('\n', AllContentLines(file)));
}
