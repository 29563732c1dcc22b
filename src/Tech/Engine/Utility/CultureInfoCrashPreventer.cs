using System.Globalization;

namespace Tech.Engine.Utility;

/// <summary>Makes numbers and dates look alike on every machine.</summary>
public static class CultureInfoCrashPreventer
{
    public static void PreventCultureCrashes() =>
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.GetCultureInfo("en-GB");
}
