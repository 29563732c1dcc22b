namespace Client.Screens.SetupFlow;

/// <summary>The key of a text that replaces the default text in a region.</summary>
public sealed class RegionLocalisationMapping
{
    public string CountryCode = "";
    public string LocalisationKey = "";
}
