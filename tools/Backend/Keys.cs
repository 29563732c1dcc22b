using System;
using System.IO;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Microsoft.IdentityModel.Tokens;

namespace Backend;

/// <summary>What the provider signs and locks its tokens with. New keys sign everybody out.</summary>
internal sealed class Keys
{
    private static readonly Lazy<Keys> Passing = new(static () => new Keys(RSA.Create(2048), RandomNumberGenerator.GetBytes(32)));

    private Keys(RSA signing, byte[] encryption)
    {
        Signing = new RsaSecurityKey(signing) { KeyId = Convert.ToHexString(SHA256.HashData(signing.ExportRSAPublicKey()))[..16] };
        Encryption = new SymmetricSecurityKey(encryption);
        Secret = Convert.ToHexString(SHA256.HashData(encryption)).ToLowerInvariant();
    }

    public RsaSecurityKey Signing { get; }

    public SymmetricSecurityKey Encryption { get; }

    /// <summary>The beginning of the passwords of the programs that sign in here.</summary>
    public string Secret { get; }

    /// <summary>The keys of a folder, made if there are none; without a folder those of this process.</summary>
    public static Keys Of(string? folder)
    {
        if (folder == null)
            return Passing.Value;
        var signing = Path.Combine(folder, "signing.pem");
        var encryption = Path.Combine(folder, "encryption.key");
        if (!File.Exists(signing) || !File.Exists(encryption))
        {
            PrivateFiles.CreateFolder(folder);
            PrivateFiles.Write(encryption, RandomNumberGenerator.GetBytes(32));
            using var made = RSA.Create(2048);
            PrivateFiles.Write(signing, made.ExportRSAPrivateKeyPem());
        }

        var key = RSA.Create();
        key.ImportFromPem(File.ReadAllText(signing));
        return new Keys(key, File.ReadAllBytes(encryption));
    }

    /// <summary>A certificate for this machine that nobody vouches for.</summary>
    public static X509Certificate2 NewCertificate()
    {
        using var key = RSA.Create(2048);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        using var certificate = request.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(30));
        return X509CertificateLoader.LoadPkcs12(certificate.Export(X509ContentType.Pfx), null);
    }
}
