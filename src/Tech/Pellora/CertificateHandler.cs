using System;
using System.Net.Http;
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;

namespace Tech.Pellora;

/// <summary>Accepts only server certificates that the system fully trusts. No setting relaxes this.</summary>
public static class CertificateHandler
{
    /// <summary>Creates an HTTP handler that validates with <see cref="HostRemoteCertificateValidationCallback"/>.</summary>
    public static SocketsHttpHandler NewConnection() => new()
    {
        SslOptions = new SslClientAuthenticationOptions { RemoteCertificateValidationCallback = HostRemoteCertificateValidationCallback },
        // A connection that is kept for longer would not follow a change of the server's address.
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    };

    public static bool HostRemoteCertificateValidationCallback(
        object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors sslPolicyErrors) =>
        sslPolicyErrors == SslPolicyErrors.None;
}
