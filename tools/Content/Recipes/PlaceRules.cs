using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Finds in <c>rules/places.txt</c> what the words of a name say about looks.</summary>
internal sealed class PlaceRules
{
    private const string File = "rules/places.txt";

    private readonly List<(HashSet<string> Words, string Behind)> _screens = [];
    private readonly List<(HashSet<string> Words, PlaceRule Rule)> _parts = [];

    private PlaceRules()
    {
    }

    public static PlaceRules Read(ContentContext context)
    {
        var rules = new PlaceRules();
        var isScreen = false;
        var number = 0;
        foreach (var line in context.ReadText(File).Split('\n'))
        {
            number++;
            if (line.Length == 0 || line[0] == '#')
                continue;
            if (line[0] == '[')
            {
                isScreen = line.StartsWith("[screens]", StringComparison.Ordinal);
                continue;
            }

            var columns = line.Split("  ", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (columns.Length != (isScreen ? 2 : 6))
                throw new ContentException($"the row has {columns.Length} columns", File, number);
            var words = columns[0].Split(' ').ToHashSet(StringComparer.Ordinal);
            if (isScreen)
                rules._screens.Add((words, columns[1]));
            else
                rules._parts.Add((words, ReadRule(columns, number)));
        }

        return rules;
    }

    /// <summary>What lies behind a template that fills the canvas; null if it is a part of its own size.</summary>
    public string? Behind(string template) => _screens.Find(row => Names.HasWord(template, row.Words)).Behind;

    public PlaceRule Of(string name) => _parts.Find(row => Names.HasWord(name, row.Words)).Rule ?? PlaceRule.Silent;

    private static PlaceRule ReadRule(string[] columns, int line)
    {
        var place = SketchPlace.Next;
        if (columns[1] != "-" && !Enum.TryParse(columns[1].Replace(" ", "", StringComparison.Ordinal), ignoreCase: true, out place))
            throw new ContentException($"there is no place \"{columns[1]}\"", File, line);
        float? size = Said(columns[3]) is { } text ? float.Parse(text, CultureInfo.InvariantCulture) : null;
        return new PlaceRule(place, Said(columns[2]), size, Said(columns[4]), Said(columns[5]));
    }

    private static string? Said(string column) => column == "-" ? null : column;
}
