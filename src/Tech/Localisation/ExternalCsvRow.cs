using System;
using System.Collections.Generic;
using System.Linq;

namespace Tech.Localisation;

/// <summary>One text in all languages, in the format for translators. Not used at present.</summary>
public sealed class ExternalCsvRow
{
    public string? Location { get; set; }

    public LanguageDictionary<string> Localisation { get; set; } = [];

    public static ExternalCsvRow Transform(string key, LanguageDictionary<string> localisations) =>
        new() { Location = key, Localisation = new LanguageDictionary<string>(localisations) };

    public static List<string> GetPropertiesHeaderList() => [nameof(Location), .. Enum.GetNames<Language>()];

    public static string GetPropertiesHeader() => string.Join(',', GetPropertiesHeaderList()) + Environment.NewLine;

    /// <exception cref="KeyNotFoundException">The text of a language is missing.</exception>
    public override string ToString()
    {
        var texts = Enum.GetValues<Language>().Select(language => $"\"{Localisation[language]}\"");
        return $"{Location},{string.Join(',', texts)}{Environment.NewLine}";
    }
}
