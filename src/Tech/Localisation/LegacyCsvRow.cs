using System;

namespace Tech.Localisation;

/// <summary>One text in three languages, in the older format for translators. Not used at present.</summary>
public sealed class LegacyCsvRow : CsvRowBase
{
    public override string Key { get; set; } = "";

    public string English { get; set; } = "";

    public string Chinese { get; set; } = "";

    public string Japanese { get; set; } = "";

    public string Author { get; set; } = "";

    public string Translator { get; set; } = "";

    public string Editor { get; set; } = "";

    public static string GetPropertiesHeader() => string.Join(
        ',', nameof(Key), nameof(English), nameof(Chinese), nameof(Japanese), nameof(Author), nameof(Translator), nameof(Editor)) + Environment.NewLine;

    public override string ToString() =>
        $"{Key},\"{English}\",\"{Chinese}\",\"{Japanese}\",{Author},{Translator},{Editor},{Environment.NewLine}";

    /// <summary>Converts the row to one for each language. Languages other than the three get the English text.</summary>
    public CsvRowCollection ToCsvRowCollection()
    {
        var rows = new CsvRowCollection();
        foreach (var language in Enum.GetValues<Language>())
        {
            rows[language] = new CsvRow(Key, language switch
            {
                Language.Chinese => Chinese,
                Language.Japanese => Japanese,
                _ => English,
            });
        }

        return rows;
    }
}
