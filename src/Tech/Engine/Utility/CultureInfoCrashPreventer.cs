using System.Globalization;

namespace Tech.Engine.Utility;

/// <summary>Sets a fixed culture, so that numbers and dates are formatted the same way on every machine.</summary>
public static class CultureInfoCrashPreventer
{
    public static void PreventCultureCrashes()
    {
        var culture = CultureInfo.GetCultureInfo("en-GB");
        CultureInfo.CurrentCulture = culture;
        CultureInfo.DefaultThreadCurrentCulture = culture;
    }
}
