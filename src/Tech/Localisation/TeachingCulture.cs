namespace Tech.Localisation;

/// <summary>The varieties of English that are taught. Their numbers are saved, and 0 means unset.</summary>
public enum TeachingCulture
{
    EnglishUk = 1,
    EnglishUs = 2,
}
