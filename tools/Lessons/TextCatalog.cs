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

/// <summary>Translates the texts for teachers into all languages that have a file. Missing translations remain English.</summary>
internal sealed class TextCatalog
{
    public const string Folder = LessonBuilder.Folder + "languages";

    private readonly Dictionary<Language, Dictionary<string, string>> _languages = [];

    public TextCatalog(ContentContext context)
    {
        foreach (var file in context.List(Folder))
        {
            if (!Enum.TryParse<Language>(Path.GetFileNameWithoutExtension(file), out var language))
            {
                context.Problem(file, 0, "", "there is no such language");
                continue;
            }

            var texts = new Dictionary<string, string>(StringComparer.Ordinal);
            _languages[language] = texts;
            foreach (var (number, cells) in TableLines.Read(context, file))
            {
                if (cells is not [var english, var text] || !texts.TryAdd(english, text))
                    context.Problem(file, number, cells[0], "a line has an English text, a tab and its translation, each text once");
            }
        }
    }

    /// <summary>A text in all languages.</summary>
    public Translatable<string> this[string english] => In(language => Find(language, english));

    /// <summary>Several texts, each in a line of its own.</summary>
    public Translatable<string> Lines(IReadOnlyCollection<string> english) => In(language => string.Join('\n', english.Select(line => Find(language, line))));

    /// <summary>A text with parts that are translated separately.</summary>
    /// <param name="pattern">An English format string.</param>
    /// <param name="parts">The English texts of its arguments.</param>
    public Translatable<string> Format(string pattern, params string[] parts) =>
        In(language => string.Format(CultureInfo.InvariantCulture, Find(language, pattern), [.. parts.Select(part => Find(language, part))]));

    /// <summary>The form in which teachers read a text that children learn. It is never translated, but American for those who read American English.</summary>
    public static string Form(EnglishText text, Language language) => language == Language.EnglishUs ? text.American : text.British;

    /// <summary>The translation of a text, or the English text if there is none.</summary>
    public string Find(Language language, string english) => _languages.GetValueOrDefault(language)?.GetValueOrDefault(english) ?? english;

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
}
