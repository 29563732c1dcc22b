///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.LoginScreen2018.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens;

/// <summary>
/// Names the login pieces; the LoginScreen2018 member shares its enum's name and is 1, not the
/// default.
/// </summary>
public enum LoginScreen2018
{
	LanguageSelector,
	LoginScreen2018,
	PhoneVerifierScreen,
}
