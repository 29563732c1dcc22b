///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.LoginScreen2018.PhoneNumber.PhoneNumberAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.LoginScreen2018.PhoneNumber;

/// <summary>
/// Provides shared animations for a phone number screen: its first state, the code verification,
/// and an error message.
/// </summary>
public class PhoneNumberAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation PhoneNumberCodeVerify = new("PhoneNumberCodeVerify");
	public static readonly global::Client.Animation PhoneNumberFirstState = new("PhoneNumberFirstState");
	/// <summary>
	/// Showing and hiding the error are two separate animations; nothing here runs the hide after
	/// the show, so the caller must request it.
	/// </summary>
	public static readonly global::Client.Animation PhoneNumberErrorMessage = new("PhoneNumberErrorMessage");
	public static readonly global::Client.Animation PhoneNumberErrorMessageHide = new("PhoneNumberErrorMessageHide");
}
