using System;
using System.IO;
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Texts that nobody else on this machine shall read, such as sign-in tokens. They are encrypted with a key of this user.</summary>
public static class SecretStore
{
    private const int KeySize = 32;

    /// <summary>The text, or null if there is none; an empty text is one.</summary>
    public static string? Get(string key)
    {
        if (ApplicationModule.Current.Secrets[key] is not { Type: JTokenType.String } value)
            return null;
        try
        {
            return Decrypt(Convert.FromBase64String((string)value!), key);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException or ArgumentException)
        {
            EngineLog.Warning($"The secret \"{key}\" can't be read any more and counts as absent.");
            return null;
        }
    }

    /// <summary>Keeps a text; null deletes it.</summary>
    public static void Set(string key, string? value) =>
        ApplicationModule.Current.Secrets[key] = value == null ? null : Convert.ToBase64String(Encrypt(value, key));

    public static bool Has(string key) => Get(key) != null;

    public static void Delete(string key) => ApplicationModule.Current.Secrets[key] = null;

    public static void DeleteAll() => ApplicationModule.Current.Secrets.Clear();

    /// <summary>Number, seal and text one after the other. The name is sealed too, so that no value can take another's place.</summary>
    private static byte[] Encrypt(string text, string name)
    {
        var plain = Encoding.UTF8.GetBytes(text);
        var result = new byte[AesGcm.NonceByteSizes.MaxSize + AesGcm.TagByteSizes.MaxSize + plain.Length];
        var (number, seal, secret) = Parts(result);
        RandomNumberGenerator.Fill(number);
        using var cipher = new AesGcm(UserKey(), AesGcm.TagByteSizes.MaxSize);
        cipher.Encrypt(number, plain, secret, seal, Encoding.UTF8.GetBytes(name));
        return result;
    }

    private static string Decrypt(byte[] bytes, string name)
    {
        var (number, seal, secret) = Parts(bytes);
        var plain = new byte[secret.Length];
        using var cipher = new AesGcm(UserKey(), AesGcm.TagByteSizes.MaxSize);
        cipher.Decrypt(number, secret, seal, plain, Encoding.UTF8.GetBytes(name));
        return Encoding.UTF8.GetString(plain);
    }

    private static SecretParts Parts(byte[] bytes)
    {
        var number = AesGcm.NonceByteSizes.MaxSize;
        var seal = number + AesGcm.TagByteSizes.MaxSize;
        return new SecretParts(bytes.AsSpan(0, number), bytes.AsSpan(number..seal), bytes.AsSpan(seal));
    }

    private static byte[] UserKey()
    {
        var file = Path.Combine(Application.PersistentFolder, "user.key");
        if (File.Exists(file) && File.ReadAllBytes(file) is { Length: KeySize } known)
            return known;
        var key = RandomNumberGenerator.GetBytes(KeySize);
        SafeFile.Write(file, key, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        return key;
    }

    private readonly ref struct SecretParts(Span<byte> number, Span<byte> seal, Span<byte> secret)
    {
        private readonly Span<byte> _number = number;
        private readonly Span<byte> _seal = seal;
        private readonly Span<byte> _secret = secret;

        public void Deconstruct(out Span<byte> number, out Span<byte> seal, out Span<byte> secret)
        {
            number = _number;
            seal = _seal;
            secret = _secret;
        }
    }
}
