using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using Tech.General;
using Tech.Localisation;

namespace WrenfoldTools.Content;

/// <summary>Writes the table of interface texts for each language: English from the table of keys, the others from their own files.</summary>
public sealed partial class LanguageStep : IContentStep
{
    internal const string Table = "tables/texts.json";
    internal const string Folder = "texts";

    /// <summary>Reports a key that occurs twice, of which the program would only get the last text.</summary>
    private static readonly JsonLoadSettings WithoutDuplicates = new() { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error };

    /// <summary>The tags that interface texts may contain: bold, links and bullets.</summary>
    private static readonly string[] Tags = ["b", "link", "bu"];

    public string Name => "languages";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) =>
        file == Table || (Path.GetDirectoryName(file) == Folder && file.EndsWith(".json", StringComparison.Ordinal)) ? "texts" : null;

    public void Run(ContentContext context)
    {
        var records = ReadTable(context);
        var english = records.ToDictionary(static text => text.Key, static text => text.Value["en"]!);
        foreach (var language in Enum.GetValues<Language>())
        {
            var file = $"{Folder}/{language}.json";
            // British and American English have no files of their own, and use the texts of the table.
            var texts = english;
            if (context.Exists(file))
            {
                texts = context.ReadJson(file, WithoutDuplicates).Properties().ToDictionary(static text => text.Name, static text => text.Value);
                CompareKeys(context, file, texts, english);
            }

            var rows = english.Keys.Where(texts.ContainsKey).Select(key => new CsvRow(key, (string)texts[key]!)).ToArray();
            foreach (var row in rows)
                Check(context, texts == english ? Table : file, texts[row.Key!], row, records[row.Key!]);
            var table = string.Concat(rows.Select(static row => row.ToString())).ReplaceLineEndings("\n");
            context.AddSource($"assets/Localisation/{language.GetLanguageCode()}.csv", Encoding.UTF8.GetBytes(table));
        }
    }

    private static void CompareKeys(ContentContext context, string file, Dictionary<string, JToken> texts, Dictionary<string, JToken> english)
    {
        foreach (var key in english.Keys.Except(texts.Keys))
            context.Problem(file, 0, key, "there is no text");
        foreach (var key in texts.Keys.Except(english.Keys))
            context.Problem(file, texts[key].Line, key, "there is no such key");
    }

    private static Dictionary<string, JToken> ReadTable(ContentContext context)
    {
        var records = new Dictionary<string, JToken>();
        foreach (var record in context.ReadJson(Table, WithoutDuplicates)["texts"]!)
        {
            var key = (string)record["key"]!;
            if (!records.TryAdd(key, record))
                context.Problem(Table, record.Line, key, "the key occurs twice");
        }

        return records;
    }

    private static void Check(ContentContext context, string file, JToken source, CsvRow row, JToken record)
    {
        if (FindProblem(row, record) is { } problem)
            context.Problem(file, source.Line, row.Key!, problem);
    }

    private static string? FindProblem(CsvRow row, JToken record)
    {
        // Reads the row as the program will, to see whether anything is lost.
        var read = CsvParser.ParseLine(row.ToString().TrimEnd('\r', '\n'));
        if (read is not [var key, var text, ""] || key != row.Key || text != row.Localisation)
            return "the program would lose a part of the text: it can hold no \" and no #";
        if (text.Contains('\n'))
            return "a line break is written as \\\\n";
        if (!Placeholders(text).SetEquals(Placeholders((string)record["en"]!)))
            return $"the text needs the placeholders of \"{record["en"]}\"";
        // Emails are HTML pages, in which all tags are allowed.
        var tag = (string?)record["audience"] == "email" ? null : Tag().Matches(text).FirstOrDefault(tag => !Tags.Contains(tag.Groups[1].Value));
        return tag == null ? null : $"the tag {tag.Value} is not allowed";
    }

    private static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(static match => match.Value)];

    [GeneratedRegex(@"\{[^}]*\}")]
    private static partial Regex Placeholder();

    [GeneratedRegex(@"</?(\w+)[^>]*>")]
    private static partial Regex Tag();
}
