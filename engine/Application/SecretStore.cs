using System;
using System.IO;
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Stores secrets such as sign-in tokens, encrypted with a per-user key.</summary>
public static class SecretStore
{
    private const int KeySize = 32;
    private const int NonceSize = 12;
    private const int TagSize = 16;

    /// <summary>Returns a secret, which may be empty, or null if there is none.</summary>
    public static string? Get(string key)
    {
        if (ApplicationModule.Current.Secrets[key] is not { Type: JTokenType.String } value)
            return null;
        try
        {
            return Decrypt(Convert.FromBase64String((string)value!), key);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException)
        {
            EngineLog.Warning($"The secret \"{key}\" can't be read any more and counts as absent.");
            return null;
        }
    }

    /// <summary>Stores a secret; null deletes it.</summary>
    public static void Set(string key, string? value)
    {
        if (value == null)
            Delete(key);
        else
            ApplicationModule.Current.Secrets[key] = Convert.ToBase64String(Encrypt(value, key));
    }

    public static void Delete(string key) => ApplicationModule.Current.Secrets[key] = null;

    /// <summary>Encrypts a text for separate storage. <see cref="Decrypt"/> needs the same name.</summary>
    /// <returns>The nonce, the tag and the ciphertext. The name is authenticated too, so that values cannot be swapped.</returns>
    public static byte[] Encrypt(string text, string name)
    {
        var plain = Encoding.UTF8.GetBytes(text);
        var result = new byte[NonceSize + TagSize + plain.Length];
        var nonce = result.AsSpan(0, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var cipher = new AesGcm(UserKey(), TagSize);
        cipher.Encrypt(nonce, plain, result.AsSpan(NonceSize + TagSize), result.AsSpan(NonceSize, TagSize), Encoding.UTF8.GetBytes(name));
        return result;
    }

    /// <summary>Decrypts a text that <see cref="Encrypt"/> has encrypted.</summary>
    /// <exception cref="CryptographicException">The data is corrupt, or was encrypted by another user or under another name.</exception>
    public static string Decrypt(ReadOnlySpan<byte> bytes, string name)
    {
        if (bytes.Length < NonceSize + TagSize)
            throw new CryptographicException("There are too few bytes.");
        var ciphertext = bytes[(NonceSize + TagSize)..];
        var plain = new byte[ciphertext.Length];
        using var cipher = new AesGcm(UserKey(), TagSize);
        cipher.Decrypt(bytes[..NonceSize], ciphertext, bytes.Slice(NonceSize, TagSize), plain, Encoding.UTF8.GetBytes(name));
        return Encoding.UTF8.GetString(plain);
    }

    /// <summary>Reads the user's key, or creates it in a file that only the user can read.</summary>
    private static byte[] UserKey()
    {
        var file = Path.Combine(Application.PersistentFolder, "user.key");
        var exists = File.Exists(file);
        if (exists && File.ReadAllBytes(file) is { Length: KeySize } known)
            return known;
        var key = RandomNumberGenerator.GetBytes(KeySize);
        try
        {
            // A file of another length is damaged, and worthless.
            SafeFile.Write(file, key, UnixFileMode.UserRead | UnixFileMode.UserWrite, overwrite: exists);
            return key;
        }
        catch (IOException) when (!exists && File.Exists(file))
        {
            // Another program has just created it.
            return File.ReadAllBytes(file);
        }
    }
}
