namespace Tech.Localisation;

/// <summary>The base class of rows that hold a text in several languages.</summary>
public abstract class CsvRowBase
{
    public abstract string Key { get; set; }
}
