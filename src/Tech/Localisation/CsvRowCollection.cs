namespace Tech.Localisation;

/// <summary>One text's rows in all languages. Not used at present.</summary>
public sealed class CsvRowCollection : LanguageDictionary<CsvRow>
{
    public string? Key => this[Language.English].Key;
}
