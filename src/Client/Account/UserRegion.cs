/*
 * Finds out where the user is and separately stores the region that they picked. GetLocation
 * returns the remembered answer, else asks the configured geolocation service, and falls back to
 * the time zone if there is no service or the query fails. The chosen region lives in the device
 * preferences and does not influence GetLocation, so callers must combine the two themselves.
 */
using System;
using System.IO;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;
using Client.Logging;
using GameEngine;
using Tech.General;
using Tech.Pellora;

namespace Client.Account;

/// <summary>Detects the user's location, and remembers the region that they chose.</summary>
public static class UserRegion
{
    public const string UserRegionDevicePrefsKey = "UserSetRegion";

    private static readonly TimeSpan QueryTimeout = TimeSpan.FromSeconds(10);

    private static readonly string[] ChinaTimezoneNames = ["China Standard Time", "\u4e2d\u56fd\u6807\u51c6\u65f6\u95f4"];

    /// <summary>
    /// Holds successful answers only. A guess from the time zone is not kept, so the next call
    /// queries the service again.
    /// </summary>
    private static LocationData? _region;

    /// <summary>The region that the user chose; null if they have not chosen one.</summary>
    public static string? RegionSetByUser
    {
        get => DevicePrefs.GetString(UserRegionDevicePrefsKey, null);
        set
        {
            // Null deletes the key, so that the getter returns its default, null, again.
            if (value == null)
                ClearStoredRegion();
            else
                DevicePrefs.SetString(UserRegionDevicePrefsKey, value);
        }
    }

    public static void ClearStoredRegion() => DevicePrefs.DeleteKey(UserRegionDevicePrefsKey);

    /// <summary>Returns the answer of the geolocation service, which is kept until the program ends, or else a guess from the time zone.</summary>
    public static async Task<LocationData> GetLocation()
    {
        if (_region != null)
            return _region;
        if (DeploymentSettings.Current.Geolocation is not { } service)
            return ByTimezone();
        try
        {
            // Calls that arrive before the first answer each send a query of their own, and the
            // last to finish sets the field.
            _region = await QueryLocation(service).ConfigureAwait(false);
            ServerLogger.LogMessage($"#{nameof(UserRegion)}#[{nameof(UserRegion)}] Determined the user region as {_region}");
            return _region;
        }
        catch (Exception exception)
        {
            ServerLogger.LogMessage($"The geolocation service has failed: {exception.Message}");
            var location = ByTimezone();
            ServerLogger.LogMessage(
                $"Failed to GetLocation, use timezone instead.  Timezone name: {location.Timezone}, isChina: {location.CountryCode == "CN"}");
            return location;
        }
    }

    private static async Task<LocationData> QueryLocation(Uri service)
    {
        using var client = new HttpClient(CertificateHandler.NewConnection());
        // After 10 seconds the token cancels the request. The resulting exception reaches the
        // catch block in GetLocation, which turns it into a guess.
        using var timeout = new CancellationTokenSource(QueryTimeout);
        var reply = await client.GetStringAsync(service, timeout.Token).ConfigureAwait(false);
        // A reply that reads as null counts as a failure, so it leads to the time zone instead of
        // being returned as a location.
        return RecordJson.Read<LocationData>(reply) ?? throw new InvalidDataException("The reply is empty.");
    }

    private static LocationData ByTimezone()
    {
        var name = Application.TimeZone;
        // The name must match an entry exactly. "China Standard Time" gives the code "CN" and the
        // country "China"; any other name gives an empty code and "Unknown".
        var isChina = Array.IndexOf(ChinaTimezoneNames, name) >= 0;
        return new LocationData { Timezone = name, CountryCode = isChina ? "CN" : "", Country = isChina ? "China" : "Unknown" };
    }
}
