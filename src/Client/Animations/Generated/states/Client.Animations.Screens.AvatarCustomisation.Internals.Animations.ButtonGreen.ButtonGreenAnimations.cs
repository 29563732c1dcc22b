///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.AvatarCustomisation.Internals.Animations.ButtonGreen.ButtonGreenAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.AvatarCustomisation.Internals.Animations.ButtonGreen;

/// <summary>
/// Pairs two shared animation objects for a button with the string name of one parameter, Ready.
/// </summary>
public class ButtonGreenAnimations
{
	public static readonly global::Client.Animation ButtonBumping = new("ButtonBumping");
	public static readonly global::Client.Animation None = new("None");
	
	/// <summary>
	/// No "new" modifier is needed, because the outer class does not derive from ActorAnimations;
	/// only this nested class inherits.
	/// </summary>
	public class Parameters : global::ActorAnimations.Parameters
	{
		public const string Ready = "Ready";
	}
}
