/*
 * Checks two token stores by writing with one instance and reading with a new one, so that a value
 * held only in memory would not pass. The simple store writes a file for its endpoint into a
 * temporary application data folder. The engine store is also checked for taking over a refresh
 * token from the preferences.
 */
using System;
using Assets.Code.Client.Authentication;
using Assets.Code.Tech.Pellora;
using GameEngine;
using Tech.Pellora;
using Tests.Support;
using Velmont.Tech.Pellora;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of the stores that keep a sign-in on this device.</summary>
public sealed class AuthenticationStoreTests : EngineTest
{
    [Fact]
    public void SimpleAuthenticationStoreKeepsTokensEncryptedUntilTheyAreCleared()
    {
        using var folder = new ApplicationDataFolder();
        new SimpleAuthenticationStore(Endpoint.VelmontWorld).Update("access", new DateTime(2026, 12, 18), "refresh", null);
        var store = new SimpleAuthenticationStore(Endpoint.VelmontWorld);
        Assert.Equal("access", store.AccessToken);
        Assert.Equal("refresh", store.RefreshToken);
        Assert.Equal(18, store.AccessTokenExpiry.Day);
        // The file name ends in the endpoint's name, which is how the services' tokens stay apart.
        var stored = System.IO.File.ReadAllText(System.IO.Path.Combine(folder.Path, "auth_VelmontWorld"));
        Assert.DoesNotContain("access", stored);
        Assert.DoesNotContain("refresh", stored);
        store.Clear();
        // A fresh instance shows that clearing also reached the stored copy.
        Assert.Null(new SimpleAuthenticationStore(Endpoint.VelmontWorld).RefreshToken);
    }

    [Fact]
    public void SimpleAuthenticationStoreKeepsEachServicesTokensApart()
    {
        using var folder = new ApplicationDataFolder();
        new SimpleAuthenticationStore(Endpoint.VelmontWorld).Update("access", new DateTime(2026, 12, 18), "refresh", null);
        Assert.Null(new SimpleAuthenticationStore(Endpoint.VelmontClassroom).RefreshToken);
    }

    [Fact]
    public void EngineClientAuthenticationStoreRestoresTokens()
    {
        // The time of day is included, so a store that kept only the date would fail.
        var expiry = new DateTime(2026, 12, 18, 14, 3, 0);
        new EngineClientAuthenticationStore().Update("a", expiry, "r", "i");
        var store = new EngineClientAuthenticationStore();
        Assert.Equal("a", store.AccessToken);
        Assert.Equal(expiry, store.AccessTokenExpiry);
        Assert.Equal("r", store.RefreshToken);
        Assert.Equal("i", store.IdentityToken);
    }

    [Fact]
    public void EngineClientAuthenticationStoreMovesATokenOfAnOldVersionOutOfThePreferences()
    {
        Preferences.SetString(AuthenticationConstants.RefreshTokenKey, "old");
        var store = new EngineClientAuthenticationStore();
        Assert.Equal("old", store.RefreshToken);
        Assert.Null(store.AccessToken);
        // The old version's entry brings no access token, so the expiry lies in the past and the
        // token counts as expired.
        Assert.True(store.AccessTokenExpiry < Clock.UtcNow);
        Assert.False(Preferences.Has(AuthenticationConstants.RefreshTokenKey));
        // The preference is gone by now, so this instance can have the token only from its new
        // place.
        Assert.Equal("old", new EngineClientAuthenticationStore().RefreshToken);
    }
}
