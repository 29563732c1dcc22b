using System;

namespace Assets.Code.Tech.Pellora;

/// <summary>Stores the sign-in tokens, so that the user stays signed in between runs.</summary>
public interface IAuthenticationStore
{
    string? AccessToken { get; }

    string? RefreshToken { get; }

    /// <summary>The time at which the access token expires, in UTC.</summary>
    DateTime AccessTokenExpiry { get; }

    string? IdentityToken { get; }

    void Update(string? accessToken, DateTime accessTokenExpiry, string? refreshToken, string? identityToken);

    void RefreshFromStorage();

    /// <summary>Returns the path of the desktop sign-in helper program. Not used at present.</summary>
    string GetAuthToolLocation();

    void Clear();
}
