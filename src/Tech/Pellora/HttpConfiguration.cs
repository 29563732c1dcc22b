using System;

namespace Tech.Pellora;

/// <summary>The address and client credentials for one backend service.</summary>
public sealed class HttpConfiguration
{
    public HttpConfiguration(
        Endpoint endPoint, string? region, string topLevelDomain, string service, string clientId, string clientSecret,
        string scope, string redirectUrl, string productName)
    {
        Endpoint = endPoint;
        Region = region;
        TopLevelDomain = topLevelDomain;
        Service = service;
        ClientId = clientId;
        ClientSecret = clientSecret;
        Scope = scope;
        RedirectUrl = redirectUrl;
        ProductName = productName;
        IdentityServer = Address("auth");
    }

    /// <summary>The address of the identity provider in the first region. A later change of region does not affect it.</summary>
    public Uri IdentityServer { get; }

    public string TopLevelDomain { get; }

    /// <summary>The first label of the host name, or null if there is none.</summary>
    public string? Region { get; set; }

    /// <summary>The path of the service, with a slash at its end.</summary>
    public string Service { get; }

    public string ClientId { get; }

    public string ClientSecret { get; }

    public string Scope { get; }

    public string RedirectUrl { get; }

    /// <summary>The display name of the service's product. Not used at present.</summary>
    public string ProductName { get; }

    /// <summary>Not used at present.</summary>
    public Endpoint Endpoint { get; }

    /// <summary>The address of the service in the current region.</summary>
    public Uri ServiceUrl => Address(Service);

    public void SetRegion(string? region) => Region = region;

    private Uri Address(string path)
    {
        const string Plain = "http://";
        var scheme = "https://";
        var host = TopLevelDomain;
        if (host.StartsWith(Plain, StringComparison.Ordinal))
        {
            // Plain HTTP is allowed only on the loopback interface.
            if (new Uri(host).IsLoopback)
                scheme = Plain;
            host = host[Plain.Length..];
        }

        return new Uri($"{scheme}{(string.IsNullOrEmpty(Region) ? "" : Region + ".")}{host}/{path}");
    }
}
