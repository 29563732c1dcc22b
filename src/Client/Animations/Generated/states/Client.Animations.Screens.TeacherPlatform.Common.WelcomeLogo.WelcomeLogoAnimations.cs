///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.TeacherPlatform.Common.WelcomeLogo.WelcomeLogoAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.TeacherPlatform.Common.WelcomeLogo;

/// <summary>
/// Pairs three shared logo animations with the parameter names Enter and Exit, extending the
/// inherited Parameters class.
/// </summary>
public class WelcomeLogoAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation WelcomeScreenAnimation = new("WelcomeScreenAnimation");
	public static readonly global::Client.Animation Exit = new("Exit");
	public static readonly global::Client.Animation Idle = new("Idle");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// Shares its text with the Exit animation but is a string, not a Client.Animation; inside
		/// this nested class, the simple name Exit means this constant.
		/// </summary>
		public const string Exit = "Exit";
		public const string Enter = "Enter";
	}
}
