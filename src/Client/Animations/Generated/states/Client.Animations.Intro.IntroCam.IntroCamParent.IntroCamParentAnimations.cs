///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Intro.IntroCam.IntroCamParent.IntroCamParentAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Intro.IntroCam.IntroCamParent;

/// <summary>
/// Exposes one shared fly animation for the intro camera, on top of the members inherited from
/// ActorAnimations.
/// </summary>
public class IntroCamParentAnimations : global::ActorAnimations
{
	/// <summary>
	/// The name string keeps an underscore that the C# identifier drops, so searches need both
	/// spellings.
	/// </summary>
	public static readonly global::Client.Animation IntroCamFly = new("IntroCam_Fly");
}
