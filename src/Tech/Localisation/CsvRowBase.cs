namespace Tech.Localisation;

public abstract class CsvRowBase
{
    public abstract string Key { get; set; }
}
