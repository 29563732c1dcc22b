using Tech.General;

namespace Client.Account;

/// <summary>Gives the address below which the files of the teachers' library lie; "" if the deployment names none.</summary>
public static class CDNResolver
{
    public static string ChineseCDN => DeploymentSettings.Current.ChinaAssets?.AbsoluteUri ?? "";

    public static string InternationalCDN => DeploymentSettings.Current.InternationalAssets?.AbsoluteUri ?? "";

    public static bool IsInChina { get; private set; }

    public static string GetCDNURL() => IsInChina ? ChineseCDN : InternationalCDN;

    public static void ForceIsInChina(bool china) => IsInChina = china;
}
