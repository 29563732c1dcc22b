using System;
using System.Net.Http;
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;

namespace Tech.Pellora;

/// <summary>Decides which servers the program talks to: those whose certificate the system finds faultless. No setting relaxes it.</summary>
public static class CertificateHandler
{
    /// <summary>A connection that asks <see cref="HostRemoteCertificateValidationCallback"/>; every client of the program stands on one.</summary>
    public static SocketsHttpHandler NewConnection() => new()
    {
        SslOptions = new SslClientAuthenticationOptions { RemoteCertificateValidationCallback = HostRemoteCertificateValidationCallback },
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    };

    public static bool HostRemoteCertificateValidationCallback(
        object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors sslPolicyErrors) =>
        sslPolicyErrors == SslPolicyErrors.None;
}
