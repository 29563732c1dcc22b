namespace Tech.Localisation;

/// <summary>The base class of rows that hold a text in several languages. Not used at present.</summary>
public abstract class CsvRowBase
{
    public abstract string Key { get; set; }
}
