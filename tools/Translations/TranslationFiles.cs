/*
 * Maps file paths to languages and turns JSON, tab-separated tables and CSV into Translation
 * records for the checks. LanguageOf and Read tell the files apart in the same order, first the
 * English interface, then the tutor's prefix, then the folder, so a new kind of file needs a
 * branch in both. Where no English text is found, English is empty, and terms that depend on
 * English words then skip the text.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Tech.General;
using Tech.Localisation;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;

namespace WrenfoldTools.Translations;

/// <summary>Recognises and reads the files with a language's texts: the interface, the lessons, the tutor's lines and the names of countries.</summary>
internal static class TranslationFiles
{
    private const string EnglishInterface = LanguageStep.Table;
    private const string Interface = LanguageStep.Folder;
    private const string Lessons = TextCatalog.Folder;
    private const string Tutor = "sounds/lines/tutor.";
    private const string Countries = "assets/Screens/SetupFlow/RegionCSVs";
    private const string CountriesEnding = "Regions.csv";

    private static readonly string EnglishTutor = TutorFileOf(Language.English);

    /// <summary>The language of a file with the texts or the terms of a single language; null for any other file.</summary>
    public static Language? LanguageOf(string file)
    {
        if (file == EnglishInterface)
            return Language.English;
        // The cast to a nullable type makes FirstOrDefault return null when no language has this
        // file; without it, the result would be the enum's default value.
        if (file.StartsWith(Tutor, StringComparison.Ordinal))
            return Enum.GetValues<Language>().Cast<Language?>().FirstOrDefault(language => TutorFileOf(language!.Value) == file);
        var name = Path.GetFileName(file);
        // The file's name holds the language: JapaneseRegions.csv in the countries' folder becomes
        // Japanese. Other folders give null, which TryParse rejects.
        var languageName = Path.GetDirectoryName(file) switch
        {
            Interface or Lessons or TermList.Folder => Path.GetFileNameWithoutExtension(name),
            Countries => name.Replace(CountriesEnding, "", StringComparison.Ordinal),
            _ => null,
        };
        return Enum.TryParse<Language>(languageName, out var found) ? found : null;
    }

    /// <summary>The texts of one of the files.</summary>
    public static IEnumerable<Translation> Read(ContentContext context, string file)
    {
        if (file == EnglishInterface)
            return ReadEnglishInterface(context);
        if (file.StartsWith(Tutor, StringComparison.Ordinal))
            return ReadTutor(context, file);
        // A file of terms belongs to a language but has no texts to check, so it ends in the empty
        // default.
        return Path.GetDirectoryName(file) switch
        {
            Interface => ReadInterface(context, file),
            Lessons => ReadRows(context, file).Select(row => new Translation(file, row.Line, row.Key, row.Key, row.Text)),
            Countries => ReadCountries(context, file),
            _ => [],
        };
    }

    private static string TutorFileOf(Language language) => $"{Tutor}{language.GetMiniLanguageCode()}.tsv";

    /// <summary>
    /// English serves as its own original, so a term's condition on English words is tested on the
    /// text itself.
    /// </summary>
    private static IEnumerable<Translation> ReadEnglishInterface(ContentContext context) =>
        from record in context.ReadJson(EnglishInterface)["texts"]
        let text = (string)record["en"]!
        select new Translation(EnglishInterface, record.Line, (string)record["key"]!, text, text);

    private static IEnumerable<Translation> ReadInterface(ContentContext context, string file)
    {
        // The other steps report keys that occur twice.
        var english = ReadEnglishInterface(context).DistinctBy(static text => text.Key).ToDictionary(static text => text.Key, static text => text.Text);
        return context.ReadJson(file).Properties()
            .Select(text => new Translation(file, text.Line, text.Name, english.GetValueOrDefault(text.Name, ""), (string)text.Value!));
    }

    private static IEnumerable<Translation> ReadTutor(ContentContext context, string file)
    {
        // Without the English file the lines are still read, each with an empty English text.
        var rows = context.Exists(EnglishTutor) ? ReadRows(context, EnglishTutor) : [];
        // Keeps the first row of a repeated key, since ToDictionary throws on a duplicate.
        var english = rows.DistinctBy(static row => row.Key).ToDictionary(static row => row.Key, static row => row.Text);
        return ReadRows(context, file).Select(row => new Translation(file, row.Line, row.Key, english.GetValueOrDefault(row.Key, ""), row.Text));
    }

    /// <summary>The first two cells of each line in a tab-separated table.</summary>
    private static IEnumerable<(int Line, string Key, string Text)> ReadRows(ContentContext context, string file) =>
        TableLines.Read(context, file).Where(static row => row.Cells.Length >= 2).Select(static row => (row.Number, row.Cells[0], row.Cells[1]));

    private static IEnumerable<Translation> ReadCountries(ContentContext context, string file)
    {
        foreach (var (index, line) in context.ReadText(file).Split('\n').Index())
        {
            // Lines with fewer than two cells are skipped but still counted, so the reported
            // numbers match the file.
            if (CsvParser.ParseLine(line.TrimEnd('\r')) is [var code, var name, ..])
                yield return new Translation(file, index + 1, code, "", name);
        }
    }
}
