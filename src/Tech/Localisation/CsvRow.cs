using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Tech.General;

namespace Tech.Localisation;

/// <summary>One text in one language, as stored in that language's table.</summary>
public class CsvRow
{
    public CsvRow()
    {
    }

    public CsvRow(string key, string localisation)
    {
        Key = key;
        Localisation = localisation;
    }

    public virtual string? Key { get; set; }

    public string? Localisation { get; set; }

    /// <summary>Reads a whole table.</summary>
    public static List<CsvRow> Parse(string text) => CsvParser.Parse<CsvRow>(
        text, false, static (row, cell) => row.Key = cell, static (row, cell) => row.Localisation = cell);

    /// <summary>Not used at present.</summary>
    public static string GetPropertiesHeader() => string.Join(',', GetHeaders(typeof(CsvRow).GetProperties())) + Environment.NewLine;

    /// <summary>Returns the column names for the properties. Not used at present.</summary>
    public static IEnumerable<string> GetHeaders(IEnumerable<PropertyInfo> properties) => properties.Select(static property => property.Name);

    public override string ToString() => $"{Key},\"{Localisation}\",{Environment.NewLine}";
}
