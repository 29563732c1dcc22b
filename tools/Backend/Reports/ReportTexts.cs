using System;
using System.IO;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The program's UI texts in one language, for the reports that families read.</summary>
internal sealed class ReportTexts
{
    private const string English = "English";

    /// <summary>The languages in the order of their numbers in the program.</summary>
    private static readonly string[] Languages =
        ["Chinese", English, "Japanese", "Vietnamese", "Russian", "Spanish", "Ukrainian", "Korean", English, "Thai"];

    private static readonly Lazy<JObject> EnglishTexts = new(static () =>
        new JObject(Read("Texts")["texts"]!.Select(static text => new JProperty((string)text["key"]!, text["en"]))));

    private readonly JObject _texts;

    /// <param name="language">The number of the language; null if the family has not chosen one.</param>
    public ReportTexts(int? language)
    {
        var name = language is { } number && number >= 0 && number < Languages.Length ? Languages[number] : English;
        _texts = name == English ? EnglishTexts.Value : Read("Texts/" + name);
    }

    /// <summary>The text of a key in the program's text table.</summary>
    public string this[string key] => (string?)_texts[key] ?? (string)EnglishTexts.Value[key]!;

    private static JObject Read(string resource)
    {
        using var stream = typeof(ReportTexts).Assembly.GetManifestResourceStream(resource)!;
        using var reader = new StreamReader(stream);
        return JObject.Parse(reader.ReadToEnd());
    }
}
