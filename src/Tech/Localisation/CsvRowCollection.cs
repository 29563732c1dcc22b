namespace Tech.Localisation;

/// <summary>The rows of one key in all languages.</summary>
public class CsvRowCollection : LanguageDictionary<CsvRow>
{
    public string? Key => this[Language.English].Key;
}
