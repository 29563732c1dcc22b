/*
 * Parses a table of word rules and answers, for the name of an object or template, which
 * appearance or background applies. Read goes through the text once and sorts its rows into screen
 * backgrounds and part rules by the section they stand in. The lookups return the first row whose
 * words match the name, so the order of rows matters: a special word must stand above a general
 * one.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The rules of <c>rules/places.txt</c>, by which the words of an object's name determine its appearance.</summary>
internal sealed class PlaceRules
{
    private const string File = "rules/places.txt";

    private readonly List<(HashSet<string> Words, string Background)> _screens = [];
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
                // Any other header switches to part rules, which is also how rows before the first
                // header are read.
                isScreen = line.StartsWith("[screens]", StringComparison.Ordinal);
                continue;
            }

            // Two or more spaces separate columns, so a cell may contain single spaces, as in "top
            // left". A blank cell would vanish and make the count wrong, hence the "-" for
            // unspecified values.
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

    /// <summary>The kind of background of a template that fills the canvas; null if the template is as large as its content.</summary>
    public string? BackgroundOf(string template) => _screens.Find(row => Names.HasWord(template, row.Words)).Background;

    /// <summary>
    /// Without a match, Find returns a default tuple whose Rule is null, and Empty takes its place.
    /// </summary>
    public PlaceRule Of(string name) => _parts.Find(row => Names.HasWord(name, row.Words)).Rule ?? PlaceRule.Empty;

    private static PlaceRule ReadRule(string[] columns, int line)
    {
        var place = SketchPlace.Next;
        // Spaces are dropped and case is ignored, so "top left" gives TopLeft; "-" keeps Next.
        if (columns[1] != "-" && !Enum.TryParse(columns[1].Replace(" ", "", StringComparison.Ordinal), ignoreCase: true, out place))
            throw new ContentException($"there is no place \"{columns[1]}\"", File, line);
        float? size = ValueOf(columns[3]) is { } text ? float.Parse(text, CultureInfo.InvariantCulture) : null;
        return new PlaceRule(place, ValueOf(columns[2]), size, ValueOf(columns[4]), ValueOf(columns[5]));
    }

    private static string? ValueOf(string column) => column == "-" ? null : column;
}
