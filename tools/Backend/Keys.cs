using System;
using System.IO;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Microsoft.IdentityModel.Tokens;

namespace Backend;

/// <summary>The keys with which the identity provider signs and encrypts its tokens. New keys sign all users out.</summary>
internal sealed class Keys
{
    private const int SigningKeyBits = 2048;
    private const int EncryptionKeyBytes = 32;

    private static readonly Lazy<Keys> KeysOfProcess =
        new(static () => new Keys(RSA.Create(SigningKeyBits), RandomNumberGenerator.GetBytes(EncryptionKeyBytes)));

    private Keys(RSA signing, byte[] encryption)
    {
        Signing = new RsaSecurityKey(signing) { KeyId = Convert.ToHexString(SHA256.HashData(signing.ExportRSAPublicKey()))[..16] };
        Encryption = new SymmetricSecurityKey(encryption);
        Secret = Convert.ToHexString(SHA256.HashData(encryption)).ToLowerInvariant();
    }

    public RsaSecurityKey Signing { get; }

    public SymmetricSecurityKey Encryption { get; }

    /// <summary>A secret derived from the encryption key, from which the client secrets are made.</summary>
    public string Secret { get; }

    /// <summary>Loads the keys of a folder, or creates those that are missing or damaged. Without a folder, all backends of this process share them.</summary>
    public static Keys LoadOrCreate(string? folder)
    {
        if (folder == null)
            return KeysOfProcess.Value;
        PrivateFiles.CreateFolder(folder);
        return new Keys(SigningKey(SigningFile(folder)), EncryptionKey(EncryptionFile(folder)));
    }

    /// <summary>Deletes the keys of a folder, which makes all tokens and client secrets invalid.</summary>
    public static void Delete(string folder)
    {
        File.Delete(SigningFile(folder));
        File.Delete(EncryptionFile(folder));
    }

    /// <summary>Creates a self-signed certificate for this machine.</summary>
    public static X509Certificate2 NewCertificate()
    {
        using var key = RSA.Create(SigningKeyBits);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        using var certificate = request.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(30));
        // On Windows, TLS can't use a private key that exists only in memory. Loading the exported certificate stores the key.
        return X509CertificateLoader.LoadPkcs12(certificate.Export(X509ContentType.Pfx), null);
    }

    private static string SigningFile(string folder) => Path.Combine(folder, "signing.pem");

    private static string EncryptionFile(string folder) => Path.Combine(folder, "encryption.key");

    private static RSA SigningKey(string file)
    {
        if (File.Exists(file))
        {
            var known = RSA.Create();
            try
            {
                known.ImportFromPem(File.ReadAllText(file));
                return known;
            }
            catch (Exception exception) when (exception is ArgumentException or CryptographicException)
            {
                Console.WriteLine($"{file} is damaged and is created anew.");
                known.Dispose();
            }
        }

        var key = RSA.Create(SigningKeyBits);
        PrivateFiles.Write(file, key.ExportRSAPrivateKeyPem());
        return key;
    }

    private static byte[] EncryptionKey(string file)
    {
        if (File.Exists(file) && File.ReadAllBytes(file) is { Length: EncryptionKeyBytes } known)
            return known;
        if (File.Exists(file))
            Console.WriteLine($"{file} is damaged and is created anew.");
        var key = RandomNumberGenerator.GetBytes(EncryptionKeyBytes);
        PrivateFiles.Write(file, key);
        return key;
    }
}
