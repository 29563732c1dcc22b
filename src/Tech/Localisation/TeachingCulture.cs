namespace Tech.Localisation;

/// <summary>The variants of English that are taught. Their numbers are stored; 0 was never set.</summary>
public enum TeachingCulture
{
    EnglishUk = 1,
    EnglishUs = 2,
}
