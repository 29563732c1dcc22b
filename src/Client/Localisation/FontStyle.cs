namespace Client.Localisation;

public enum FontStyle
{
    Normal,
    Bold,
}
