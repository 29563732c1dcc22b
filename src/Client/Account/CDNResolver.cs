using Tech.General;

namespace Client.Account;

/// <summary>Provides the address of the asset host, which serves teaching materials, videos and books. It is "" if the deployment has none.</summary>
public static class CDNResolver
{
    public static string ChineseCDN => DeploymentSettings.Current.ChinaAssets?.AbsoluteUri ?? "";

    public static string InternationalCDN => DeploymentSettings.Current.InternationalAssets?.AbsoluteUri ?? "";

    public static bool IsInChina { get; private set; }

    public static string GetCDNURL() => IsInChina ? ChineseCDN : InternationalCDN;

    /// <summary>Converts an address from the curriculum to an absolute one. An address without a scheme is a path on the asset host.</summary>
    /// <returns>The unchanged address if there is no asset host, or "" if there is no address.</returns>
    public static string Resolve(string? address)
    {
        if (string.IsNullOrEmpty(address))
            return "";
        var host = GetCDNURL();
        var isAbsolute = address.Contains("://");
        return isAbsolute || host == "" ? address : $"{host.TrimEnd('/')}/{address}";
    }

    public static void ForceIsInChina(bool china) => IsInChina = china;
}
