using Tech.Localisation;

namespace Client.Screens.SetupFlow;

/// <summary>The kind of English that a region learns.</summary>
public sealed class RegionCurriculumCultureMapping
{
    public string CountryCode = "";
    public TeachingCulture TeachingCulture;
}
