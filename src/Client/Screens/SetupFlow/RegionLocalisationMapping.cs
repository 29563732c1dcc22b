namespace Client.Screens.SetupFlow;

/// <summary>The text that a region gets.</summary>
public sealed class RegionLocalisationMapping
{
    public string CountryCode = "";
    public string LocalisationKey = "";
}
