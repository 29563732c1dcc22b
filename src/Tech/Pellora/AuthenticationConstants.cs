namespace Assets.Code.Tech.Pellora;

/// <summary>The keys under which sign-in data is stored.</summary>
public static class AuthenticationConstants
{
    public const string AccessTokenKey = "Velmont.AccessToken";
    public const string RefreshTokenKey = "Velmont.RefreshToken";
    public const string AccessTokenExpiryKey = "Velmont.AccessTokenExpiry";
    public const string IdentityTokenKey = "Velmont.IdentityToken";
}
