namespace Tech.Localisation;

/// <summary>The varieties of English that are taught. Their numbers are saved, so they must not change.</summary>
public enum TeachingCulture
{
    EnglishUk = 1,
    EnglishUs = 2,
}
