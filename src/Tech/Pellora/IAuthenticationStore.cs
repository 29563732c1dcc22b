using System;

namespace Assets.Code.Tech.Pellora;

/// <summary>Keeps what a sign-in has given, so that a user stays signed in when the program ends.</summary>
public interface IAuthenticationStore
{
    string? AccessToken { get; }

    string? RefreshToken { get; }

    /// <summary>In universal time.</summary>
    DateTime AccessTokenExpiry { get; }

    string? IdentityToken { get; }

    void Update(string? accessToken, DateTime accessTokenExpiry, string? refreshToken, string? identityToken);

    void RefreshFromStorage();

    /// <summary>The path of the program that signs in for others on a desktop.</summary>
    string GetAuthToolLocation();

    void Clear();
}
