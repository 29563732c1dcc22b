/*
 * Holds location fields as text that starts empty, not null.
 */
namespace Client.Account;

/// <summary>The user's approximate location.</summary>
public sealed class LocationData
{
    public string Status { get; set; } = "";

    public string Country { get; set; } = "";

    /// <summary>
    /// Pellora.Initialise compares this with "CN", in capitals, when it configures the client.
    /// </summary>
    public string CountryCode { get; set; } = "";

    public string Region { get; set; } = "";

    public string City { get; set; } = "";

    public string Timezone { get; set; } = "";

    public override string ToString() => string.Join(" | ", Status, Country, CountryCode, Region, City, Timezone);
}
