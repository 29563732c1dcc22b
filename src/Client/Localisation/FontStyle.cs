namespace Client.Localisation;

/// <summary>Whether a language's texts may contain bold passages.</summary>
public enum FontStyle
{
    Normal,
    Bold,
}
