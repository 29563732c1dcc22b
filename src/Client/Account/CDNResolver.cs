using Tech.General;

namespace Client.Account;

/// <summary>Resolves the base address of the teachers' library files, or "" if the deployment has none.</summary>
public static class CDNResolver
{
    public static string ChineseCDN => DeploymentSettings.Current.ChinaAssets?.AbsoluteUri ?? "";

    public static string InternationalCDN => DeploymentSettings.Current.InternationalAssets?.AbsoluteUri ?? "";

    public static bool IsInChina { get; private set; }

    public static string GetCDNURL() => IsInChina ? ChineseCDN : InternationalCDN;

    public static void ForceIsInChina(bool china) => IsInChina = china;
}
