using Tech.General;

namespace Client.Account;

/// <summary>Knows the address of the asset host, which has the teachers' files, films and books; "" if the deployment has none.</summary>
public static class CDNResolver
{
    public static string ChineseCDN => DeploymentSettings.Current.ChinaAssets?.AbsoluteUri ?? "";

    public static string InternationalCDN => DeploymentSettings.Current.InternationalAssets?.AbsoluteUri ?? "";

    public static bool IsInChina { get; private set; }

    public static string GetCDNURL() => IsInChina ? ChineseCDN : InternationalCDN;

    /// <summary>Completes an address from a lesson: one without a scheme names a file of the asset host.</summary>
    public static string Resolve(string? address)
    {
        var host = GetCDNURL();
        return string.IsNullOrEmpty(address) || address.Contains("://") || host == "" ? address ?? "" : $"{host.TrimEnd('/')}/{address}";
    }

    public static void ForceIsInChina(bool china) => IsInChina = china;
}
