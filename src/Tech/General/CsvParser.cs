using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Text;

namespace Tech.General;

/// <summary>Parses the program's text tables into rows of cells, or into objects.</summary>
/// <remarks>A line that contains a "#" has no cells. Quote characters are removed, and cells are never trimmed.</remarks>
public static class CsvParser
{
    public const char CommentChar = '#';

    /// <summary>Splits at every line feed and separator, without quotes or comments. Not used at present.</summary>
    public static string[][] ParseBasic(string csvBody, char seperator = ',') =>
        csvBody.Split('\n').Select(line => line.Split(seperator)).ToArray();

    /// <summary>Splits a sheet into lines, ignoring line feeds between quotes. An unclosed quote extends to the end of the sheet.</summary>
    public static IEnumerable<string> BreakCSVFileInToLines(string csvSheet)
    {
        csvSheet = csvSheet.Replace("\r", "");
        var start = 0;
        var isQuoted = false;
        for (var i = 0; i < csvSheet.Length; i++)
        {
            if (csvSheet[i] == '"')
                isQuoted = !isQuoted;
            if (csvSheet[i] != '\n' || isQuoted)
                continue;
            yield return csvSheet[start..i];
            start = i + 1;
        }

        if (start < csvSheet.Length)
            yield return csvSheet[start..];
    }

    public static string[] ParseLine(string line)
    {
        if (line == "" || line.Contains(CommentChar))
            return [];
        if (!line.Contains('"'))
            return line.Split(',');

        var cells = new List<string>();
        var cell = new StringBuilder();
        var isQuoted = false;
        foreach (var character in line)
        {
            if (character == '"')
            {
                isQuoted = !isQuoted;
            }
            else if (character == ',' && !isQuoted)
            {
                cells.Add(cell.ToString());
                cell.Clear();
            }
            else
            {
                cell.Append(character);
            }
        }

        cells.Add(cell.ToString());
        return cells.ToArray();
    }

    /// <summary>Parses the rows after the header, which is the first line with cells.</summary>
    public static List<string[]> Parse(IEnumerable<string> csvLines, out string[]? headerCells)
    {
        var rows = ParseLines(csvLines).ToList();
        headerCells = rows.FirstOrDefault();
        return rows.Skip(1).ToList();
    }

    public static List<string[]> Parse(string csvSheet) => Parse(BreakCSVFileInToLines(csvSheet), out _);

    /// <summary>Parses rows, keeping at most a fixed number of cells in each.</summary>
    /// <param name="csvLines">The lines of the sheet.</param>
    /// <param name="columns">The number of cells to keep in each row.</param>
    /// <param name="excludeHeaderLine">Whether to skip the first line.</param>
    public static List<List<string>> Parse(IEnumerable<string> csvLines, int columns, bool excludeHeaderLine = false) =>
        ParseLines(csvLines.Skip(excludeHeaderLine ? 1 : 0)).Select(cells => cells.Take(columns).ToList()).ToList();

    /// <summary>Creates an object for each row. Each column has its own action, which assigns the cell to the object.</summary>
    public static List<T> Parse<T>(string csv, bool excludeHeaderLine, params Action<T, string>[] assignValueActions)
        where T : new()
    {
        var rows = Parse(BreakCSVFileInToLines(csv), assignValueActions.Length, excludeHeaderLine);
        Assert.True(rows.First().Count == assignValueActions.Length, "Mismatch of assign actions to row lengths");
        var items = new List<T>(rows.Count);
        foreach (var row in rows)
        {
            var item = new T();
            for (var i = 0; i < row.Count; i++)
                assignValueActions[i](item, row[i]);
            items.Add(item);
        }

        return items;
    }

    /// <summary>Parses a sheet into one object for each row. Quoted cells cannot span lines.</summary>
    public static List<T> Parse<T>(string csvBody) where T : new() => Parse<T>(csvBody.Split('\n'));

    /// <summary>Creates an object for each row. The header names the properties, ignoring case and spaces.</summary>
    public static List<T> Parse<T>(IEnumerable<string> csvLines) where T : new()
    {
        var properties = typeof(T).GetProperties();
        if (properties.Length == 0)
            throw new Exception($"{typeof(T).FullName} doesn't have any get/set properties, these are needed to match columns!");
        var rows = Parse(csvLines, out var headerCells);
        if (headerCells == null)
            throw new ArgumentException("The table has no header", nameof(csvLines));

        var columns = headerCells.Select(name => GetProperty(properties, name)).ToArray();
        return rows.Select(row => ReadRow<T>(row, columns)).ToList();
    }

    /// <summary>Finds the property for a column; null with a logged error if there is none.</summary>
    public static PropertyInfo? GetProperty(PropertyInfo[] properties, string? columnName)
    {
        if (string.IsNullOrEmpty(columnName))
        {
            Log.Error("A column is null");
            return null;
        }

        var simpleName = Simplify(columnName);
        var property = Array.Find(properties, candidate => Simplify(candidate.Name) == simpleName);
        if (property == null)
        {
            Log.Error(
                "Public property not found for column {0}, properties inc: {1}",
                columnName,
                string.Join(", ", properties.Select(static candidate => candidate.Name)));
        }

        return property;
    }

    public static string Simplify(string src) => src.Replace(" ", "").ToLowerInvariant();

    /// <summary>Converts a cell into a text, an int, a float or a bool, using the current culture.</summary>
    /// <exception cref="NotImplementedException">The type is not supported.</exception>
    public static object ParseValue(Type type, string val)
    {
        if (type == typeof(string))
            return val;
        if (type == typeof(int))
            return int.Parse(val);
        if (type == typeof(float))
            return float.Parse(val);
        if (type == typeof(bool))
            return bool.Parse(val);
        throw new NotImplementedException($"{type} parsing of {val}");
    }

    private static IEnumerable<string[]> ParseLines(IEnumerable<string> lines) =>
        lines.Select(static line => ParseLine(line.Replace("\r", ""))).Where(static cells => cells.Length > 0);

    private static T ReadRow<T>(string[] row, PropertyInfo?[] columns) where T : new()
    {
        // Boxed, so that setting properties also works for value types.
        object item = new T();
        for (var i = 0; i < row.Length && i < columns.Length; i++)
        {
            if (columns[i] is { } property && row[i] != "")
                SetValue(item, property, row[i]);
        }

        return (T)item;
    }

    private static void SetValue(object item, PropertyInfo property, string cell)
    {
        try
        {
            property.SetValue(item, ParseValue(property.PropertyType, cell));
        }
        catch
        {
            Log.Error("Failed to parse column \"{0}\", cell \"{1}\"", property, cell);
            throw;
        }
    }
}
