namespace Tech.Localisation;

/// <summary>The UI languages. Their numbers are saved, so they must not change.</summary>
public enum Language
{
    Chinese = 0,
    English = 1,
    Japanese = 2,
    Vietnamese = 3,
    Russian = 4,
    Spanish = 5,
    Ukrainian = 6,
    Korean = 7,
    EnglishUs = 8,
    Thai = 9,
}
