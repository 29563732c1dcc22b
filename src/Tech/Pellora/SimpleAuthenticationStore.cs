using System;
using System.Globalization;
using System.IO;
using System.Security.Cryptography;
using Assets.Code.Tech.Pellora;
using GameEngine;
using Tech.Pellora;

namespace Velmont.Tech.Pellora;

/// <summary>Stores the sign-in tokens for one service in a file that only this user can read. Not used at present.</summary>
public sealed class SimpleAuthenticationStore : IAuthenticationStore
{
    private readonly string _filename;

    public SimpleAuthenticationStore(Endpoint endpoint)
    {
        var folder = Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.Create);
        _filename = Path.Combine(folder, $"auth_{endpoint}");
        RefreshFromStorage();
    }

    public string? AccessToken { get; set; }

    public string? RefreshToken { get; set; }

    public DateTime AccessTokenExpiry { get; set; }

    public string? IdentityToken { get; set; }

    public void Update(string? accessToken, DateTime accessTokenExpiry, string? refreshToken, string? identityToken)
    {
        AccessToken = accessToken;
        RefreshToken = refreshToken;
        AccessTokenExpiry = accessTokenExpiry;
        IdentityToken = identityToken;
        var lines = string.Join('\n', accessToken, refreshToken, accessTokenExpiry.ToString(CultureInfo.CurrentCulture), identityToken);
        File.WriteAllBytes(_filename, SecretStore.Encrypt(lines, Path.GetFileName(_filename)));
    }

    public void RefreshFromStorage()
    {
        AccessTokenExpiry = Clock.Now.AddDays(-1);
        if (Read() is not [var access, var refresh, var expiry, var identity, ..])
            return;
        AccessToken = access;
        RefreshToken = refresh;
        IdentityToken = identity;
        if (DateTime.TryParse(expiry, CultureInfo.CurrentCulture, out var time))
            AccessTokenExpiry = time;
    }

    public string GetAuthToolLocation() => throw new NotImplementedException();

    /// <summary>Deletes the file, but not the tokens that this object has already read.</summary>
    public void Clear() => File.Delete(_filename);

    private string[]? Read()
    {
        if (!File.Exists(_filename))
            return null;
        try
        {
            return SecretStore.Decrypt(File.ReadAllBytes(_filename), Path.GetFileName(_filename)).Split('\n');
        }
        catch (CryptographicException)
        {
            // The file is corrupt or belongs to another user, so treat it as signed out.
            return null;
        }
    }
}
