using Tech.Localisation;

namespace Client.Screens.SetupFlow;

/// <summary>The variety of English that is taught in a region.</summary>
public sealed class RegionCurriculumCultureMapping
{
    public string CountryCode = "";
    public TeachingCulture TeachingCulture;
}
