using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Translates the texts for teachers into all languages that have a file.</summary>
/// <remarks>American English needs only the texts that it spells in another way.</remarks>
internal sealed class TextCatalog
{
    public const string Folder = LessonBuilder.Folder + "languages";

    private readonly ContentContext _context;
    private readonly Dictionary<Language, Dictionary<string, (int Line, string Text)>> _languages = [];

    /// <summary>All English texts that have been translated, or should have been.</summary>
    private readonly HashSet<string> _used = new(StringComparer.Ordinal);

    public TextCatalog(ContentContext context)
    {
        _context = context;
        foreach (var file in context.List(Folder))
        {
            if (!Enum.TryParse<Language>(Path.GetFileNameWithoutExtension(file), out var language))
            {
                context.Problem(file, 0, "", "there is no such language");
                continue;
            }

            var texts = new Dictionary<string, (int, string)>(StringComparer.Ordinal);
            _languages[language] = texts;
            foreach (var (number, cells) in TableLines.Read(context, file))
            {
                if (cells is not [var english, var text] || !texts.TryAdd(english, (number, text)))
                    context.Problem(file, number, cells[0], "a line has an English text, a tab and its translation, each text once");
            }
        }
    }

    /// <summary>A text in all languages.</summary>
    public Translatable<string> this[string english] => In(language => Find(language, english));

    /// <summary>A text with parts that are the same in all languages.</summary>
    /// <param name="pattern">An English format string.</param>
    public Translatable<string> Format(string pattern, params string[] parts) =>
        In(language => string.Format(CultureInfo.InvariantCulture, Find(language, pattern), parts));

    /// <summary>The form in which teachers read a text that children learn. It is never translated, but American for those who read American English.</summary>
    public static string Form(EnglishText text, Language language) => language == Language.EnglishUs ? text.American : text.British;

    /// <summary>The translation of a text, or the English text if there is none.</summary>
    public string Find(Language language, string english)
    {
        if (english.Length > 0)
            _used.Add(english);
        return _languages.GetValueOrDefault(language)?.TryGetValue(english, out var translation) == true ? translation.Text : english;
    }

    /// <summary>Builds a text separately for each language.</summary>
    public Translatable<string> In(Func<Language, string> textOf)
    {
        var english = textOf(Language.English);
        var texts = new Translatable<string>(english);
        foreach (var language in _languages.Keys)
        {
            if (textOf(language) is var text && text != english)
                texts[language] = text;
        }

        return texts;
    }

    /// <summary>Reports texts that a language lacks, and translations of texts that no lesson has. All lessons must have been built.</summary>
    public void Check()
    {
        foreach (var (language, texts) in _languages)
        {
            foreach (var (english, translation) in texts.Where(text => !_used.Contains(text.Key)))
                _context.Problem($"{Folder}/{language}.tsv", translation.Line, english, "no lesson has this English text: correct it, or delete the row");
        }

        foreach (var english in _used)
        {
            var missing = _languages.Where(language => language.Key != Language.EnglishUs && !language.Value.ContainsKey(english)).ToArray();
            if (missing.Length == 0)
                continue;
            var (file, line) = Locate(english);
            _context.Problem(file, line, english, $"{Folder} has no translation for {string.Join(", ", missing.Select(static language => language.Key))}");
        }
    }

    /// <summary>The first line of the lessons' sources with a text; the folder of the translations if the text belongs to the program.</summary>
    private (string File, int Line) Locate(string english)
    {
        string[] folders = ["", "units", "activities", "courses"];
        foreach (var file in folders.SelectMany(folder => _context.List(LessonBuilder.Folder + folder)))
        {
            var line = Array.FindIndex(_context.ReadText(file).Split('\n'), line => line.Contains(english, StringComparison.Ordinal));
            if (line >= 0)
                return (file, line + 1);
        }

        return (Folder, 0);
    }
}
