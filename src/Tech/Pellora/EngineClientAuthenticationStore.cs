/*
 * Keeps the tokens and their expiry in properties, with a copy in SecretStore under the keys of
 * AuthenticationConstants. The constructor loads the stored values, so a new instance continues
 * the previous sign-in. Update and Clear change both copies, whereas assigning a property changes
 * memory only and is lost at the next RefreshFromStorage.
 */
using System;
using System.Globalization;
using Assets.Code.Tech.Pellora;
using GameEngine;

namespace Assets.Code.Client.Authentication;

/// <summary>Stores the sign-in tokens in <see cref="SecretStore"/>, which encrypts them with a per-user key.</summary>
public sealed class EngineClientAuthenticationStore : IAuthenticationStore
{
    public EngineClientAuthenticationStore() => RefreshFromStorage();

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
        SecretStore.Set(AuthenticationConstants.AccessTokenKey, accessToken);
        SecretStore.Set(AuthenticationConstants.RefreshTokenKey, refreshToken);
        // The program sets a fixed culture when it starts, so that this can always be read back.
        SecretStore.Set(AuthenticationConstants.AccessTokenExpiryKey, accessTokenExpiry.ToString(CultureInfo.CurrentCulture));
        SecretStore.Set(AuthenticationConstants.IdentityTokenKey, identityToken);
    }

    public void RefreshFromStorage()
    {
        AccessToken = ReadOrMigrate(AuthenticationConstants.AccessTokenKey);
        RefreshToken = ReadOrMigrate(AuthenticationConstants.RefreshTokenKey);
        IdentityToken = ReadOrMigrate(AuthenticationConstants.IdentityTokenKey);
        // A missing or unreadable expiry makes TryParse return false, and the access token then
        // counts as expired.
        AccessTokenExpiry = DateTime.TryParse(
            ReadOrMigrate(AuthenticationConstants.AccessTokenExpiryKey), CultureInfo.CurrentCulture, DateTimeStyles.None, out var expiry)
            ? expiry
            : Past();
    }

    public string GetAuthToolLocation() => Application.ProgramFolder + @"\..\VelmontAuthenticator.exe";

    public void Clear()
    {
        AccessToken = null;
        RefreshToken = null;
        IdentityToken = null;
        AccessTokenExpiry = Past();
        SecretStore.Delete(AuthenticationConstants.AccessTokenKey);
        SecretStore.Delete(AuthenticationConstants.RefreshTokenKey);
        SecretStore.Delete(AuthenticationConstants.AccessTokenExpiryKey);
        SecretStore.Delete(AuthenticationConstants.IdentityTokenKey);
    }

    /// <summary>
    /// A whole day is more than any offset from UTC, so the result is in the past whether it is
    /// compared with local time or UTC.
    /// </summary>
    private static DateTime Past() => Clock.Now.AddDays(-1);

    /// <summary>
    /// Returns null if neither store has the key. A value in SecretStore wins, and the preferences
    /// are then not consulted.
    /// </summary>
    private static string? ReadOrMigrate(string key)
    {
        if (SecretStore.Get(key) is { } secret)
            return secret;
        // Earlier versions stored the value in the unprotected preferences. Move it.
        if (!Preferences.Has(key))
            return null;
        var plain = Preferences.GetString(key);
        // Write before deleting: if Set throws, the old copy remains and the next read tries
        // again.
        SecretStore.Set(key, plain);
        Preferences.Delete(key);
        return plain;
    }
}
