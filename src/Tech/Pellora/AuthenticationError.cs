namespace Tech.Pellora;

/// <summary>Why there is no connection. The code belongs to a text for the person, the long form is for developers.</summary>
public sealed class AuthenticationError(string errorVerbose, string errorCode)
{
    public string ErrorCode { get; } = errorCode;

    public string ErrorVerbose { get; } = errorVerbose;

    public static AuthenticationError GetLoginError() => new("There was a problem authenticating your details", "Login");

    public static AuthenticationError GetDiscoveryDocError() => new("There was a problem connecting to our servers", "AuthDown");

    public static AuthenticationError GetInternetError() =>
        new("There was a problem connected to the internet. Please check your device settings.", "NoInternet");
}
