namespace Tech.Pellora;

/// <summary>The reason for a failed connection, with the code that selects the user's message.</summary>
public sealed class AuthenticationError(string errorVerbose, string errorCode)
{
    public string ErrorCode { get; } = errorCode;

    /// <summary>Not used at present.</summary>
    public string ErrorVerbose { get; } = errorVerbose;

    /// <summary>Not used at present.</summary>
    public static AuthenticationError GetLoginError() => new("There was a problem authenticating your details", "Login");

    public static AuthenticationError GetDiscoveryDocError() => new("There was a problem connecting to our servers", "AuthDown");

    public static AuthenticationError GetInternetError() =>
        new("There was a problem connected to the internet. Please check your device settings.", "NoInternet");
}
